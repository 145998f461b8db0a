import type { Language } from '@/core/api/records/common';
import type { PersonalityTestDetail } from '@/core/api/records/resource';

import { bdsmTest } from './test-results/bdsm';
import { hormoneTest } from './test-results/hormone';
import { loveTest } from './test-results/love';
import {
  avoidTest,
  fetishTest,
  jealousyTest,
  leafTest,
  moneyTest,
} from './test-results/smallTests';
import { tokiTest } from './test-results/toki';
import type { PersonalityTest } from './test-results/types';
import { yasuTest } from './test-results/yasu';

export const createdAt = '2025-06-11 06:18:56';

type Named = Pick<PersonalityTestDetail, 'id' | 'personalityTestId' | 'name' | 'title'>;

export const resultDetail = (
  detail: Named & Partial<PersonalityTestDetail>,
): PersonalityTestDetail => ({
  subtitle: '',
  backgroundColorCode: '',
  fontColorCode: '',
  imagePath: '',
  linkSelf: '',
  linkTarget: '',
  createdAt,
  updatedAt: createdAt,
  ...detail,
});

const tests = [
  leafTest,
  jealousyTest,
  yasuTest,
  bdsmTest,
  moneyTest,
  hormoneTest,
  fetishTest,
  loveTest,
  avoidTest,
  tokiTest,
];

const describe = (
  { category, ids, results, getChemistry, koreanLook }: PersonalityTest,
  language: Language,
): PersonalityTestDetail[] => {
  const id = ids[language];
  if (!id) return [];
  return results.map((result, index) => {
    const { name, code, best } = result;
    const partner = results.find((other) => other.code === best) ?? result;
    return resultDetail({
      id: id.firstResult + index,
      personalityTestId: id.test,
      name: `${category}_${name}`,
      ...result[language],
      ...(code && { syncType: code, bestSyncType: best }),
      ...getChemistry?.(result, partner, language),
      ...(language === 'ko' && koreanLook),
    });
  });
};

/** The results that ship with the app. */
export const shippedTestResults = (language: Language) =>
  tests
    .filter(({ shippedIn }) => shippedIn.includes(language))
    .flatMap((test) => describe(test, language));

/** Every result that the server knows: profiles refer to them by id, the app finds them by code. */
export const allTestResults = (language: Language) =>
  tests.flatMap((test) => describe(test, language));
