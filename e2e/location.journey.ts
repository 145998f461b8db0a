import { until } from './support/expect';
import { journey } from './support/journey';
import { textsOf } from './support/texts';
import { findAccount, personOf } from './support/user';

const path = '/profile/edit/geolocation';

journey('a Korean user goes by the position of the device', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', userState: 'active' });
  const app = await startApp({ account, path });
  const { page, context } = app;
  const bar = page.getByRole('button', { name: '현재 위치로 바꾸기' });
  await bar.click();
  // Nobody has allowed it yet: the browser of a journey refuses by itself.
  await page.getByRole('dialog', { name: '위치 접근 권한이 필요해요' }).waitFor();
  await page.getByRole('button', { name: '취소', exact: true }).click();

  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 35.1587, longitude: 129.1604 });
  await bar.click();
  await page.getByText('위치가 업데이트되었어요').first().waitFor();
  await page.getByText('부산광역시 해운대구').waitFor();
  await until('the server has it', () => personOf(app, account).location?.latitude === 35.1587);
});

journey('a Japanese user chooses an area and hides the city', async ({ startApp }) => {
  const account = findAccount({ market: 'JP', userState: 'active' });
  const text = textsOf('JP');
  const app = await startApp({ account, path });
  const { page, url } = app;
  const choose = async (list: string, name: string) => {
    await page.getByRole('button', { name: list }).click();
    await page.getByRole('radio', { name, exact: true }).click();
  };
  await choose(text('도도부현'), '大阪');
  await choose(text('시/구'), '堺市');
  await page.getByRole('checkbox', { name: text('시·구 비공개') }).click();
  await page.getByRole('button', { name: text('완료'), exact: true }).click();
  await page
    .getByText(text('{{value}}수정이 완료되었어요', text('활동 지역')))
    .first()
    .waitFor();
  await until('the screen has closed', () => !page.url().endsWith(path));

  await page.goto(url + path);
  await page.getByRole('button', { name: /堺市/ }).waitFor();
  const { geolocation, isLocationVisible } = personOf(app, account).property;
  if (geolocation?.join() !== '大阪,堺市' || isLocationVisible !== false)
    throw new Error(`The server has ${geolocation?.join()}`);
});
