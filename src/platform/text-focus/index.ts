import type { TextFocus } from './types';

/** On phones a press outside a list leaves the focus where it is. */
export const textFocus: TextFocus = { besideField: {}, hasLeft: () => true };
