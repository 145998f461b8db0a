import { until } from './support/expect';
import { journey } from './support/journey';
import type { RunningApp } from './support/startApp';
import { textsOf } from './support/texts';
import { findAccount, leaveAndReturn, mainTabs, personOf } from './support/user';

const buttonIn = ({ page }: RunningApp, name: string) =>
  page.getByRole('button', { name, exact: true });

journey('a member in Japan proves who they are, at the second attempt', async ({ startApp }) => {
  const account = findAccount({ market: 'JP', userState: 'active', isNewcomer: true });
  const app = await startApp({ account });
  const { page, context } = app;
  const text = textsOf('JP');
  const person = personOf(app, account);
  const button = (name: Parameters<typeof text>[0]) => buttonIn(app, text(name)).last();

  /** Goes from the on-boarding to the service's page and back, and has the server hear the result. */
  const handIn = async (papers: string) => {
    await button('본인 인증').click();
    const opening = context.waitForEvent('page');
    await button('시작하기').click();
    const service = await opening;
    await service.getByRole('button', { name: papers, exact: true }).click();
    await service.getByText('提出が完了しました').waitFor();
    await service.close();
    await leaveAndReturn(app);
    await page.getByText(text('24시간 내 인증 결과를 알려드릴게요')).first().waitFor();
    await page.getByText(text('확인 중'), { exact: true }).waitFor();
    person.verificationEndsAt = 0;
    await leaveAndReturn(app);
  };

  await mainTabs(app)
    .getByRole('tab', { name: text('마이페이지') })
    .click();
  await button('본인 인증').click();
  await handIn('プロフィール写真と別の顔で撮影する');
  await page.getByText(text('인증에 실패했어요')).waitFor();
  await button('프로필 사진 수정').waitFor();

  await button('다시 본인 확인하기').click();
  await handIn('書類を提出する');
  const success = page.getByRole('dialog', { name: text('본인 인증이 완료되었어요') });
  await success.getByRole('button', { name: text('확인'), exact: true }).click();
  await until('nothing is left to prove', async () => !(await button('본인 인증').isVisible()));
});

journey('a suspended member in Korea shows their face and is back', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', reviewState: 'liveness_image_server_request' });
  const app = await startApp({ account });
  const { page, context, url } = app;
  const press = (name: string) =>
    page.frameLocator('iframe').last().getByRole('button', { name, exact: true }).click();

  await press('인증 시작하기');
  await page.frameLocator('iframe').last().getByText('카메라를 사용할 수 없어요').waitFor();
  await press('문의하기');
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');

  await context.grantPermissions(['camera'], { origin: url });
  await press('다시 시도하기');
  await press('인증 시작하기');
  await press('촬영하기');
  await page.waitForURL('**/mirvo/liveness/succeed');
  await page.keyboard.press('Escape');
  await press('확인');
  await mainTabs(app).waitFor();
});
