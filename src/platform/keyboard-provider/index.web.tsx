import type { PropsWithChildren } from 'react';

/** Browsers make room for their keyboard by themselves. */
export const KeyboardProvider = ({ children }: PropsWithChildren) => children;
