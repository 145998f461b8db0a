import { html, raw } from 'hono/html';
import { subscriptionPlans } from '../world/seed/products';
import { renderPage } from './shell';
import { drawSign } from './signs';

type Subscription = { planId: number; endsAt: number; autoRenew: boolean };

/** Stands in for the page on which the platform's store lets its users cancel. */
export function subscriptionPage({ planId, endsAt, autoRenew }: Subscription) {
  const plan = subscriptionPlans.find(({ id }) => id === planId);
  const endDay = new Date(endsAt).toLocaleDateString('ja-JP');
  return renderPage({
    lang: 'ja',
    title: '定期プラン',
    body: html`<main>
        <div class="sign">${raw(drawSign('biscuit'))}</div>
        <h1>定期プラン</h1>
        <p>${plan?.productId}</p>
        <p>${autoRenew ? `${endDay}に自動で更新されます` : `${endDay}に終了します`}</p>
      </main>
      <form method="post">
        <button>${autoRenew ? '定期プランを解約する' : '定期プランを再開する'}</button>
      </form>`,
    script: '',
  });
}
