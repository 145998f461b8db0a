import type { WhenComposed } from './types';

/** Phones tell the app nothing of it. */
export const whenComposed: WhenComposed = () => false;
