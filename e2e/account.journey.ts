/*
 * Follows an account through deletion, return, settings, signing out, approval and suspension. The
 * journeys act on the page, but many also read or change the backend's records directly, either to
 * check what the server holds or to stand in for something that happens elsewhere. Server errors
 * are staged with the backend's faults or with a route in the browser. The order of such a change
 * and the page's next request is what several of these journeys test.
 */
import { day } from '../backend/world/time';
import { until } from './support/expect';
import { journey } from './support/journey';
import { logIn, loginSteps } from './support/login';
import type { RunningApp } from './support/startApp';
import { findAccount, leaveAndReturn, mainTabs, personOf } from './support/user';

const account = findAccount({ userState: 'active' });

const buttonIn = ({ page }: RunningApp, name: string) =>
  page.getByRole('button', { name, exact: true });

journey('a deleted account can be taken back by signing in again', async ({ startApp }) => {
  const app = await startApp({ account, path: '/setting/account/delete' });
  const { page, backend } = app;
  const button = (name: string) => buttonIn(app, name);
  const path = '/api/mirvo/user/v1/delete';
  // The fault holds for one call: the first attempt to delete fails, and the second goes through.
  backend.controls.faults = [{ method: 'POST', path, status: 500, times: 1 }];

  await button('계정 삭제').click();
  const sheet = page.getByRole('dialog', { name: /톨반을 떠나려는 이유를/ });
  const deletion = sheet.getByRole('button', { name: '계정 삭제하기' });
  await deletion.click();
  await page.getByText('계정 삭제에 실패했어요', { exact: false }).first().waitFor();
  // Reads the server's own record, since the message on the page cannot show what was stored.
  if (personOf(app, account).userState !== 'active')
    throw new Error('The refusal changed the user');
  // The sheet has stayed, with the user signed in.
  await deletion.click();
  await page.waitForURL('**/intro');
  await page.getByRole('heading', { name: '7일 후 계정이 완전히 삭제됩니다' }).waitFor();
  await button('확인').click();

  await logIn(app, account);
  await page.getByText('7일 후 삭제 됩니다').waitFor();
  await button('삭제 취소하기').click();
  await mainTabs(app).waitFor();
  // Loading anew shows that the way back in does not rest on the state of the open page.
  await page.reload();
  await mainTabs(app).waitFor();
});

journey('who takes a deletion back that is taken back is let in', async ({ startApp }) => {
  const app = await startApp();
  const leaving = findAccount({ market: 'KR', userState: 'delete_pending' });
  await logIn(app, leaving);
  await app.page.getByText('삭제 됩니다').waitFor();
  // Changed after the page has read the pending state, so the button that is pressed next belongs
  // to a deletion that no longer exists.
  personOf(app, leaving).userState = 'active';
  await buttonIn(app, '삭제 취소하기').click();
  await mainTabs(app).waitFor();
});

journey('an account that is deleted on another device is signed out here', async ({ startApp }) => {
  const app = await startApp();
  const { page, backend } = app;
  const leaving = findAccount({ market: 'KR', userState: 'delete_pending' });
  // The date of a deletion that was taken back says nothing of the next one.
  await logIn(app, leaving);
  await buttonIn(app, '삭제 취소하기').click();
  await mainTabs(app).waitFor();

  // Counted from the backend's clock, three days ahead, which is the number the notice has to show
  // at the end.
  const deletionAt = backend.world.now() + 3 * day;
  Object.assign(personOf(app, leaving), { userState: 'delete_pending', deletionAt });
  await leaveAndReturn(app);
  await page.waitForURL('**/intro');
  await logIn(app, leaving);
  await page.getByText('3일 후 삭제 됩니다').waitFor();
});

journey('settings keep what the server takes and return what it refuses', async ({ startApp }) => {
  const app = await startApp({ account, path: '/setting' });
  const { page, backend } = app;
  const choice = (name: string) => page.getByRole('switch', { name, exact: true });
  // The reference is taken once, so the check below relies on the server changing this very
  // object.
  const { settings } = personOf(app, account);

  await choice('대화 메시지').click();
  await until('the server has it', () => settings.newMessageConnection === false);

  let refuse: () => void = () => undefined;
  // Hands the promise's resolver to the test, which thereby decides when the held request is
  // answered.
  const isSeen = new Promise<void>((resolve) => (refuse = resolve));
  await page.route(`${backend.url}/api/mirvo/user/v1/setting`, async (route) => {
    // Reads pass through untouched; only the saving of a setting is held back.
    if (route.request().method() !== 'PUT') return route.continue();
    await isSeen;
    // Without this header the browser would hide the status from a page of another origin, and the
    // app would see a network failure instead of a 500.
    await route.fulfill({ status: 500, headers: { 'access-control-allow-origin': '*' } });
  });
  await choice('오늘의 추천').click();
  // The answer is still held at this point, so the switch can have moved only by the page's own
  // doing.
  await until('the switch moves at once', async () => !(await choice('오늘의 추천').isChecked()));
  refuse();
  await page.getByText('잠시 후 다시 시도해주세요').first().waitFor();
  await until('the switch is back', () => choice('오늘의 추천').isChecked());

  // The route is still in place but lets reads through, so the switches show what the server has
  // kept.
  await page.reload();
  await until('the kept one is still off', async () => !(await choice('대화 메시지').isChecked()));
});

journey('signing out ends the session here and at the server', async ({ startApp }) => {
  const app = await startApp({ account, path: '/setting' });
  const { page, backend } = app;
  await buttonIn(app, '로그아웃').click();
  await loginSteps(app).answerSheet('로그아웃 하시겠어요?', '로그아웃');
  await page.waitForURL('**/intro');
  if (!backend.controls.calls.some(({ path }) => path.endsWith('/auth/v1/sign-out')))
    throw new Error('The server was not told');
  // A session left in the browser's storage would open the app again here.
  await page.reload();
  await page.waitForURL('**/intro');
  await buttonIn(app, '이미 계정이 있어요').waitFor();
});

journey('an approved man enters the app from where he waited', async ({ startApp }) => {
  const waiting = findAccount({ userState: 'review', gender: 'M' });
  const app = await startApp({ account: waiting });
  const { page } = app;
  const start = buttonIn(app, '시작하기');
  await page.getByText('가입 승인을 대기 중이에요').waitFor();
  // `isEnabled` answers at once, so the text is awaited first.
  if (await start.isEnabled()) throw new Error('He could enter before his approval');

  // The approval has to stand in the records before the push arrives, or an app that asks on the
  // push would still find him waiting.
  personOf(app, waiting).userState = 'active';
  await page.evaluate(() => globalThis.__push?.({ data: { type: 'signup_confirm' } }));
  await page.getByText('가입 승인이 완료되었어요').waitFor();
  await start.click();
  await mainTabs(app).waitFor();
});

journey('a suspended user finds out where to write', async ({ startApp }) => {
  const suspended = findAccount({ userState: 'suspended' });
  const { page } = await startApp({ account: suspended });
  await page.getByRole('button', { name: '이 조치가 잘못되었나요?' }).click();
  await page.getByText('help@tolvane.example').waitFor();
});
