import type { BlurEvent } from 'react-native';

export type TextFocus = {
  /** Properties for a view whose controls belong to the text that is being written: pressing them doesn't end it. */
  besideField: object;
  /** Whether a field that has lost the focus has really been left. */
  hasLeft: (event: BlurEvent) => boolean;
};
