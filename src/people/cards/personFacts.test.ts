import { initI18n } from '@/core/i18n';

import { getFormatDistance } from './getFormatDistance';
import { selectPersonFacts, type PersonFacts } from './personFacts';

beforeAll(() => initI18n('ko'));

test.each([
  [undefined, ''],
  [0, '100m 이내'],
  [100, '100m 이내'],
  [101, '100m'],
  [999, '990m'],
  [1000, '1km'],
  [1550, '1.5km'],
  [999_999, '999.9km'],
  [1_000_000, '1000km'],
  [1_234_567, '1,234km'],
])('%p metres read "%s"', (distance, text) => {
  expect(getFormatDistance(distance)).toBe(text);
});

const person = { distance: 1550, job: '의사', geolocation: ['서울특별시', '강남구'] };
const tokyo = { ...person, geolocation: ['東京都', '渋谷区'] };

test.each<[string, 'KR' | 'JP', PersonFacts, string[]]>([
  ['a man in Korea', 'KR', { ...person, myGender: 'M' }, ['서울 강남구', '1.5km']],
  ['a woman in Korea', 'KR', { ...person, myGender: 'F' }, ['서울 강남구', '의사']],
  ['himself', 'KR', { ...person, myGender: 'M', isShowJob: true }, ['서울 강남구', '의사']],
  ['a man in Japan', 'JP', { ...tokyo, myGender: 'M', isLocationVisible: true }, ['東京都 渋谷区']],
  ['a woman in Japan, the district hidden', 'JP', { ...tokyo, myGender: 'F' }, ['東京都', '의사']],
  ['a woman without a place to see', 'KR', { myGender: 'F', job: '의사' }, ['의사']],
])('%s sees', (_, country, facts, texts) => {
  expect(selectPersonFacts(country, facts)).toEqual(texts);
});
