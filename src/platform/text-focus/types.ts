import type { BlurEvent, View } from 'react-native';

export type TextFocus = {
  /** Properties for a view whose controls belong to the text that is being written: pressing them doesn't end it. */
  besideField: object;
  /** Whether a field that has lost the focus has really been left. */
  hasLeft: (event: BlurEvent) => boolean;
  /** For the view around a text field: who opens a text writes on at its end. */
  startAtEnd?: (frame: View | null) => void;
};
