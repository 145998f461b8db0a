import { accounts } from '../backend/accounts';
import { toE164 } from '../backend/world/phone';
import { until } from './support/expect';
import { journey } from './support/journey';
import type { RunningApp } from './support/startApp';
import { mainTabs } from './support/user';

const [account] = accounts;
if (!account) throw new Error('The local server has no accounts');

const callsTo = ({ backend }: RunningApp, end: string) =>
  backend.controls.calls.filter(({ path }) => path.endsWith(end));

const push = ({ page }: RunningApp, data: Record<string, string>) =>
  page.evaluate((message) => globalThis.__push?.(message), { data });

journey('a push message shows a banner that leads to its screen', async ({ startApp }) => {
  const app = await startApp({ account });
  await mainTabs(app).waitFor();
  await until('the push token is uploaded', () => callsTo(app, '/notification-token').length > 0);

  const badgeCalls = callsTo(app, '/notification/v1/badge').length;
  await push(app, {
    type: 'receive_like',
    display: JSON.stringify({ internal_body: '새로운 관심이 도착했어요', action: 'mirvo://store' }),
  });
  await until('the badges refresh', () => callsTo(app, '/badge').length > badgeCalls);
  await app.page.getByText('새로운 관심이 도착했어요').click();
  await app.page.waitForURL('**/store');

  const uploads = callsTo(app, '/notification-token').length;
  if (uploads !== 1) throw new Error(`The push token was uploaded ${uploads} times`);
});

journey('a guest has no push token uploaded', async ({ startApp }) => {
  const app = await startApp();
  await app.page.waitForURL('**/intro');
  await push(app, { type: 'any', a: '안녕하세요' });
  await app.page.getByText('안녕하세요').waitFor();
  if (callsTo(app, '/notification-token').length > 0) throw new Error('A guest uploaded a token');
});

journey('no token or phone number leaves for outside services or the log', async ({ startApp }) => {
  const app = await startApp({ account });
  await mainTabs(app).waitFor();
  const logged: string[] = [];
  app.page.on('console', (message) => logged.push(message.text()));
  await app.page.addInitScript(() => {
    globalThis.__standInCalls = [];
  });
  const storedSecrets = () =>
    app.page.evaluate(() =>
      ['mirvo-secure.accessToken', 'mirvo-secure.refreshToken', 'push.token'].map((key) =>
        localStorage.getItem(key),
      ),
    );

  const secrets = await storedSecrets();
  // The start then has to renew the tokens, of which the session keeps a trace.
  app.backend.sessions.expireAccessTokens();
  await app.page.reload();
  await mainTabs(app).waitFor();
  secrets.push(...(await storedSecrets()));

  const readCalls = () => app.page.evaluate(() => JSON.stringify(globalThis.__standInCalls));
  await until('events are sent', async () => (await readCalls()).includes('updateUserProperties'));
  const phone = account.phone.replace(/\D/g, '');
  const told = [await readCalls(), ...logged].join('\n');
  for (const secret of [...secrets, account.phone, phone, toE164(phone, account.market)]) {
    if (secret && told.includes(secret)) throw new Error(`Told to outsiders: ${secret}`);
  }
  if (secrets.filter(Boolean).length < 6) throw new Error('Not every secret was there to look for');
});
