import { until } from './support/expect';
import { journey } from './support/journey';
import { findAccount, leaveAndReturn } from './support/user';

journey('buys biscuits on the web, and comes back to the store', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', userState: 'active' });
  const app = await startApp({ account, path: '/store' });
  const { page, backend } = app;
  const back = page.getByRole('button', { name: '뒤로 가기' });

  await page.getByRole('button', { name: '웹에서 비스킷 충전하기' }).click();
  const shop = page.frameLocator('iframe');
  const pack = shop.getByRole('link', { name: '비스킷 130개' });
  await pack.click();
  const pay = shop.getByRole('button', { name: '결제하기' });
  await pay.waitFor();

  await back.click();
  await pack.click();
  // The server credits, and nobody hears of it: the same press again ends well.
  backend.controls.faults = [
    { method: 'POST', path: '/api/mirvo/store/v1/item', answerLost: true, times: 1 },
  ];
  await pay.click();
  const failure = shop.getByText('결제를 완료하지 못했어요. 다시 시도해 주세요.');
  await failure.waitFor();
  // Also after a look at another tab: a page that began anew would sell the pack once more.
  await leaveAndReturn(app);
  await page.waitForTimeout(1000);
  if (!(await failure.isVisible())) throw new Error('The page has begun anew');
  const tokens = backend.controls.calls.filter(({ path }) => path.endsWith('/one-time-token'));
  if (tokens.length !== 1) throw new Error(`${tokens.length} tokens for one visit`);
  await pay.click();
  await page.waitForURL('**/store/history');
  await page.getByText('+184', { exact: true }).waitFor();
  const cookies = await page.evaluate(() => document.cookie);
  if (cookies) throw new Error(`The app's own page keeps ${cookies}`);

  // The history has taken the place of the payment page.
  await back.click();
  await until('the store shows the new balance', () =>
    page.getByRole('button', { name: '내 비스킷, 비스킷 304개' }).isVisible(),
  );
});
