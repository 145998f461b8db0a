import { chooseTastes } from './commonTastes';

const none = { me: [], user: [] };

test.each([
  ['nothing known', none, none, [], false, []],
  [
    'likes in common, in the order of the user',
    { me: ['책', '산', '밥'], user: ['밥', '책'] },
    none,
    ['책', '밥'],
    true,
    [],
  ],
  ['nothing in common', { me: ['책'], user: ['산', '밥'] }, none, ['산', '밥'], false, []],
  [
    'only dislikes in common',
    { me: ['책'], user: ['산'] },
    { me: ['비', '눈'], user: ['비', '벌레'] },
    [],
    false,
    ['비'],
  ],
  [
    'both in common',
    { me: ['책'], user: ['책', '산'] },
    { me: ['비'], user: ['비'] },
    ['책'],
    true,
    ['비'],
  ],
])('%s', (_name, interests, avoids, likes, areLikesCommon, dislikes) => {
  expect(chooseTastes(interests, avoids)).toEqual({ likes, areLikesCommon, dislikes });
});
