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

/**
 * Browsers put the caret before the text of a field with several lines. It moves with the first focus only:
 * Safari would focus a field whose caret is moved.
 */
const startAtEnd: TextFocus['startAtEnd'] = (frame) => {
  const field = (frame as unknown as HTMLElement | null)?.querySelector('textarea');
  if (!field) return;
  const moveToEnd = () => field.setSelectionRange(field.value.length, field.value.length);
  if (isStillActive(field)) moveToEnd();
  else field.addEventListener('focus', moveToEnd, { once: true });
};

export const textFocus: TextFocus = {
  besideField,
  startAtEnd,
  hasLeft: ({ nativeEvent }) => {
    const { target, relatedTarget } = nativeEvent as unknown as FocusEvent;
    return !isStillActive(target) && !isBesideField(relatedTarget);
  },
};
