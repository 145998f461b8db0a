import type { Route } from 'playwright-core';

import { accounts } from '../backend/accounts';
import type { Account } from '../backend/accounts';
import { sleep } from '../src/core/sleep';
import { until } from './support/expect';
import { journey } from './support/journey';
import { logIn, loginSteps } from './support/login';
import type { RunningApp } from './support/startApp';
import { findAccount, leaveAndReturn, mainTabs, personOf, show } from './support/user';

const [account] = accounts;

const tokenCalls = ({ backend }: RunningApp) =>
  backend.controls.calls.filter(({ path }) => path === '/api/mirvo/auth/v1/token');

const storedToken = ({ page }: RunningApp) =>
  page.evaluate(() => localStorage.getItem('mirvo-secure.refreshToken'));

journey('an expired token is renewed once and nobody notices', async ({ startApp }) => {
  const app = await startApp({ account });
  await mainTabs(app).waitFor();
  const { controls, sessions } = app.backend;
  controls.calls.length = 0;
  sessions.expireAccessTokens();

  await leaveAndReturn(app);
  const pathsWith = (status: number) =>
    controls.calls.filter((call) => call.status === status).map(({ path }) => path);
  const count = (paths: string[], path: string) => paths.filter((one) => one === path).length;
  await until('calls are refused', () => pathsWith(401).length > 0);
  await until('each refused call is sent again', () => {
    const refused = pathsWith(401);
    const answered = pathsWith(200);
    return refused.every((path) => count(answered, path) >= count(refused, path));
  });
  if (tokenCalls(app).length !== 1) throw new Error(`${tokenCalls(app).length} token calls`);
  await mainTabs(app).waitFor();
});

journey('two windows of a browser stay signed in', async ({ startApp }) => {
  const first = await startApp({ account });
  await mainTabs(first).waitFor();
  const second = { ...first, page: await first.context.newPage() };
  await second.page.goto(first.url);
  await mainTabs(second).waitFor();

  for (const app of [first, second]) {
    first.backend.sessions.expireAccessTokens();
    const refused = first.backend.controls.calls.length;
    await leaveAndReturn(app);
    await until('a call is answered again', () =>
      first.backend.controls.calls.slice(refused).some(({ status }) => status === 200),
    );
  }
  for (const app of [first, second]) await mainTabs(app).waitFor();

  // Both need new tokens at the same moment, time and again.
  const { controls, sessions } = first.backend;
  for (let round = 0; round < 10; round += 1) {
    controls.calls.length = 0;
    sessions.expireAccessTokens();
    await Promise.all([first, second].map(leaveAndReturn));
    const isAnswered = ({ path, status }: (typeof controls.calls)[number]) =>
      path.endsWith('/auth/v1/gateway') && status === 200;
    // A window may ask more than once on its return.
    await until(
      'both are answered',
      () => tokenCalls(first).length > 0 && controls.calls.filter(isAnswered).length >= 2,
    );
    if (tokenCalls(first).length !== 1) throw new Error('Both have asked for new tokens');
  }

  // As a browser does that opens its windows again: the second waits for the first one's answer. If it is
  // so late that it finds new tokens, it renews those.
  const used: unknown[] = [];
  const slowly = (route: Route) => {
    used.push(route.request().postData());
    void sleep(1500).then(() => route.continue());
  };
  await first.context.route('**/api/mirvo/auth/v1/token', slowly);
  await Promise.all([first, second].map(({ page }) => page.reload()));
  for (const app of [first, second]) await mainTabs(app).waitFor();
  if (used.length === 0 || new Set(used).size < used.length)
    throw new Error(`A refresh token was used twice: ${used.join()}`);
});

journey('two windows go on with a sign-up whose user id nobody has told', async ({ startApp }) => {
  const first = await startApp({ account: findAccount({ userState: 'sign_up_progressing' }) });
  const windows = [first, { ...first, page: await first.context.newPage() }];
  await first.page.waitForURL('**/agreement');
  await first.page.evaluate(() => localStorage.removeItem('mirvo.userId'));
  // Each gets new tokens at its start, in place of the other's.
  for (const { page } of windows) {
    await page.goto(first.url);
    await page.getByRole('checkbox', { name: '전체 동의' }).waitFor();
  }
  await first.page.getByRole('checkbox', { name: '전체 동의' }).click();
  await first.page.getByRole('button', { name: '동의하기' }).click();
  await first.page.waitForURL('**/sign-up/profile/edit');
});

/** Signs out in a second window, and in again as this user. */
async function signInBeside(first: RunningApp, next: Account): Promise<RunningApp> {
  const second = { ...first, page: await first.context.newPage() };
  await second.page.goto(`${first.url}/setting`);
  await second.page.getByRole('button', { name: '로그아웃', exact: true }).click();
  await loginSteps(second).answerSheet('로그아웃 하시겠어요?', '로그아웃');
  await second.page.waitForURL('**/intro');
  await logIn(second, next);
  await mainTabs(second).waitFor();
  return second;
}

journey('a window follows when somebody else signs in beside it', async ({ startApp }) => {
  const first = await startApp({ account });
  await mainTabs(first).waitFor();
  const second = await signInBeside(first, findAccount({ userState: 'active', gender: 'F' }));

  const reload = first.page.waitForEvent('load');
  await leaveAndReturn(first);
  await reload;
  await mainTabs(first).waitFor();
  await second.page.reload();
  await mainTabs(second).waitFor();
});

journey('a session that the server ends leads to the popup and the intro', async ({ startApp }) => {
  const app = await startApp({ account });
  await mainTabs(app).waitFor();
  app.backend.controls.refuseRefresh = 'refresh_token_expired_error';
  app.backend.sessions.expireAccessTokens();
  await leaveAndReturn(app);

  await app.page.getByText('세션이 만료되었어요').waitFor();
  await app.page.getByText('확인', { exact: true }).click();
  await app.page.waitForURL('**/intro');
  if (await storedToken(app)) throw new Error('The refresh token is still stored');
});

journey('a popup lies above a window that was open before', async ({ startApp }) => {
  const app = await startApp({ account });
  const { page } = app;
  page.on('dialog', (question) => void question.accept());
  await page.goto(`${app.url}/profile/profileImage/edit`);
  await page.getByRole('button', { name: '앨범 바꾸기' }).click();
  await page.getByRole('dialog').waitFor();
  app.backend.controls.refuseRefresh = 'refresh_token_expired_error';
  app.backend.sessions.expireAccessTokens();
  await leaveAndReturn(app);

  await page.getByText('확인', { exact: true }).click();
  await page.waitForURL('**/intro');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
});

journey('a start without a network keeps the session', async ({ startApp }) => {
  const app = await startApp({ account });
  await mainTabs(app).waitFor();
  const server = `${app.backend.url}/**`;
  await app.context.route(server, (route) => route.abort());
  await app.page.reload();

  const retry = app.page.getByRole('button', { name: '다시 시도' });
  await retry.waitFor();
  await app.context.unroute(server);
  await retry.click();
  await mainTabs(app).waitFor();
});

journey('maintenance signs nobody out', async ({ startApp }) => {
  const app = await startApp({ account });
  await mainTabs(app).waitFor();
  app.backend.sessions.expireAccessTokens();
  app.backend.controls.maintenance = { inMaintenance: true, description: '02:00 ~ 04:00' };
  await leaveAndReturn(app);
  const notice = app.page.getByText('서비스 점검 안내');
  await notice.waitFor();
  await app.page.reload();
  await notice.waitFor();

  app.backend.controls.maintenance = { inMaintenance: false };
  await mainTabs(app).waitFor({ timeout: 20_000 });
});

journey('a hidden window keeps no other from getting new tokens', async ({ startApp }) => {
  const hidden = await startApp({ account });
  await mainTabs(hidden).waitFor();
  const visible = { ...hidden, page: await hidden.context.newPage() };
  await visible.page.goto(hidden.url);
  await mainTabs(visible).waitFor();

  const { controls, sessions } = hidden.backend;
  let failures = 0;
  await hidden.page.route('**/api/mirvo/auth/v1/token', async (route) => {
    await show(hidden, 'hidden');
    failures += 1;
    await route.abort();
  });
  sessions.expireAccessTokens();
  await leaveAndReturn(hidden);
  await until('the call of the hidden window has failed', () => failures > 0);

  controls.calls.length = 0;
  await leaveAndReturn(visible);
  await until(
    'the visible window is answered',
    () => controls.calls.some(({ path, status }) => path.endsWith('/gateway') && status === 200),
    8000,
  );
});

journey('a window sends nothing in the name of the next user', async ({ startApp }) => {
  const first = await startApp({ account, path: '/favor-setting' });
  const choice = first.page.getByRole('button', { name: /^상대 성별/ });
  await choice.waitFor();
  const other = findAccount({ userState: 'active', gender: 'F' });
  await signInBeside(first, other);

  const people = [findAccount({ userState: 'active', gender: 'M' }), other];
  const wishes = () =>
    people.map((person) => JSON.stringify(personOf(first, person).preference)).join();
  const before = wishes();
  const reload = first.page.waitForEvent('load');
  await choice.click();
  await first.page.getByRole('radio', { name: '모두' }).click();
  await reload;
  await choice.waitFor();
  if (wishes() !== before) throw new Error(`Changed for another user: ${wishes()}`);
  const stored = await first.page.evaluate(() => localStorage.getItem('mirvo.userId'));
  if (stored !== String(personOf(first, other).id)) throw new Error(`Stored as ${stored}`);
});

journey('an app that has crashed comes back with one press', async ({ startApp }) => {
  const app = await startApp({ account });
  const { page, faults } = app;
  await mainTabs(app).waitFor();
  await page.evaluate(() => {
    // What the app asks for at each change of the address, outside all screens.
    document.querySelector = () => {
      Reflect.deleteProperty(document, 'querySelector');
      throw new Error('Crashed for this journey');
    };
  });
  await mainTabs(app).getByRole('tab', { name: '마이페이지' }).click();
  await page.getByRole('button', { name: '다시 시도' }).click();
  await mainTabs(app).waitFor();
  if (faults.splice(0).length === 0) throw new Error('Nobody hears of the failure');
});
