import { html, raw } from 'hono/html';
import { produceItems } from '../world/seed/products';
import { renderPage } from './shell';
import { drawSign } from './signs';

/** Where biscuits are bought on the web; the app says who pays by the cookies that it sets on the page. */
export const paymentPage = () =>
  renderPage({
    lang: 'ko',
    title: '비스킷 충전',
    body: html`<main>
        <div class="sign">${raw(drawSign('biscuit'))}</div>
        <h1>비스킷 충전하기</h1>
        <p id="state"></p>
      </main>
      ${produceItems.map(
        ({ id, amount, extraAmount }) =>
          html`<button class="pack" value="${id}">
            비스킷 ${amount}개${extraAmount ? ` + ${extraAmount}` : ''}
          </button>`,
      )}`,
    script: `
      const cookie = (name) => decodeURIComponent(document.cookie.match(new RegExp('(?:^|; )' + name + '=([^;]*)'))?.[1] ?? '');
      const state = document.getElementById('state');
      document.querySelectorAll('.pack').forEach((pack) => pack.onclick = async () => {
        const response = await fetch(new URL('/api/mirvo/store/v1/item', document.baseURI), {
          method: 'POST',
          headers: { authorization: 'bearer ' + cookie('one-time-token'), 'content-type': 'application/json' },
          body: JSON.stringify({ itemCategory: 'point', itemId: Number(pack.value), receiptType: 'web', receiptCode: 'WEB-' + crypto.randomUUID(), receiptDetail: '' }),
        });
        if (!response.ok) { state.textContent = '결제를 완료하지 못했어요.'; return; }
        window.ReactNativeWebView?.postMessage(JSON.stringify({ type: 'NAVIGATE', pathname: 'store/history', mode: 'replace' }));
      });`,
  });
