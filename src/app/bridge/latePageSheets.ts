import { createLatePart } from '@/core/latePart';

/** Pages speak through the root, which is there before the screens and their sheets are. */
export const latePageSheets =
  createLatePart<typeof import('../late/pageSheets')>('sheets of web pages');
