import { createLatePart } from '@/core/latePart';

export const lateScreens = createLatePart<typeof import('./laterScreens')>('screens');
