import { formatMentionNickname, parseMentionPrefix } from './formatMention';
import { getImageBox } from './imageBox';
import { parseContentWithNickname } from './parseContentWithNickname';

test.each([
  ['@고래 안녕하세요', '@고래 ', '안녕하세요'],
  ['@고래  두 칸', '@고래 ', ' 두 칸'],
  ['@고래', '', ''],
  ['@ 고래 안녕', '', ''],
  [' @고래 안녕', '', ''],
])('the mention of "%s" is "%s"', (content, prefix, rest) => {
  expect(parseMentionPrefix(content)).toEqual({ prefix, rest });
});

test('nobody is mentioned without a name', () => {
  expect([formatMentionNickname('고래'), formatMentionNickname('')]).toEqual(['@고래', undefined]);
});

test.each([
  ['고래님이 고래 글을', '고래', ['*고래', '님이 고래 글을']],
  ['새로 고래', '고래', ['새로 ', '*고래']],
  ['고래', '고래', ['*고래']],
  ['여우님이', '고래', ['여우님이']],
  ['여우님이', undefined, ['여우님이']],
])('"%s" stands out where it names %s', (text, nickname, pieces) => {
  expect(
    parseContentWithNickname(text, nickname).map((piece) =>
      piece.isNickname ? `*${piece.text}` : piece.text,
    ),
  ).toEqual(pieces);
});

test.each([
  ['one that is still loading', undefined, 200, false],
  ['a wide one', 0.5, 150, false],
  ['a very tall one, between bars', 2, 400, true],
])('%s gets its height', (_, loadedRatio, height, isLetterboxed) => {
  const look = { width: 300, maxAspectRatio: 4 / 3, defaultAspectRatio: 2 / 3 };
  expect(getImageBox({ ...look, loadedRatio })).toMatchObject({ height, isLetterboxed });
});
