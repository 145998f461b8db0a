import { createListeners } from '@/platform/createListeners';

let isOpen = false;
const listeners = createListeners();

/** Whether the browser's stand-in for the messenger is to be seen; the app draws it. */
export const messengerPanel = {
  isOpen: () => isOpen,
  set: (next: boolean) => {
    isOpen = next;
    listeners.tell();
  },
  subscribe: listeners.add,
};
