/**
 * Writes `public/fonts`: the typeface cut into pieces by character range, so that a page loads only
 * the pieces it shows, under the same five family names that the phones embed.
 */
import { cpSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const target = join(root, 'public/fonts');

const weights = { Regular: 400, Medium: 500, SemiBold: 600, Bold: 700, ExtraBold: 800 };

// The Japanese pieces hold the kanji but no Hangul: the Korean ones fill in behind them.
const sources = [
  'pretendard-jp/dist/web/variable/pretendardvariable-jp-dynamic-subset.css',
  'pretendard/dist/web/variable/pretendardvariable-dynamic-subset.css',
].map((path) => join(root, 'node_modules', path));

/** The typeface draws these as 戶, 晚 and 匾: 神戸 and 今晩 would look foreign. The device's own font has them right. */
const MISDRAWN = [...'戸晩卻'].map((character) => character.codePointAt(0));

const hex = (codePoint) => codePoint.toString(16);

/** "U+6230-6240" without U+6238: "U+6230-6237, U+6239-6240". */
function withoutMisdrawn(range) {
  const [first, last = first] = range
    .trim()
    .slice('U+'.length)
    .split('-')
    .map((end) => parseInt(end, 16));
  const gaps = MISDRAWN.filter((each) => each >= first && each <= last).sort((a, b) => a - b);
  const starts = [first, ...gaps.map((gap) => gap + 1)];
  const ends = [...gaps.map((gap) => gap - 1), last];
  return starts.flatMap((start, index) =>
    start > ends[index]
      ? []
      : `U+${hex(start)}${start < ends[index] ? `-${hex(ends[index])}` : ''}`,
  );
}

const withoutComments = (css) => css.replace(/\/\*[\s\S]*?\*\//g, '');
const onOneLine = (css) => css.replace(/\s*\n\s*/g, '');

/** Otherwise the browser might take the missing letters from a font with serifs. They are drawn a little larger there. */
const deviceFonts = (weight) => {
  const isBold = weight >= 600;
  const names = isBold
    ? ['HiraginoSans-W6', 'YuGothic-Bold', 'NotoSansCJKjp-Bold', 'Meiryo-Bold']
    : ['HiraginoSans-W3', 'YuGothic-Medium', 'NotoSansCJKjp-Regular', 'Meiryo'];
  return names.map((name) => `local('${name}')`).join(',');
};

mkdirSync(target, { recursive: true });
for (const source of sources) {
  const pieces = 'woff2-dynamic-subset';
  cpSync(join(dirname(source), pieces), join(target, pieces), { recursive: true });
}

const faces = sources
  .map((source) => withoutComments(readFileSync(source, 'utf8')))
  .join('')
  .replace(
    /unicode-range:([^;]+);/g,
    (_, ranges) => `unicode-range:${ranges.split(',').flatMap(withoutMisdrawn).join(', ')};`,
  );
const styles = Object.entries(weights).map(([name, weight]) => {
  const family = `font-family:'Pretendard${name}';`;
  const misdrawn = MISDRAWN.map((each) => `U+${hex(each)}`).join(', ');
  return onOneLine(
    faces
      .replace(/font-family:[^;]+;/g, family)
      .replace(/font-weight:[^;]+;/g, `font-weight:${weight};`)
      .concat(
        `@font-face {${family}font-weight:${weight};size-adjust:94%;src:${deviceFonts(weight)};unicode-range:${misdrawn};}`,
      ),
  );
});
writeFileSync(join(target, 'pretendard.css'), styles.join('\n'));
