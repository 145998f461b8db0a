import { buildHandPickedMbti } from './mbtiAxes';

it.each([
  ['ENFP', 'enfp', 100, null],
  ['EnFp', 'enfp', 75, ['esfj', 25]],
  ['iSTj', 'istj', 75, ['estp', 25]],
  ['enfp', 'enfp', 50, ['istj', 50]],
])('keeps how clear the picks %s are', (picks, mbti, purity, sub) => {
  const result = buildHandPickedMbti([...picks]);
  expect(result.mbti).toBe(mbti);
  expect(result.mbtiDetail.score.e).toBe(-1);
  expect(result.mbtiDetail.type).toEqual({
    public: [mbti, purity],
    private: [picks, purity],
    sub,
  });
});
