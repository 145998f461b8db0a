import { initI18n } from '@/core/i18n';

import { readExploreTagDetailParams } from './detail/exploreTagDetailParams';
import { isCategoryFull } from './detail/isCategoryFull';
import { getPersonLine } from './detail/personLine';
import { formatCompactNumber } from './list/formatCompactNumber';
import { encodeParentheses } from './tags/parentheses';

beforeAll(() => initI18n('ko'));

test.each([
  [999, '999명'],
  [1000, '1.0천명'],
  [9999, '10.0천명'],
  [10_000, '1.0만명'],
  [230_000_000, '2.3억명'],
])('%d people are %s', (count, text) => {
  expect(formatCompactNumber(count, '명')).toBe(text);
});

describe('a tag travels in an address', () => {
  const tag = { tagId: '7', category: 'interest', emoji: '🎲' };

  test.each(['보드게임(전략)(2인)', '2002', 'true', ''])('called "%s"', (name) => {
    expect(readExploreTagDetailParams({ ...tag, name: encodeParentheses(name) })).toEqual({
      ...tag,
      tagId: 7,
      name,
    });
  });

  test.each([{ tagId: 'x' }, { tagId: undefined }, { category: 'toString' }, { category: '' }])(
    'unless it is damaged: %j',
    (damage) => {
      expect(readExploreTagDetailParams({ ...tag, name: '', ...damage })).toBeUndefined();
    },
  );
});

test.each([
  ['집 데이트', ['연애', '함께 여행', '자주 만나기'], false],
  ['집 데이트', ['다정한 스킨십하기', '함께 여행', '자주 만나기'], true],
  ['연애', ['다정한 스킨십하기', '함께 여행', '자주 만나기'], false],
])('room for "%s" among %j: full is %s', (name, myTags, isFull) => {
  const desiredRelationships = ['동네 친구', '연애'];
  expect(isCategoryFull({ name, myTags, limit: 3, desiredRelationships })).toBe(isFull);
});

describe('the line under a name', () => {
  const place = { distance: 2900, job: '디자이너', geolocation: ['서울특별시', '마포구'] };
  const mine = { interests: ['등산', '요리', '와인'], avoid: ['오이'] };

  test.each([
    ['M', 'KR', { interests: ['와인', '요리'], avoid: ['오이'] }, ['요리 외 1개', '2.9km']],
    ['M', 'KR', {}, ['서울 마포구', '2.9km']],
    ['M', 'KR', { distance: undefined }, ['서울 마포구']],
    ['M', 'JP', { avoid: ['오이'] }, ['오이', '서울']],
    ['M', 'JP', { isLocationVisible: true }, ['서울 마포구']],
    ['F', 'KR', { interests: ['와인'] }, ['와인', '디자이너']],
    ['F', 'KR', { interests: ['와인'], job: '' }, ['와인', '서울 마포구']],
    ['F', 'JP', {}, ['서울', '디자이너']],
  ] as const)('for %s in %s about %j', (gender, country, facts, texts) => {
    const { distance, ...property } = { ...place, ...facts } as typeof place;
    const { contents } = getPersonLine({ gender, country, tags: mine }, { distance, property });
    expect(contents.map(({ text }) => text)).toEqual(texts);
  });

  test('tells what both like before what neither does', () => {
    const viewer = { country: 'KR', tags: mine } as const;
    const commonWith = (property: object) => getPersonLine(viewer, { property }).common;
    expect(commonWith({ interests: ['등산'], avoid: ['오이'] })).toBe('interests');
    expect(commonWith({ avoid: ['오이'] })).toBe('avoid');
    expect(commonWith({ interests: ['낚시'] })).toBeUndefined();
  });
});
