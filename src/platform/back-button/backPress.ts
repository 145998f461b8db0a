type Handler = () => boolean;

let handlers: readonly Handler[] = [];

export function addBackHandler(run: Handler): () => void {
  // Of its own, so that a function that is given twice is removed once.
  const handler = () => run();
  handlers = [...handlers, handler];
  return () => {
    handlers = handlers.filter((other) => other !== handler);
  };
}

/** Modal windows stand beside the app's own element and close themselves, as on phones. */
export const isBehindWindow = () =>
  document.querySelector('body > :not(#root) [aria-modal="true"]') !== null;

/** Whether a press would be asked about at all. */
export const isBackAwaited = () => handlers.length > 0 || isBehindWindow();

/** Asks the latest handler first; true once one has dealt with the press. */
export const askBackHandlers = () => handlers.toReversed().some((run) => run());

export function pressBack(): boolean {
  if (!isBehindWindow()) return askBackHandlers();
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return true;
}
