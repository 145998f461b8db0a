import { until } from './support/expect';
import { journey } from './support/journey';
import { logIn } from './support/login';
import { findAccount, leaveAndReturn, mainTabs } from './support/user';

const markets = [
  { market: 'KR', name: 'Korea' },
  { market: 'JP', name: 'Japan' },
] as const;

for (const { market, name } of markets) {
  journey(`the app opens in ${name} and draws`, async ({ startApp }) => {
    const { page } = await startApp({ market });
    await page.getByText(/\S/).first().waitFor();
  });
}

journey('the launch picture stands until the splash takes over', async ({ startApp }) => {
  const { backend, page } = await startApp();
  backend.controls.faults = [{ path: '/api/mirvo/geo', delayMs: 2000 }];
  await page.reload({ waitUntil: 'commit' });
  const picture = page.locator('#launch');
  await picture.waitFor();
  await picture.waitFor({ state: 'detached' });
  await page.getByRole('button', { name: '시작하기' }).waitFor();
});

/** As browsers do that block all cookies. */
function refuseStorage() {
  const refuse = () => {
    throw new DOMException('Access is denied for this document.', 'SecurityError');
  };
  Object.defineProperty(window, 'localStorage', { get: refuse, configurable: true });
  LockManager.prototype.request = async () => refuse();
}

journey(
  'a browser that stores nothing shows the app until its page closes',
  async ({ startApp }) => {
    const app = await startApp();
    await app.context.addInitScript(refuseStorage);
    await app.page.reload();
    await logIn(app, findAccount({ userState: 'active', gender: 'F' }));
    await mainTabs(app).waitFor();

    const { controls, sessions } = app.backend;
    sessions.expireAccessTokens();
    controls.calls.length = 0;
    await leaveAndReturn(app);
    await until('a call goes out again with a new token', () =>
      controls.calls.some(({ path, status }) => path.endsWith('/gateway') && status === 200),
    );
  },
);
