import type { Market } from '../../../src/core/api/records/common';
import type { ProfileResource } from '../../../src/core/api/records/resource';
import { byId } from '../../../src/core/profile/resource/byId';
import { japaneseResource } from '../../../src/core/profile/resource/japaneseResource';
import { koreanResource } from '../../../src/core/profile/resource/koreanResource';
import { mbtiChemistry } from '../../../src/core/profile/resource/mbtiChemistry';
import { mbtiResults } from '../../../src/core/profile/resource/mbtiResults';
import { allTestResults } from '../../../src/core/profile/resource/testResults';

export const mbtiTypes = mbtiChemistry.map(({ type }) => type);

/** What the app ships with, and the tests that came later. */
export const profileResources: Record<Market, ProfileResource> = {
  KR: {
    ...koreanResource,
    personalityTestDetail: byId([...mbtiResults('ko'), ...allTestResults('ko')]),
  },
  JP: {
    ...japaneseResource,
    personalityTestDetail: byId([...mbtiResults('ja'), ...allTestResults('ja')]),
  },
};
