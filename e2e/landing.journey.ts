import type { Account } from '../backend/accounts';
import { until } from './support/expect';
import { journey } from './support/journey';
import { logIn } from './support/login';
import { openAs } from './support/startApp';
import type { RunningApp } from './support/startApp';
import { findAccount, leaveAndReturn, mainTabs, personOf } from './support/user';

type Landing = Pick<Account, 'userState' | 'reviewState'> & { man: string; woman?: string };

/** Where users land by their state; women where men do, unless told otherwise. */
const landings: Landing[] = [
  { userState: 'active', man: 'main/home' },
  { userState: 'sign_up_progressing', man: 'sign-up/agreement' },
  { userState: 'review', man: 'waiting-for-approval', woman: 'main/home' },
  { userState: 'suspended', reviewState: 'not_set', man: 'suspension' },
  {
    userState: 'suspended',
    reviewState: 'liveness_image_requested',
    man: 'mirvo/liveness/on-boarding',
  },
  // The device forgets a session whose account is being deleted.
  { userState: 'delete_pending', man: 'intro' },
];

for (const market of ['KR', 'JP'] as const) {
  for (const gender of ['M', 'F'] as const) {
    journey(`users land where their state says (${market}, ${gender})`, async ({ startApp }) => {
      const app = await startApp({ market });
      await app.page.waitForURL('**/intro');
      for (const { man, woman = man, ...state } of landings) {
        await openAs(app, findAccount({ market, gender, ...state }));
        await app.page.waitForURL(`**/${gender === 'M' ? man : woman}`);
      }
    });
  }
}

const stored = ({ page }: RunningApp, key: string) =>
  page.evaluate((name) => localStorage.getItem(`mirvo.${name}`), key);

journey('a pending deletion shows after the sign-in', async ({ startApp }) => {
  const app = await startApp();
  await logIn(app, findAccount({ userState: 'delete_pending' }));
  await app.page.waitForURL('**/delete-pending');
  await app.page.goBack();
  await app.page.waitForURL('**/delete-pending');
});

journey('a suspension takes a user out of any screen', async ({ startApp }) => {
  const account = findAccount({ gender: 'M', userState: 'active' });
  const app = await startApp({ account, path: '/setting' });
  await app.page.waitForURL('**/setting');
  personOf(app, account).userState = 'suspended';
  await leaveAndReturn(app);
  await app.page.waitForURL('**/suspension');
  await app.page.goBack();
  await app.page.waitForURL('**/suspension');
});

journey('a sign-out leaves nothing to the next user', async ({ startApp }) => {
  const app = await startApp({ account: findAccount({ userState: 'active' }), path: '/setting' });
  const { page, backend } = app;
  await page.waitForURL('**/setting');
  backend.controls.refuseRefresh = 'refresh_token_expired_error';
  backend.sessions.expireAccessTokens();
  await leaveAndReturn(app);
  await page.getByRole('dialog').getByRole('button', { name: '확인' }).click();
  await page.waitForURL('**/intro');
  await page.goBack();
  await page.waitForURL('**/intro');

  const next = findAccount({ gender: 'F', userState: 'active' });
  await logIn(app, next);
  await mainTabs(app).waitFor();
  const userId = Number(await stored(app, 'userId'));
  if (userId !== personOf(app, next).id) throw new Error(`Signed in as ${userId}`);
});

journey('an approval leaves a woman where she is', async ({ startApp }) => {
  const account = findAccount({ gender: 'F', userState: 'review' });
  const app = await startApp({ account, path: '/setting' });
  await app.page.waitForURL('**/setting');
  personOf(app, account).userState = 'active';
  await leaveAndReturn(app);
  await until('the app knows', async () => (await stored(app, 'userState')) === 'active');
  await app.page.goBack();
  await mainTabs(app).waitFor();
});
