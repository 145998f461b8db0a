import { findAccount, personOf } from './support/user';
import { acceptLike, sendLike } from '../backend/world/relations';
import { journey } from './support/journey';
import { openPage } from './support/openPage';
import { textsOf } from './support/texts';

/** Sells biscuits in the app's sheet, and has the app buy what the user chose there. */
const salePage = `<!doctype html>
  <h1>Sale</h1>
  <button>Choose</button>
  <pre></pre>
  <script>
    const ask = (action, data) =>
      (window.ReactNativeWebView ?? parent).postMessage(JSON.stringify({ action, data, request_id: action }), '*');
    document.querySelector('button').onclick = () =>
      ask('BOTTOM_SHEET_OPEN_PURCHASE', {
        title: 'Biscuits',
        primaryButtonLabel: 'Take them',
        purchase: { position: 'body2' },
      });
    addEventListener('message', ({ data }) => {
      const { request_id: action, data: answer } = JSON.parse(data);
      if (action === 'BOTTOM_SHEET_OPEN_PURCHASE' && answer.value) {
        ask('BOTTOM_SHEET_CLOSE');
        ask('STORE_PURCHASE', { product: answer.value, context: 'sale' });
      }
      if (action === 'STORE_PURCHASE')
        document.querySelector('pre').textContent = answer.purchase ? 'Bought' : answer.error.code;
    });
  </script>`;

journey('a web page sells biscuits', async ({ startApp }) => {
  const app = await startApp({ account: findAccount({ market: 'KR', userState: 'active' }) });
  const { page, url } = app;
  const frame = await openPage(app, salePage);
  const choose = async (answer: string) => {
    await frame.getByRole('button', { name: 'Choose' }).click();
    await page.getByText('₩4,400').click();
    await page.getByText('Take them').click();
    await page.getByRole('dialog').getByRole('button', { name: answer, exact: true }).click();
  };
  await choose('취소');
  await frame.getByText('user-cancelled').waitFor();
  await choose('구매');
  await frame.getByText('Bought').waitFor();

  await page.goto(`${url}/store`);
  await page.getByRole('button', { name: '내 비스킷, 비스킷 140개' }).waitFor();
});

journey('a man in Japan subscribes to a plan that he has hesitated over', async ({ startApp }) => {
  const { page } = await startApp({
    account: findAccount({ market: 'JP', gender: 'M', userState: 'active' }),
    path: '/subscription',
  });
  const text = textsOf('JP');
  const subscribe = page.getByRole('button', { name: text('베이직 플랜') });
  await subscribe.click();
  await page.getByRole('button', { name: 'キャンセル' }).click();
  await subscribe.click();
  await page.getByRole('button', { name: '購入', exact: true }).click();
  await page.getByText(text('구독 결제가 완료되었어요')).waitFor();
  await page.getByText(text('현재 구독')).waitFor();
});

journey('a chat that the purse is too empty for opens after a purchase', async ({ startApp }) => {
  let path = '';
  const { page, url } = await startApp({
    account: findAccount({ market: 'KR', gender: 'M', phone: '010-0000-1002' }),
    prepare: (backend) => {
      const newcomer = personOf({ backend }, findAccount({ phone: '010-0000-1002' }));
      const friend = personOf({ backend }, findAccount({ phone: '010-0000-2001' }));
      sendLike(backend.world, friend, newcomer, { category: 'like', path: 'rating', tags: [] });
      path = `/chat-room?chatRoomURI=${acceptLike(backend.world, newcomer, friend).channelUrl}`;
    },
  });
  const text = textsOf('KR');
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await page.goto(url + path);
  const opener = page.getByRole('button', { name: text('대화 열기') });
  await opener.click();
  const start = page.getByRole('button', { name: text('대화 시작') });
  await start.click();

  await press(text('구매하기'));
  await press('취소');
  // The sheet is back, with the pack that was chosen before.
  await press(text('구매하기'));
  await press('구매');
  await page.getByText(text('결제가 완료되었어요')).waitFor();
  await start.click();
  await opener.waitFor({ state: 'detached' });
});
