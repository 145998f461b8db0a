import { isAllowedNickname } from './nicknameRules';

test.each([
  ['고래7Abc', true, false],
  ['ㅋㅋㅋ', false, false],
  ['느긋한 고래', false, false],
  ['고래!', false, false],
  ['고래🐳', false, false],
  ['ひらカタ漢字', false, true],
  ['ラーメン', false, true],
  ['佐々木', false, false],
  ['１２３', false, false],
])('%s: in Korea %s, in Japan %s', (nickname, inKorea, inJapan) => {
  expect([isAllowedNickname(nickname, 'KR'), isAllowedNickname(nickname, 'JP')]).toEqual([
    inKorea,
    inJapan,
  ]);
});
