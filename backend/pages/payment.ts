import { html, raw } from 'hono/html';
import { biscuit } from '../../src/ui/illustrations/parts';
import { produceItems, webOffers } from '../world/seed/products';
import { renderPage, scriptValue } from './shell';

const style = html`<style>
  body {
    text-align: left;
    gap: 10px;
    padding-top: 8px;
  }
  h1 {
    margin: 8px 0 2px;
  }
  header {
    margin-bottom: 10px;
  }
  .pack {
    display: flex;
    align-items: center;
    gap: 12px;
    padding: 14px 16px;
    border: 1px solid #dedede;
    border-radius: 12px;
    color: inherit;
    text-decoration: none;
  }
  .pack:active {
    border-color: #773beb;
    background: #f1ebfd;
  }
  .pack svg {
    flex: none;
    width: 32px;
  }
  .pack b {
    font-size: 18px;
  }
  .pack span {
    flex: 1;
  }
  small {
    display: block;
    font-size: 13px;
    font-weight: 700;
    color: #773beb;
  }
  dl {
    display: grid;
    grid-template-columns: auto 1fr;
    gap: 10px 16px;
    padding: 18px 16px;
    border-radius: 12px;
    background: #f4f4f4;
  }
  dd {
    margin: 0;
    text-align: right;
    font-weight: 700;
  }
  #state {
    min-height: 24px;
    text-align: center;
  }
  .space {
    flex: 1;
  }
</style>`;

const picture = `<svg viewBox="0 0 44 44" aria-hidden="true">${biscuit(22, 22)}</svg>`;

const won = (price: number) => `${price.toLocaleString('ko')}원`;

/** A pack as it is sold on the web. */
function offerOf(itemId: number) {
  const item = produceItems.find(({ id }) => id === itemId);
  const offer = webOffers[itemId];
  if (!item || !offer) return undefined;
  return {
    id: item.id,
    amount: item.amount,
    more: (item.extraAmount ?? 0) + offer.bonus,
    ...offer,
  };
}

/** Where biscuits are bought on the web. */
export const paymentPage = () =>
  renderPage({
    lang: 'ko',
    title: '비스킷 충전',
    body: html`${style}
      <header>
        <h1>비스킷 충전하기</h1>
        <p>앱보다 저렴하고, 보너스도 더 드려요</p>
      </header>
      ${produceItems.map(({ id }) => {
        const offer = offerOf(id);
        return (
          offer &&
          html`<a class="pack" href="/checkout?item=${id}">
            ${raw(picture)}
            <span>비스킷 ${offer.amount}개<small>+${offer.more}개 더</small></span>
            <b>${won(offer.price)}</b>
          </a>`
        );
      })}`,
    script: '',
  });

/** Pays for one pack; the app says who pays by the cookies that it sets on the page. */
export function checkoutPage(itemId: number) {
  const offer = offerOf(itemId);
  if (!offer) return paymentPage();
  const { amount, more, price } = offer;
  return renderPage({
    lang: 'ko',
    title: '결제하기',
    body: html`${style}
      <header><h1>주문을 확인해 주세요</h1></header>
      <dl>
        <dt>비스킷</dt>
        <dd>${amount}개</dd>
        <dt>보너스</dt>
        <dd>+${more}개</dd>
        <dt>결제 금액</dt>
        <dd>${won(price)}</dd>
      </dl>
      <div class="space"></div>
      <p id="state" role="status"></p>
      <button id="pay">${won(price)} 결제하기</button>`,
    script: `
      const cookie = (name) => decodeURIComponent(document.cookie.match(new RegExp('(?:^|; )' + name + '=([^;]*)'))?.[1] ?? '');
      const receipt = { itemCategory: 'point', itemId: ${scriptValue(itemId)}, receiptType: 'web', receiptCode: 'WEB-' + crypto.randomUUID(), receiptDetail: '' };
      const pay = document.getElementById('pay');
      pay.onclick = async () => {
        pay.disabled = true;
        const response = await fetch(new URL('/api/mirvo/store/v1/item', document.baseURI), {
          method: 'POST',
          headers: { authorization: 'bearer ' + cookie('one-time-token'), 'content-type': 'application/json' },
          body: JSON.stringify(receipt),
        }).catch(() => undefined);
        // A receipt that is known already was paid by a press whose answer got lost.
        const answer = await response?.json().catch(() => undefined);
        const isPaid = response?.ok || answer?.content?.type === 'duplicate_error';
        if (isPaid) window.ReactNativeWebView?.postMessage(JSON.stringify({ type: 'NAVIGATE', pathname: 'store/history', mode: 'replace' }));
        else {
          pay.disabled = false;
          document.getElementById('state').textContent = '결제를 완료하지 못했어요. 다시 시도해 주세요.';
        }
      };`,
  });
}
