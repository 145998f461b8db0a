import type { Route } from 'playwright-core';

import { accounts } from '../backend/accounts';
import type { MyProfileBody } from '../src/core/api/records/profile';
import { until } from './support/expect';
import { journey } from './support/journey';
import { loginSteps } from './support/login';
import { leaveAndReturn, mainTabs } from './support/user';

const [account] = accounts;

const tokenPath = '**/api/mirvo/auth/v1/token';

/** Whoever stands between the app and the server must be allowed to answer a page of another origin. */
const answer = (status: number, body: string) => (route: Route) =>
  route.fulfill({ status, body, headers: { 'access-control-allow-origin': '*' } });

/** None of these is the server's word on a session. */
const outages = {
  'a server that is down': answer(503, '{"status_code":503,"content":{"type":"unavailable"}}'),
  'half an answer': answer(200, '{"data":{"accessToken":"abc'),
  'an answer without its tokens': answer(200, '{"data":{}}'),
  'the page of a Wi-Fi': answer(200, '<!doctype html><title>Welcome</title>'),
  'no network': (route: Route) => route.abort(),
};

for (const [name, meet] of Object.entries(outages)) {
  journey(`${name} ends no session`, async ({ startApp }) => {
    const app = await startApp({ account });
    const { backend, context, page } = app;
    await mainTabs(app).waitFor();

    await context.route(tokenPath, meet);
    await page.reload();
    const retry = page.getByRole('button', { name: '다시 시도' });
    await retry.waitFor();
    await context.unroute(tokenPath);
    await retry.click();
    await mainTabs(app).waitFor();

    // The same in the middle of the app.
    let attempts = 0;
    await context.route(tokenPath, (route) => {
      attempts += 1;
      return meet(route);
    });
    backend.sessions.expireAccessTokens();
    await leaveAndReturn(app);
    await until('the renewal is given up', () => attempts >= 3);
    await context.unroute(tokenPath);
    const before = backend.controls.calls.length;
    await leaveAndReturn(app);
    await until('calls are answered again', () =>
      backend.controls.calls
        .slice(before)
        .some((call) => call.path.endsWith('/gateway') && call.status === 200),
    );
    await mainTabs(app).waitFor();
  });
}

journey('a start with a server that hangs can be tried again', async ({ startApp }) => {
  const app = await startApp({ account });
  await mainTabs(app).waitFor();
  app.backend.controls.faults = [{ path: '/api/mirvo/auth/v1/token', delayMs: 60_000 }];
  await app.page.reload();
  const retry = app.page.getByRole('button', { name: '다시 시도' });
  await retry.waitFor({ timeout: 25_000 });
  app.backend.controls.faults = [];
  await retry.click();
  await mainTabs(app).waitFor();
});

journey('new tokens that come late are not lost', async ({ startApp }) => {
  const app = await startApp({ account });
  await mainTabs(app).waitFor();
  const { controls } = app.backend;
  controls.calls.length = 0;
  controls.faults = [{ path: '/api/mirvo/auth/v1/token', delayMs: 11_000 }];
  await app.page.reload();
  await app.page.getByRole('button', { name: '다시 시도' }).click();
  await mainTabs(app).waitFor();
  const tokenCalls = controls.calls.filter(({ path }) => path.endsWith('/auth/v1/token'));
  if (tokenCalls.length !== 1) throw new Error(`${tokenCalls.length} token calls`);
});

journey('a start whose first data is missing can be tried again', async ({ startApp }) => {
  const app = await startApp({
    account,
    prepare: ({ controls }) => {
      controls.faults = [{ path: '/api/mirvo/user/v1/profile/me', delayMs: 60_000 }];
    },
  });
  const retry = app.page.getByRole('button', { name: '다시 시도' });
  await retry.waitFor();
  app.backend.controls.faults = [];
  await retry.click();
  await mainTabs(app).waitFor();
});

journey('signing out takes a moment, whatever the server does', async ({ startApp }) => {
  const app = await startApp({ account, path: '/setting' });
  await app.page.getByRole('button', { name: '로그아웃', exact: true }).click();
  app.backend.controls.faults = [{ path: '/api/mirvo/', delayMs: 30_000 }];
  await loginSteps(app).answerSheet('로그아웃 하시겠어요?', '로그아웃');
  // Far below what the server takes; a busy computer is slow itself.
  await app.page.waitForURL('**/intro', { timeout: 10_000 });
});

journey('signing out ends a session whose token has just expired', async ({ startApp }) => {
  const app = await startApp({ account, path: '/setting' });
  await app.page.getByRole('button', { name: '로그아웃', exact: true }).click();
  app.backend.sessions.expireAccessTokens();
  await loginSteps(app).answerSheet('로그아웃 하시겠어요?', '로그아웃');
  await app.page.waitForURL('**/intro');
  await until('the server has ended the session', () =>
    app.backend.controls.calls.some(
      ({ path, status }) => path.endsWith('/sign-out') && status === 200,
    ),
  );
});

journey('who has a bare profile gets in all the same', async ({ startApp }) => {
  const app = await startApp({ account, path: '/setting' });
  const { backend, context, page, url } = app;
  await context.route(`${backend.url}/api/mirvo/user/v1/profile/me`, async (route) => {
    const response = await route.fetch();
    const { data } = (await response.json()) as MyProfileBody;
    const { images, preference, ...profile } = data.profile;
    await route.fulfill({ response, json: { data: { profile, user: data.user }, meta: {} } });
  });
  await page.goto(url);
  await mainTabs(app).getByRole('tab', { name: '마이페이지' }).click();
  await page.getByRole('button', { name: '프로필 수정' }).waitFor();
  await page.goto(`${url}/favor-setting`);
  await page.getByText('선택 안 함').waitFor();
});
