import type { PressByKey } from './types';

/** Phones press whatever has the focus by themselves. */
export const pressByKey: PressByKey = () => undefined;
