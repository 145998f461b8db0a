import { withCopula } from './withCopula';

test.each([
  ['허스키', '허스키'],
  ['비글', '비글이'],
  ['Husky', 'Husky'],
  ['ハスキー', 'ハスキー'],
])('%s continues as %s', (noun, continued) => {
  expect(withCopula(noun)).toBe(continued);
});
