import type { CommunityRegionGroup } from '@/core/api/records/community';

import { findActiveSection } from './findActiveSection';
import { formatRegionLabel } from './regionNames';
import { isSameSelection, toggleGroup, toggleRegion, type Selection } from './regionSelection';

const group = (code: string, count: number): CommunityRegionGroup => ({
  code,
  name: code,
  regions: Array.from({ length: count }, (_, index) => ({
    code: `${code}${index + 1}`,
    name: `${code}${index + 1}`,
  })),
});
const seoul = group('S', 3);
const jeju = group('J', 1);

const press = (selection: Selection, ...codes: string[]) =>
  codes.reduce<Selection>((current, code) => {
    const owner = code.startsWith('S') ? seoul : jeju;
    return code === owner.code ? toggleGroup(current, owner) : toggleRegion(current, owner, code);
  }, selection);

test.each<[string, Selection, string[], Selection]>([
  ['the newest stands first', [], ['S1', 'J1', 'S2'], ['S2', 'J', 'S1']],
  ['all regions become their group', ['J'], ['S1', 'S3', 'S2'], ['S', 'J']],
  ['a group takes the place of its regions', ['S1', 'J', 'S3'], ['S'], ['S', 'J']],
  ['a region leaves its whole group', ['J', 'S'], ['S2'], ['S1', 'S3', 'J']],
  ['a lone region is its group', ['J'], ['J1'], []],
  ['a group goes again', ['S', 'J'], ['S'], ['J']],
])('%s', (_, before, presses, after) => {
  expect(press(before, ...presses)).toEqual(after);
});

test('the order of a selection changes nothing', () => {
  expect(isSameSelection(['S', 'J'], ['J', 'S'])).toBe(true);
  expect(isSameSelection(['S'], ['J'])).toBe(false);
});

test.each([
  ['at the top', 0, 0],
  ['when the next one reaches the middle', 300, 1],
  ['just before that', 299, 0],
  ['at the very end, however short the last one is', 895, 3],
])('names the section in sight %s', (_, offset, active) => {
  const tops = [0, 400, 800, 1250];
  expect(findActiveSection({ offset, viewHeight: 200, contentHeight: 1300 - 200, tops })).toBe(
    active,
  );
});

test('what isn’t measured yet is not in sight', () => {
  const tops = [0, undefined, 100];
  expect(findActiveSection({ offset: 500, viewHeight: 200, contentHeight: 9000, tops })).toBe(0);
});

test('a region of several places is written with slashes', () => {
  expect(formatRegionLabel('중구,  종로구,용산구')).toBe('중구/종로구/용산구');
});
