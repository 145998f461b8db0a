import type { PersonalityTestDetail } from '@/core/api/records/resource';

import { findResultOfTag } from '../useCommunityUserPersonality';
import { getPersonalityInfo, splitPersonalityTag } from './personalityTag';

test.each([
  ['mbti_enfp', 'KR', 'ENFP', true],
  ['mbti_enfp', 'JP', '運動家(ENFP)', true],
  ['mbti_abcd', 'JP', 'ABCD', false],
  ['bdsm_순한맛 바닐라', 'KR', '순한맛 바닐라', true],
  ['unheard_새 결과', 'KR', '새 결과', false],
  ['', 'KR', '', false],
] as const)('"%s" in %s reads "%s"', (typeTag, country, label, hasIcon) => {
  const info = getPersonalityInfo({ ...splitPersonalityTag(typeTag), country });
  expect(info.label).toBe(label);
  expect(Boolean(info.icon(12))).toBe(hasIcon);
});

test('only some tests have a result that others may read', () => {
  const detail = (name: string, title: string) => ({ name, title }) as PersonalityTestDetail;
  const details = { 1: detail('bdsm_a', '바닐라 유형'), 2: detail('toki_a', '눈빛') };
  expect(findResultOfTag(details, { type: 'bdsm', tag: '바닐라' })).toBe(details[1]);
  expect(findResultOfTag(details, { type: 'toki', tag: '눈빛' })).toBeUndefined();
  expect(findResultOfTag(undefined, { type: 'bdsm', tag: '바닐라' })).toBeUndefined();
});
