import { html, raw } from 'hono/html';
import { marked } from 'marked';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { lineBreaks, pageFont } from './shell';

type Language = 'ko' | 'ja';

/** Files in `company/` of the pages whose name is not the first part of their address. */
const names: Record<string, string> = {
  tolvane: 'help',
  ko: 'test',
  ja: 'test',
  'bizCommPop.do': 'business',
};

const style = (language: Language) => `
${pageFont(language)}
* { box-sizing: border-box; }
body { max-width: 640px; margin: 0 auto; padding: 28px 20px 56px; font: 500 16px/1.65 Page, system-ui, sans-serif;
  color: #0f0f0f; background: #fcfcfc; ${language === 'ja' ? 'line-break: strict;' : lineBreaks.ko} }
h1, h2 { ${lineBreaks[language]} }
h1 { margin: 0 0 20px; font-size: 26px; line-height: 1.35; font-weight: 700; }
h2 { margin: 36px 0 8px; font-size: 19px; line-height: 1.4; font-weight: 700; }
p, ul, ol { margin: 0 0 12px; }
ul, ol { padding-left: 20px; }
li { margin-bottom: 6px; }
li::marker { color: #773beb; font-weight: 700; }
a { color: #773beb; font-weight: 600; }
img { display: block; width: 100%; max-height: 260px; margin: 12px 0 20px; padding: 16px; border-radius: 20px;
  background: #f4f0fd; }`;

const folder = join(__dirname, 'company');
const files = readdirSync(folder);

/** A page of the company's other sites, which a local build finds here; nothing for an address without one. */
export function companyPage(path: string) {
  const parts = path.split('/').filter(Boolean);
  const [first = '', , section, article] = parts;
  const language: Language = parts.some((part) => part === 'ja' || part.endsWith('-ja'))
    ? 'ja'
    : 'ko';
  const name = section === 'articles' && article ? article : (names[first] ?? first);
  const file = files.find((each) => each === `${name}.${language}.md`);
  if (file === undefined) return undefined;
  const text = readFileSync(join(folder, file), 'utf8');
  const [, title = ''] = /^# (.*)$/m.exec(text) ?? [];
  return html`<!doctype html>
    <html lang="${language}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover" />
        <title>${title}</title>
        <style>
          ${raw(style(language))}
        </style>
      </head>
      <body>
        ${raw(marked.parse(text, { async: false }))}
      </body>
    </html>`;
}
