import type { FrameLocator } from 'playwright-core';

import { accounts } from '../backend/accounts';
import { until } from './support/expect';
import { journey } from './support/journey';
import { openPage } from './support/openPage';

const [account] = accounts;
const strangerUrl = 'http://stranger.example/page';

/** Shows what the app says, and asks for what its buttons name. */
const createPage = (title: string, requests: Record<string, object>, link = '') => `<!doctype html>
  <title>${title}</title>
  <h1>${title}</h1>
  ${Object.entries(requests)
    .map(([name, request]) => `<button value='${JSON.stringify(request)}'>${name}</button>`)
    .join('')}
  ${link && `<a href="${link}">Go on</a>`}
  <pre></pre>
  <script>
    const heard = document.querySelector('pre');
    addEventListener('message', ({ data }) => heard.append(data + '\\n'));
    document.onclick = ({ target }) => target.value && ask(target.value);
    const ask = (text) => (window.ReactNativeWebView ?? parent).postMessage(text, '*');
  </script>`;

const press = (frame: FrameLocator, name: string) => frame.getByRole('button', { name }).click();
const heardBy = (frame: FrameLocator) => frame.locator('pre').innerText();

journey('a page in the web view opens a sheet and leads to a screen', async ({ startApp }) => {
  const app = await startApp({ account });
  const sheet = { title: 'A present for you', primaryButtonLabel: 'Take it' };
  const frame = await openPage(
    app,
    createPage('Event', {
      Present: { action: 'BOTTOM_SHEET_OPEN', request_id: 1, data: sheet },
      Home: { action: 'NAVIGATION_NAVIGATE', request_id: 2, data: { screenName: 'home' } },
    }),
  );
  await press(frame, 'Present');
  await app.page.getByText(sheet.title).waitFor();
  await app.page.getByText(sheet.primaryButtonLabel).click();
  await until('the page has its answer', async () =>
    (await heardBy(frame)).includes('"request_id":1,"data":{"action":"primary"}'),
  );
  await app.page.getByText(sheet.title).waitFor({ state: 'detached' });

  await press(frame, 'Home');
  await app.page.waitForURL('**/main/home');
});

journey('only the own pages read the session', async ({ startApp }) => {
  const app = await startApp({ account });
  const readTokens = { action: 'SESSION_GET_TOKEN', request_id: 1 };
  const renewTokens = { action: 'SESSION_ROTATE_REFRESH_TOKEN', request_id: 2 };
  const requests = { Read: readTokens, Renew: renewTokens };
  const strangerCalls: Record<string, string>[] = [];
  await app.page.route(strangerUrl, (route) => {
    strangerCalls.push(route.request().headers());
    return route.fulfill({ contentType: 'text/html', body: createPage('Stranger', requests) });
  });
  const storedToken = () =>
    app.page.evaluate(() => localStorage.getItem('mirvo-secure.accessToken') ?? 'none');

  const frame = await openPage(app, createPage('Event', requests, strangerUrl));
  await press(frame, 'Read');
  await until('the page has read the token', async () =>
    (await heardBy(frame)).includes(`"data":{"accessToken":"${await storedToken()}"`),
  );
  const firstToken = await storedToken();
  await press(frame, 'Renew');
  await until('the page has been told of the new token', async () => {
    const token = await storedToken();
    return (
      token !== firstToken &&
      (await heardBy(frame)).includes(`"state":"idle","accessToken":"${token}"`)
    );
  });

  // The next renewal ends when the stranger's page has taken the place of the own one.
  const path = '/api/mirvo/auth/v1/token';
  app.backend.controls.faults = [{ method: 'POST', path, delayMs: 3000 }];
  const secondToken = await storedToken();
  await press(frame, 'Renew');
  await frame.getByText('Go on').click();
  await frame.getByRole('heading', { name: 'Stranger' }).waitFor();
  await press(frame, 'Read');
  if ((await storedToken()) !== secondToken) throw new Error('The renewal has ended too early');
  await until('the tokens are new', async () => (await storedToken()) !== secondToken);
  await app.page.waitForTimeout(300);

  if (await heardBy(frame)) throw new Error(`The stranger has heard: ${await heardBy(frame)}`);
  const told = strangerCalls.flatMap(Object.keys).filter((name) => /token|device/.test(name));
  if (told.length > 0) throw new Error(`The stranger got ${told.join(', ')}`);
});

journey("a page that can't be loaded is there after a retry", async ({ startApp }) => {
  const app = await startApp({ account });
  const { page, backend, url } = app;
  await page.route(`${backend.url}/mirvo/**`, (route) => route.abort());
  await page.goto(`${url}/web-view?uri=/mirvo/self-liveness/on-boarding`);
  const retry = page.getByRole('button', { name: '다시 시도' });
  await retry.waitFor();
  await page.unroute(`${backend.url}/mirvo/**`);
  await retry.click();
  await page.frameLocator('iframe').getByText('인증 시작하기').waitFor();
});

journey('a page keeps what was typed when the phone is turned', async ({ startApp }) => {
  const app = await startApp({ account });
  const frame = await openPage(app, '<h1>Form</h1><input><a href="/event">Anew</a>');
  const recordedLeft = () =>
    app.page.evaluate(
      () => /"left":(\d+)/.exec(localStorage.getItem('mirvo_deviceInfo') ?? '')?.[1],
    );
  await frame.getByRole('textbox').fill('half a sentence');

  const device = await app.context.newCDPSession(app.page);
  await device.send('Emulation.setSafeAreaInsetsOverride', { insets: { left: 47 } });
  await app.page.setViewportSize({ width: 844, height: 390 });
  await app.page.waitForTimeout(1000);
  const typed = await frame.getByRole('textbox').inputValue();
  if (typed !== 'half a sentence') throw new Error('The page has begun anew');

  await frame.getByRole('link').click();
  await until('the next load knows the new safe area', async () => (await recordedLeft()) === '47');
});
