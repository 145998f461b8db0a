import { serializeQuery } from './serializeQuery';

test.each([
  [
    'texts, numbers and booleans',
    { a: 'x', n: 0, yes: true, no: false },
    'a=x&n=0&yes=true&no=false',
  ],
  ['absent values', { a: undefined, b: null, c: '' }, 'c='],
  ['lists', { codes: ['A', 'B'], none: [] }, 'codes[]=A&codes[]=B'],
  [
    'records',
    { qa: { questionId: 3, answer: 'yes', limit: undefined } },
    'qa[questionId]=3&qa[answer]=yes',
  ],
  ['reserved characters', { 'k[x]': 'a b:$,&=+[]가' }, 'k[x]=a+b:$,%26%3D%2B[]%EA%B0%80'],
])('writes %s', (_, params, query) => {
  expect(serializeQuery(params)).toBe(query);
});

test('repeats the plain name of a list where the server wants that', () => {
  expect(serializeQuery({ codes: ['A', 'B'], type: 'all' }, 'plain')).toBe(
    'codes=A&codes=B&type=all',
  );
});
