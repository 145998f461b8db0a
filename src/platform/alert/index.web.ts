import type { ShowAlert } from './types';

/** A browser's dialogs say "OK" and "Cancel", whatever the buttons are called. */
export const showAlert: ShowAlert = (title, message, buttons = []) => {
  const text = [title, message].filter(Boolean).join('\n\n');
  const cancel = buttons.find(({ style }) => style === 'cancel');
  const main = buttons.find((button) => button !== cancel);
  if (!cancel) {
    window.alert(text);
    main?.onPress?.();
  } else if (window.confirm(text)) {
    main?.onPress?.();
  } else {
    cancel.onPress?.();
  }
};
