import type { DeviceKeyboard } from './types';

const isTextField = (element: EventTarget | null) =>
  element instanceof HTMLElement && element.matches('input, textarea, [contenteditable="true"]');

/** Browsers report no keyboard: one serves the page for as long as a text field has the focus. */
export const deviceKeyboard: DeviceKeyboard = {
  isVisible: () => isTextField(document.activeElement),
  dismiss() {
    const { activeElement } = document;
    if (activeElement instanceof HTMLElement && isTextField(activeElement)) activeElement.blur();
  },
  watch(listener) {
    const handleFocus = ({ target }: FocusEvent) => {
      if (isTextField(target)) listener(true);
    };
    const handleBlur = ({ target, relatedTarget }: FocusEvent) => {
      if (isTextField(target) && !isTextField(relatedTarget)) listener(false);
    };
    document.addEventListener('focusin', handleFocus);
    document.addEventListener('focusout', handleBlur);
    return () => {
      document.removeEventListener('focusin', handleFocus);
      document.removeEventListener('focusout', handleBlur);
    };
  },
};
