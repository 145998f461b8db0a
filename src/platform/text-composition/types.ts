import type { TextInputChangeEvent } from 'react-native';

/**
 * Calls `then` once the text is done that an input method is composing in the field. False when there is
 * none.
 */
export type WhenComposed = (event: TextInputChangeEvent, then: () => void) => boolean;
