import { html, raw } from 'hono/html';

/**
 * The page's half of the bridge: requests that the app answers, and publications that it only hears. `window.app` has
 * `request(action, data)`, `publish(key, data)` and `api(method, path, body)`, which calls the server as the user.
 */
const bridge = `
const waiting = new Map();
let lastId = 0;
const post = (message) => window.ReactNativeWebView?.postMessage(JSON.stringify(message));
const receive = (event) => {
  let message;
  try { message = JSON.parse(event.data); } catch { return; }
  const settle = waiting.get(message.request_id);
  if (!settle || !['response', 'error'].includes(message.type)) return;
  waiting.delete(message.request_id);
  if (message.type === 'response') settle.resolve(message.data);
  else settle.reject(new Error(message.error.err_msg));
};
window.addEventListener('message', receive);
document.addEventListener('message', receive);
window.app = {
  request: (action, data) => new Promise((resolve, reject) => {
    const request_id = ++lastId;
    waiting.set(request_id, { resolve, reject });
    post({ action, request_id, data });
  }),
  publish: (key, data) => post({ key, data }),
  api: async (method, path, body) => {
    const { accessToken } = await app.request('SESSION_GET_TOKEN');
    const response = await fetch(new URL(path, document.baseURI), {
      method,
      headers: { authorization: 'bearer ' + accessToken, 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    const answer = await response.json();
    if (!response.ok) throw new Error(answer.content.type);
    return answer.data;
  },
};`;

/** Korean breaks between words, Japanese between phrases. */
export const lineBreaks = {
  ko: 'word-break: keep-all; overflow-wrap: anywhere;',
  ja: 'word-break: auto-phrase; overflow-wrap: anywhere; line-break: strict;',
};

/** Without 卻, 戸 and 晩, which the typeface draws in their Chinese form. */
const japaneseLetters = 'unicode-range: U+0-537a, U+537c-6237, U+6239-6668, U+666a-10ffff;';

/** The app's typeface, which a page uses as "Page". */
export const pageFont = (lang: Page['lang']) => `
@font-face { font-family: Page; src: url('/font/${lang}.woff2') format('woff2'); font-weight: 45 920; font-display: swap;
  ${lang === 'ja' ? japaneseLetters : ''} }`;

const style = (lang: Page['lang']) => `
${pageFont(lang)}
* { box-sizing: border-box; margin: 0; }
body { min-height: 100vh; min-height: 100dvh; display: flex; flex-direction: column; gap: 12px; padding: 32px 20px 24px;
  font: 500 16px/1.5 Page, system-ui, sans-serif; color: #0f0f0f; background: #fcfcfc;
  ${lineBreaks[lang]} text-align: center; }
body.dark { background: #0f0f0f; color: #fcfcfc; }
main { flex: 1; display: flex; flex-direction: column; align-items: center; justify-content: center; gap: 16px; }
h1 { font-size: 24px; line-height: 1.35; font-weight: 700; white-space: pre-line; }
p { opacity: .6; white-space: pre-line; }
ul { list-style: none; padding: 0; display: grid; gap: 8px; width: 100%; }
li { padding: 14px 16px; border-radius: 12px; background: #f4f4f4; text-align: left; }
.sign { width: 88px; height: 88px; }
video { width: min(72vw, 300px); aspect-ratio: 3 / 4; border-radius: 50%; object-fit: cover; background: #333; }
button { width: 100%; min-height: 52px; border: 0; border-radius: 12px; font: inherit; font-weight: 700; cursor: pointer;
  background: #773beb; color: #fcfcfc; }
button.plain { background: none; color: inherit; opacity: .6; min-height: 44px; }
button:disabled { opacity: .4; }`;

interface Page {
  lang: 'ko' | 'ja';
  title: string;
  body: ReturnType<typeof html>;
  script: string;
  isDark?: boolean;
}

export const renderPage = ({ lang, title, body, script, isDark = false }: Page) =>
  html`<!doctype html>
    <html lang="${lang}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover" />
        <title>${title}</title>
        <style>
          ${raw(style(lang))}
        </style>
        <script>
          ${raw(bridge)};
        </script>
      </head>
      <body class="${isDark ? 'dark' : ''}">
        ${body}
        <script>
          ${raw(script)};
        </script>
      </body>
    </html>`;

/** A value written into a page's script; no text in it can end the script. */
export const scriptValue = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');
