import type { MbtiType } from '@/core/profile/resource/mbtiChemistry';

/** One line, short enough for a card. */
export type PartnerText = readonly [ko: string, ja: string];

/** What a type says of each of its partners. */
export type PartnerTexts = Partial<Record<MbtiType, Record<MbtiType, PartnerText>>>;
