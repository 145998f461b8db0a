import { journey } from './support/journey';
import { logIn } from './support/login';
import { textsOf } from './support/texts';
import { findAccount, mainTabs } from './support/user';

const account = findAccount({ gender: 'F', userState: 'active' });

journey('an opened address lies on top of home', async ({ startApp }) => {
  const app = await startApp({ account, path: '/store/history?from=mail' });
  await app.page.waitForURL('**/store/history?from=mail');
  await app.page.goBack();
  await app.page.waitForURL('**/main/home');

  await app.page.goto(`${app.url}/main/station/sent`);
  await app.page.getByRole('tab', { name: '보낸 관심', selected: true }).waitFor();
  await mainTabs(app).getByRole('tab', { name: '스테이션', selected: true }).waitFor();
});

journey('addresses without a screen lead back at once', async ({ startApp }) => {
  const app = await startApp({ account });
  for (const path of ['/no/such/screen', '/action/app-settings', '/action/unknown']) {
    await app.page.goto(app.url + path);
    // Whatever stayed on top of home would cover the tabs by the second press.
    for (const name of ['스테이션', '대화', '홈']) {
      const tab = mainTabs(app).getByRole('tab', { name });
      await tab.click();
      await mainTabs(app).getByRole('tab', { name, selected: true }).waitFor();
    }
  }
});

journey(
  "the browser's back button closes a sheet before it leaves the screen",
  async ({ startApp }) => {
    const { page } = await startApp({ account, path: '/favor-setting' });
    await page.getByRole('button', { name: /^상대 성별/ }).click();
    const options = page.getByRole('radio', { name: '모두' });
    await options.waitFor();
    await page.goBack();
    await options.waitFor({ state: 'detached' });
    await page.waitForURL('**/favor-setting');
    await page.goBack();
    await page.waitForURL('**/main/home');
  },
);

journey("home is there after the browser's forward button", async ({ startApp }) => {
  const { page } = await startApp({ account });
  const settings = page.getByRole('button', { name: '추천 조건 설정' });
  await settings.click();
  const back = page.getByRole('button', { name: '뒤로 가기' });
  await back.waitFor();
  await page.goBack();
  await settings.waitFor();
  await page.goForward();
  await back.click();
  await settings.waitFor();
});

journey('an address that a guest opened shows again after the sign-in', async ({ startApp }) => {
  const app = await startApp({ path: '/setting' });
  await app.page.waitForURL('**/setting');
  await app.page.goBack();
  await app.page.waitForURL('**/intro');
  await logIn(app, account);
  await app.page.waitForURL('**/setting');
  await app.page.goBack();
  await mainTabs(app).waitFor();
});

journey("Korea's community can't be reached from Japan", async ({ startApp }) => {
  const member = findAccount({ market: 'JP', userState: 'active' });
  const app = await startApp({ account: member, path: '/community/best' });
  await app.page
    .getByRole('button', { name: textsOf('JP')('현재 지역에서는 이용할 수 없는 서비스입니다') })
    .waitFor();
  await mainTabs(app).waitFor();
  const homes = await app.page.getByRole('tab', { name: 'ホーム', includeHidden: true }).count();
  if (homes !== 1) throw new Error(`Home is open ${homes} times`);
});
