import type { WatchBackButton } from './types';

type Handler = { run: () => boolean };

let handlers: Handler[] = [];

/** Modal windows stand beside the app's own element and close themselves, as on phones. */
const isBehindWindow = () =>
  document.querySelector('body > :not(#root) [aria-modal="true"]') !== null;

function handleKey(event: KeyboardEvent) {
  // While Korean or Japanese is being composed, Escape belongs to the input method.
  if (event.key !== 'Escape' || event.isComposing || isBehindWindow()) return;
  if (!handlers.toReversed().some(({ run }) => run())) return;
  event.preventDefault();
  event.stopPropagation();
}

/**
 * A keyboard's Escape does in the browser what the back button does on Android phones. It is caught on
 * its way down, since text fields keep their keys to themselves.
 */
export const watchBackButton: WatchBackButton = (run) => {
  const handler = { run };
  if (handlers.length === 0) document.addEventListener('keydown', handleKey, true);
  handlers = [...handlers, handler];
  return () => {
    handlers = handlers.filter((other) => other !== handler);
    if (handlers.length === 0) document.removeEventListener('keydown', handleKey, true);
  };
};
