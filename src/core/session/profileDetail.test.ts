import { selectProfileDetail } from './profileDetail';

const titles = { title: 'T', subtitle: 'S', syncType: 'B' };
const details = {
  1: { ...titles, name: 'love_12' },
  2: { ...titles, name: 'hormone_3' },
  3: { ...titles, name: 'bdsm_1' },
  4: { ...titles, name: 'mbti_4' },
};
const property = {
  personalityTestTags: [1, 2, 9, 3, 4].map((id) => ({
    personalityTestId: 5,
    personalityTestDetailId: id,
    personalityTestResultId: 6,
  })),
};

const select = (answer: object) =>
  selectProfileDetail(answer as Parameters<typeof selectProfileDetail>[0]).custom;

test('lists the test results that the answer describes, each with its full title', () => {
  const answer = {
    data: { profile: { property } },
    meta: { resource: { personalityTestDetail: details } },
  };
  expect(
    select(answer).personalityTestDetails.map((entry) => [entry.categoryType, entry.fullTitle]),
  ).toEqual([
    ['love', 'T (B)'],
    ['hormone', 'S, T'],
    ['bdsm', 'S T'],
    ['mbti', 'T'],
  ]);
});

test.each([
  ['no resources', { data: { profile: { property } }, meta: {} }],
  ['no meta', { data: { profile: { property } } }],
  ['no tags', { data: { profile: { property: {} } } }],
  ['no properties', { data: { profile: {} } }],
])('an answer with %s has an empty list', (_, answer) => {
  expect(select(answer)).toEqual({ personalityTestDetails: [] });
});
