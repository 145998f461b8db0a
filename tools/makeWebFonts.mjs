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

const withoutComments = (css) => css.replace(/\/\*[\s\S]*?\*\//g, '');
const onOneLine = (css) => css.replace(/\s*\n\s*/g, '');

mkdirSync(target, { recursive: true });
for (const source of sources) {
  const pieces = 'woff2-dynamic-subset';
  cpSync(join(dirname(source), pieces), join(target, pieces), { recursive: true });
}

const faces = sources.map((source) => withoutComments(readFileSync(source, 'utf8'))).join('');
const styles = Object.entries(weights).map(([name, weight]) =>
  onOneLine(
    faces
      .replace(/font-family:[^;]+;/g, `font-family:'Pretendard${name}';`)
      .replace(/font-weight:[^;]+;/g, `font-weight:${weight};`),
  ),
);
writeFileSync(join(target, 'pretendard.css'), styles.join('\n'));
