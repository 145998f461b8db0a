import { i18n, initI18n } from '@/core/i18n';
import { MirvoColor } from '@/ui/tokens/colors';

import { getLocalizedMbtiText } from './getLocalizedMbtiText';
import { getMbti } from './getMbti';

beforeAll(() => initI18n('ko'));

test('a type has its look, in the language of the moment', async () => {
  expect(getMbti('enfp')).toMatchObject({
    title: 'ENFP',
    subTitle: '인간 스파클링 허스키',
    backgroundColor: '#8800FB',
    color: MirvoColor.PureWhite,
  });
  await i18n.changeLanguage('ja');
  expect(getMbti('enfp').subTitle).toBe('はじけるハスキー');
});

test.each(['ENFP', 'toString', 'abcd'])('%s is no type', (code) => {
  expect(getMbti(code)).toBeUndefined();
});

test('an unknown type is blank', () => {
  const { title, icon, smallIcon } = getMbti('');
  expect([title, icon, smallIcon]).toEqual(['', undefined, undefined]);
});

test.each([
  ['istp', 'KR', 'ISTP'],
  ['istp', 'JP', '巨匠(ISTP)'],
  ['ISTP', 'JP', undefined],
  ['', 'KR', undefined],
] as const)('%s is called in %s: %s', (mbti, country, text) => {
  expect(getLocalizedMbtiText({ mbti, country })).toBe(text);
});
