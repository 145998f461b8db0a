import type { TrapFocus } from './types';

/** Phones keep to the topmost view by its `aria-modal`. */
export const trapFocus: TrapFocus = () => () => undefined;
