import type { ja } from './ja';

/** A text as the code names it: its Korean wording. */
export type SourceText = keyof typeof ja;

/** What screens look up: the Korean source text followed by ".t". */
export type TextKey = `${SourceText}.t`;
