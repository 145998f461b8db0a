import type { TextInputKeyPressEvent } from 'react-native';

/** On a phone's keyboard the return key begins a new line. */
export const isSendKey = (_event: TextInputKeyPressEvent): boolean => false;

/** Phones leave the field ready for the next message by themselves. */
export const restartTyping = (_field: { blur: () => void; focus: () => void } | null) => undefined;
