import type { PickerAsset } from '@/core/photo';

import { pickAsset } from './pickAsset';

const photo = (filename: string) => ({ id: filename, filename, uri: filename }) as PickerAsset;
const photos = (names: string) => [...names].map(photo);

test.each([
  ['', 'a', 6, 'a'],
  ['ab', 'c', 6, 'abc'],
  ['abcd', 'b', 6, 'acd'],
  ['abcdef', 'g', 6, 'full'],
  ['abcdef', 'f', 6, 'abcde'],
  ['a', 'b', 1, 'b'],
  ['a', 'a', 1, 'a'],
])(
  'with "%s" chosen, a tap on %s under a limit of %i gives "%s"',
  (chosen, tapped, limit, wanted) => {
    const next = pickAsset(photos(chosen), photo(tapped), limit);
    expect(next === 'full' ? next : next.map(({ filename }) => filename).join('')).toBe(wanted);
  },
);
