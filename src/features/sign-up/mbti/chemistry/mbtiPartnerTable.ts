import { mbtiChemistry, type MbtiType } from '@/core/profile/resource/mbtiChemistry';

import { ofDreamers } from './partnerTexts/ofDreamers';
import { ofExplorers } from './partnerTexts/ofExplorers';
import { ofKeepers } from './partnerTexts/ofKeepers';
import { ofThinkers } from './partnerTexts/ofThinkers';
import type { PartnerText } from './partnerTexts/partnerTexts';

type MbtiPartner = {
  /** From 1, the best one. */
  rank: number;
  /** In upper case. */
  partner: string;
  ko: string;
  ja: string;
};

const texts: Record<MbtiType, Record<MbtiType, PartnerText>> = {
  ...ofDreamers,
  ...ofThinkers,
  ...ofKeepers,
  ...ofExplorers,
};

const isMbtiType = (type: string): type is MbtiType => type in texts;

/** By type in upper case, all sixteen partners: those that get on best with it come first. */
export const mbtiPartnerTable: Partial<Record<string, readonly MbtiPartner[]>> = Object.fromEntries(
  mbtiChemistry.map(({ type, good, soso, bad }) => [
    type.toUpperCase(),
    `${good},${soso},${bad}`
      .toLowerCase()
      .split(',')
      .filter(isMbtiType)
      .map((partner, index) => {
        const [ko, ja] = texts[type][partner];
        return { rank: index + 1, partner: partner.toUpperCase(), ko, ja };
      }),
  ]),
);
