import type { WatchBackButton } from './types';

type Handler = { run: () => boolean };

let handlers: Handler[] = [];

/** While Korean or Japanese is being composed, Escape belongs to the input method. */
function handleKey(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented) return;
  if (handlers.toReversed().some(({ run }) => run())) event.preventDefault();
}

/** A keyboard's Escape does in the browser what the back button does on Android phones. */
export const watchBackButton: WatchBackButton = (run) => {
  const handler = { run };
  if (handlers.length === 0) document.addEventListener('keydown', handleKey);
  handlers = [...handlers, handler];
  return () => {
    handlers = handlers.filter((other) => other !== handler);
    if (handlers.length === 0) document.removeEventListener('keydown', handleKey);
  };
};
