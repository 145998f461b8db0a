import type { TextFocus } from './types';

const isTextField = (target: EventTarget | null) =>
  target instanceof HTMLTextAreaElement || target instanceof HTMLInputElement;

const besideField = {
  dataSet: { besideField: '' },
  // Browsers give the focus to whatever is pressed.
  onMouseDown: (event: MouseEvent) => {
    if (!isTextField(event.target)) event.preventDefault();
  },
};

/** Another window takes the focus away too, but the field gets it back with the page. */
const isStillActive = (field: EventTarget | null) => field === document.activeElement;

const isBesideField = (target: EventTarget | null) =>
  target instanceof Element && target.closest('[data-beside-field]') !== null;

export const textFocus: TextFocus = {
  besideField,
  hasLeft: ({ nativeEvent }) => {
    const { target, relatedTarget } = nativeEvent as unknown as FocusEvent;
    return !isStillActive(target) && !isBesideField(relatedTarget);
  },
};

export type { TextFocus } from './types';
