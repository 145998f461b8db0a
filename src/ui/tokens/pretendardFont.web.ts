import type { FontFamily } from './fonts';

/** The page's style sheet serves the typeface in pieces; whole files would cost 8 MB at each start. */
export const PretendardFont: Partial<Record<FontFamily, number>> = {};
