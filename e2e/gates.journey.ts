import { until } from './support/expect';
import { journey } from './support/journey';
import { loginSteps } from './support/login';
import { findAccount, leaveAndReturn, mainTabs, personOf } from './support/user';

const account = findAccount({ userState: 'active' });

journey('maintenance stops a guest too, and ends', async ({ startApp }) => {
  const app = await startApp();
  const steps = loginSteps(app);
  const { controls } = app.backend;
  await steps.openLogin();
  controls.maintenance = { inMaintenance: true, description: '02:00 ~ 04:00' };
  await steps.requestCode(account.phone);
  const notice = app.page.getByRole('heading', { name: '서비스 점검 안내' });
  await notice.waitFor();
  await app.page.getByText('일시 : 02:00 ~ 04:00').waitFor();

  controls.maintenance = { inMaintenance: false };
  // The view's own first question may have ended the maintenance already, and the page with it.
  await leaveAndReturn(app).catch(() => undefined);
  // Back where the guest was.
  await steps.number.waitFor();
  await steps.button('뒤로 가기').click();
  await steps.button('이미 계정이 있어요').waitFor();
});

journey('a link opened during maintenance is there at its end', async ({ startApp }) => {
  const app = await startApp({
    account,
    path: '/store',
    prepare: ({ controls }) => {
      controls.maintenance = { inMaintenance: true };
    },
  });
  const { page, backend } = app;
  await page.getByRole('heading', { name: '서비스 점검 안내' }).waitFor();
  backend.controls.maintenance = { inMaintenance: false };
  await leaveAndReturn(app).catch(() => undefined);
  await page.waitForURL('**/store');
});

journey('an app that is too old is held by its sheet', async ({ startApp }) => {
  const app = await startApp({
    account,
    prepare: ({ controls }) => {
      controls.minimumVersion = '99.0.0';
    },
  });
  const { page, backend } = app;
  const sheet = page.getByRole('dialog', { name: '새로운 버전이 나왔어요' });
  const update = sheet.getByRole('button', { name: '업데이트하기' });
  await update.waitFor();

  await page.keyboard.press('Escape');
  await page.mouse.click(200, 50);
  const userId = personOf(app, account).id;
  const notice = backend.world.messages.add({ userId, type: 'image_rejection', descriptions: [] });
  await leaveAndReturn(app);
  await until('the notice has come', () => !backend.world.messages.get(notice.id));
  // The browser's way to a newer version is to load the page anew.
  const reload = page.waitForEvent('load');
  await update.click();
  await reload;
  await update.waitFor();
});

journey('a member whose data fails to load can try again', async ({ startApp }) => {
  const app = await startApp({ account });
  const { page, backend } = app;
  await mainTabs(app).waitFor();
  await page.clock.install();
  backend.controls.faults = [{ path: '/api/mirvo/auth/v1/gateway', status: 500 }];
  await page.reload();
  const retry = page.getByRole('button', { name: '다시 시도' });
  // The app itself tries several times, more and more slowly.
  await until('the app gives up', async () => {
    await page.clock.runFor(10_000);
    return retry.isVisible();
  });
  backend.controls.faults = [];
  await retry.click();
  await mainTabs(app).waitFor();
});
