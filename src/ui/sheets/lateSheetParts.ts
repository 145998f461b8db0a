import { createLatePart } from '@/core/latePart';

export const lateSheetParts = createLatePart<typeof import('./sheetParts')>('bottom sheets');
