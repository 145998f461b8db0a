import type { TrapFocus } from './types';

/** Phones' screen readers are held by the views themselves: `FocusTrap` and `BehindSheet`. */
export const trapFocus: TrapFocus = () => () => undefined;
