import { initI18n } from '@/core/i18n';

import { selectPlaceItems } from '../hero/selectPlaceItems';
import { interleave } from './interleave';
import { sortDatingStyleKeywords, sortKeywordsByMatch } from './keywordOrder';
import { pickShortFormAnswers } from './pickShortFormAnswers';

beforeAll(() => initI18n('ko'));

test('what both have in common comes first, both parts in their order', () => {
  expect(sortKeywordsByMatch(['A', 'B', 'C', 'D'], ['C', 'A'])).toEqual(['A', 'C', 'B', 'D']);
});

test('shared dating styles come first, wanted relationships before ways of dating', () => {
  const lists = { desiredRelationship: ['R1', 'R2'], dateStyle: ['D1', 'D2'] };
  const datingStyle = ['D2', 'R1', 'D1', 'R2', 'unlisted'];
  const sorted = sortDatingStyleKeywords({ ...lists, datingStyle, myDatingStyle: ['R2', 'D1'] });
  expect(sorted).toEqual(['R2', 'D1', 'R1', 'D2']);
});

test.each([
  ['234', 'ABC', '2|A3|B4|C'],
  ['23456', 'ABC', '2|A3|B4|C56|'],
  ['2', 'ABC', '2|ABC'],
  ['', 'AB', 'AB'],
  ['23', '', '23|'],
])('photos %p and blocks %p stand as %p, a line for each gap', (photos, blocks, column) => {
  const entries = interleave([...photos], [...blocks]);
  const drawn = entries.map((entry) =>
    'info' in entry ? entry.info : entry.photo + (entry.gap ? '|' : ''),
  );
  expect(drawn.join('')).toBe(column);
});

test('up to three answers are picked, each once', () => {
  const answers = { differentAnswers: ['a', 'b'], sameAnswers: ['c', 'd', 'e'] };
  const picked = pickShortFormAnswers(answers);
  expect(new Set(picked).size).toBe(3);
  expect(pickShortFormAnswers({ sameAnswers: ['a'] })).toEqual(['a']);
  expect(pickShortFormAnswers()).toEqual([]);
});

const seoul = { geolocation: ['서울특별시', '강남구', '역삼동'], distance: 1550 };
const tokyo = { geolocation: ['東京都', '渋谷区'], distance: 1550 };

test.each<[string, 'KR' | 'JP', Parameters<typeof selectPlaceItems>[1], string[]]>([
  ['another user', 'KR', { detail: seoul, isMyProfile: false }, ['서울 강남구', '1.5km']],
  ['oneself', 'KR', { detail: seoul, isMyProfile: true }, ['서울 강남구']],
  [
    'somebody as the list showed them',
    'KR',
    {
      detail: seoul,
      isMyProfile: false,
      distanceOverride: 700,
      addressOverride: '부산광역시 중구',
    },
    ['부산 중구', '700m'],
  ],
  [
    'somebody at 0 m',
    'KR',
    { detail: seoul, isMyProfile: false, distanceOverride: 0 },
    ['서울 강남구', '1.5km'],
  ],
  [
    'a Japanese user',
    'JP',
    { detail: { ...tokyo, isLocationVisible: true }, isMyProfile: false },
    ['東京都 渋谷区'],
  ],
  ['one who hides the city', 'JP', { detail: tokyo, isMyProfile: false }, ['東京都']],
  ['one without a place', 'JP', { detail: { ...tokyo, geolocation: [] }, isMyProfile: false }, []],
])('the place of %s in %s', (_, country, place, items) => {
  expect(selectPlaceItems(country, place)).toEqual(items);
});
