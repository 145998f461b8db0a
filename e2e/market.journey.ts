import { until } from './support/expect';
import { journey } from './support/journey';
import type { RunningApp } from './support/startApp';
import { textsOf } from './support/texts';
import { findAccount, leaveAndReturn, mainTabs } from './support/user';

const introButtons = { KR: '이미 계정이 있어요', JP: '로그인' } as const;

const introButton = ({ page }: RunningApp, market: 'KR' | 'JP') =>
  page.getByRole('button', { name: textsOf(market)(introButtons[market]), exact: true });

journey('without the geo look-up a Japanese device starts in Japanese', async ({ startApp }) => {
  const app = await startApp({
    locale: 'ja-JP',
    prepare: ({ controls }) => controls.faults.push({ path: '/api/mirvo/geo', status: 500 }),
  });
  await introButton(app, 'JP').waitFor();
  const language = await app.page.locator('html').getAttribute('lang');
  if (language !== 'ja') throw new Error(`The page says that it is in "${language}"`);
  const title = await app.page.title();
  if (title !== 'ソルヴァン') throw new Error(`The page calls itself ${title}`);
});

journey('the market follows a guest who travels', async ({ startApp }) => {
  const app = await startApp({ market: 'KR' });
  await introButton(app, 'KR').waitFor();
  app.backend.controls.geoCountry = 'JP';
  await leaveAndReturn(app);
  await introButton(app, 'JP').waitFor();
});

journey('a member keeps their market wherever they are', async ({ startApp }) => {
  const account = findAccount({ market: 'JP', userState: 'active' });
  const app = await startApp({ account, market: 'KR' });
  await mainTabs(app).getByRole('tab', { name: 'ホーム' }).waitFor();
  const geoCalls = () => app.backend.controls.calls.filter(({ path }) => path.endsWith('/geo'));
  await leaveAndReturn(app);
  await until(
    'the return is noticed',
    () => app.backend.controls.calls.filter(({ path }) => path.endsWith('/gateway')).length > 1,
  );
  if (geoCalls().length > 0) throw new Error('A member was looked up');
  await mainTabs(app).getByRole('tab', { name: 'ホーム' }).waitFor();
});
