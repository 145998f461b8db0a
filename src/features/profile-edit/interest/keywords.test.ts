import { renderHook } from '@testing-library/react-native';

import type { Country } from '@/core/market';

import { isCustomKeyword } from './isCustomKeyword';
import { findCustomKeywords, groupCategoryByMain } from './keywordCatalogue';
import { useInterestFuseSearch } from './useInterestFuseSearch';

const category = (mainCategory: string, subCategory: string, ...keywords: string[]) => ({
  mainCategory,
  subCategory,
  keywords,
});
const resource = [
  category('여가', '여행', '국내 여행', '해외여행', '캠핑'),
  category('운동', '야구', '프로야구', '야구 직관'),
  category('여가', '영상', '여행 유튜브', '여행'),
];

test('parts of one main category stand together wherever they are in the catalogue', () => {
  const groups = groupCategoryByMain(resource);
  expect(
    groups.map(({ mainCategoryName, subCategoryList }) => [
      mainCategoryName,
      ...subCategoryList.map(({ subCategory }) => subCategory),
    ]),
  ).toEqual([
    ['여가', '여행', '영상'],
    ['운동', '야구'],
  ]);
  expect(findCustomKeywords({ keywords: ['별멍', '캠핑', '여'], resource })).toEqual([
    '별멍',
    '여',
  ]);
});

test('the best hit leads, and its group the groups; the letters that match are marked', () => {
  const search = (searchKeyword: string) =>
    renderHook(() => useInterestFuseSearch({ resource, searchKeyword })).result.current;
  const { data, searchResultKeywords } = search('여행');
  expect(searchResultKeywords[0]).toBe('여행');
  expect(data.map(({ subCategory }) => subCategory)).toEqual(['영상', '여행']);
  const abroad = data
    .flatMap(({ keywords }) => keywords)
    .find(({ keyword }) => keyword === '해외여행');
  expect(abroad?.highlightTextList.map(({ isMatched }) => isMatched)).toEqual([
    false,
    false,
    true,
    true,
  ]);
  expect(search('').data).toEqual([]);
});

test.each<[Country, string, boolean]>([
  ['KR', '별멍', true],
  ['KR', '별ㅁ', false],
  ['KR', '별2', false],
  ['KR', 'star', false],
  ['JP', 'スーパー銭湯めぐり', true],
  ['JP', '人々', false],
  ['JP', 'ｽｰﾊﾟｰ', false],
  ['JP', '별멍', false],
])('%s: "%s" can be added: %p', (country, word, isAllowed) => {
  expect(isCustomKeyword(word, country)).toBe(isAllowed);
});
