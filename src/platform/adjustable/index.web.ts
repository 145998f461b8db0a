import type { Adjustable } from './types';

export const adjustable: Adjustable = (role) => ({ role });
