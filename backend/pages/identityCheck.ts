import { html, raw } from 'hono/html';
import { renderPage } from './shell';
import { drawSign } from './signs';

/** Stands in for the script of the company that checks identity papers in Japan. */
export const identityCheckScript = `
globalThis.LIQUIDEKYC = {
  API_ENDPOINT: '',
  KEY: '',
  isSupportedBrowser: () => true,
  startKYC: async (applicant) => {
    const body = new URLSearchParams({ key: LIQUIDEKYC.KEY, ...applicant });
    const response = await fetch(LIQUIDEKYC.API_ENDPOINT, { method: 'POST', body });
    if (!response.ok) throw new Error('The application was refused: ' + response.status);
    return response.json();
  },
};`;

const results = [
  ['passed', '書類を提出する'],
  ['identity_verification_failed', '期限切れの書類を提出する'],
  ['image_comparison_failed', 'プロフィール写真と別の顔で撮影する'],
] as const;

/** Where users show their papers; whoever tries the app chooses how that ends. */
export const applicationPage = () =>
  renderPage({
    lang: 'ja',
    title: '本人確認',
    body: html`<main>
        <div class="sign">${raw(drawSign('smile'))}</div>
        <h1>本人確認書類の提出</h1>
        <p>ローカルサーバーのページです。${'\n'}書類も写真も必要ありません。</p>
      </main>
      ${results.map(
        ([result, label], index) =>
          html`<form method="post">
            <input type="hidden" name="result" value="${result}" />
            <button class="${index > 0 ? 'plain' : ''}">${label}</button>
          </form>`,
      )}`,
    script: '',
  });

export const submittedPage = () =>
  renderPage({
    lang: 'ja',
    title: '本人確認',
    body: html`<main>
      <div class="sign">${raw(drawSign('check'))}</div>
      <h1>提出が完了しました</h1>
      <p>アプリに戻ってください</p>
    </main>`,
    script: '',
  });
