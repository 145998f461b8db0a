import { withOverrides } from './withOverrides';

test.each([
  [undefined, { first: '1', second: '2' }],
  ['{"first":"9"}', { first: '9', second: '2' }],
  ['{oops', { first: '1', second: '2' }],
])('%s over the defaults', (json, expected) => {
  expect(withOverrides({ first: '1', second: '2' }, json)).toEqual(expected);
});
