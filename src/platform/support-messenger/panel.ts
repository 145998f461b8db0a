let isOpen = false;
const listeners = new Set<() => void>();

/** Whether the browser's stand-in for the messenger is to be seen; the app draws it. */
export const messengerPanel = {
  isOpen: () => isOpen,
  set: (next: boolean) => {
    isOpen = next;
    for (const listener of listeners) listener();
  },
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
