import type { TextInputKeyPressEvent } from 'react-native';

/** Safari ends a composition before it reports its last key, and marks that key with this code only. */
const COMPOSING_KEY_CODE = 229;

const hasMouse = () => window.matchMedia('(hover: hover) and (pointer: fine)').matches;

/**
 * Enter sends where people type on a real keyboard; with Shift it begins a new line. While a syllable or
 * word is being composed, Enter only confirms that.
 */
export function isSendKey({ nativeEvent }: TextInputKeyPressEvent): boolean {
  const { key, shiftKey, isComposing, keyCode } = nativeEvent as unknown as KeyboardEvent;
  const isConfirming = isComposing || keyCode === COMPOSING_KEY_CODE;
  return key === 'Enter' && !shiftKey && !isConfirming && hasMouse();
}

/** Ends a composition, which would bring its text back into the emptied field, and goes on typing. */
export function restartTyping(field: { blur: () => void; focus: () => void } | null): void {
  field?.blur();
  field?.focus();
}
