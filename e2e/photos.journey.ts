import { settled, until } from './support/expect';
import { journey } from './support/journey';
import { logIn } from './support/login';
import type { RunningApp } from './support/startApp';
import { textsOf } from './support/texts';
import { findAccount, mainTabs, personOf } from './support/user';

const path = '/profile/profileImage/edit';

/** The screen with the chosen photos in sight, and the device's below them. */
async function lowerLibrary({ page }: RunningApp, text: ReturnType<typeof textsOf>) {
  await page.getByRole('button', { name: text('갤러리 내리기') }).click();
  await page.getByRole('button', { name: text('드래그해 위치를 변경할 수 있어요') }).click();
}

for (const market of ['KR', 'JP'] as const) {
  const account = findAccount({ market, userState: 'active' });
  const text = textsOf(market);

  journey(`a new photo becomes the main photo and stays, in ${market}`, async ({ startApp }) => {
    const app = await startApp({ account, backend: { reviewSeconds: 0 } });
    const { page, url } = app;
    page.on('dialog', (question) => void question.accept());
    const before = personOf(app, account).images;
    await page.goto(url + path);
    await lowerLibrary(app, text);

    const photo = page.getByRole('checkbox', {
      name: text('{{value}}번째 사진', '1'),
      exact: true,
    });
    await photo.click();
    const newPhoto = page.getByRole('button', {
      name: text('새로운 사진은 운영팀의 승인 후 적용됩니다'),
    });
    const placeOf = async () => (await newPhoto.boundingBox()) ?? { x: 0, y: 0 };
    await until('it is the first', async () => {
      const { x, y } = await placeOf();
      if (x < 40 && y < 100) return true;
      // Below the mark, then over the first place. A busy page may miss that the photo is held.
      await page.mouse.move(x + 50, y + 60);
      await page.mouse.down();
      await page.waitForTimeout(500);
      await page.mouse.move(60, 110, { steps: 20 });
      await page.mouse.up();
      await page.waitForTimeout(500);
      return false;
    });
    await until('the library counts it so', async () => (await photo.innerText()).trim() === '1');

    await page.getByRole('button', { name: text('완료'), exact: true }).click();
    await page.getByText(text('사진이 수정되어 승인 대기 중입니다.')).first().waitFor();
    await until('the screen has closed', () => !page.url().endsWith(path));
    const [first = '', ...others] = personOf(app, account).images;
    if (!first.startsWith('/photo/upload/') || others.join() !== before.join())
      throw new Error(`The server has other photos: ${[first, ...others].join()}`);

    await page.goto(url + path);
    await page.locator(`img[src$="${first}"]`).first().waitFor({ state: 'attached' });
  });
}

const account = findAccount({ market: 'KR', userState: 'active' });
const text = textsOf('KR');

/** One pixel. */
const dot = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

journey('photos of the computer can be sent, also after a refusal', async ({ startApp }) => {
  const app = await startApp({ account, backend: { reviewSeconds: 0 } });
  const { page, url, backend } = app;
  page.once('dialog', (question) => void question.dismiss());
  await page.goto(url + path);
  await page.getByText(text('사진 등록을 위해 접근을 허용해주세요')).waitFor();
  page.once('dialog', (question) => void question.accept());
  await page.getByRole('button', { name: text('접근 허용') }).click();

  const asked = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: text('사진 추가') }).click();
  await (
    await asked
  ).setFiles([
    { name: 'dot.png', mimeType: 'image/png', buffer: dot },
    { name: 'broken.png', mimeType: 'image/png', buffer: Buffer.from('no picture') },
  ]);
  await page.getByText(text('다른 이미지를 사용해주세요')).first().waitFor();
  const newest = page.getByRole('checkbox', { name: text('{{value}}번째 사진', '1'), exact: true });
  await newest.locator('img[src^="blob:"]').waitFor({ state: 'attached' });
  await newest.click();

  const done = page.getByRole('button', { name: text('완료'), exact: true });
  const count = personOf(app, account).images.length;
  backend.controls.faults = [
    { method: 'POST', path: '/api/mirvo/user/v1/review', status: 500, times: 1 },
  ];
  await done.click();
  await page.getByText(text('사진 업로드 중 오류가 발생했어요')).first().waitFor();
  await done.click();
  await until('the server has it', () => personOf(app, account).images.length === count + 1);
});

journey('photos of the computer are gone with the user who chose them', async ({ startApp }) => {
  const app = await startApp({ account });
  const { page, url } = app;
  const press = (name: string) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();
  const openMyPage = () => mainTabs(app).getByRole('tab').last().click();
  const own = page.locator('img[src^="blob:"]');
  page.on('dialog', (question) => void question.accept());
  await page.goto(url + path);
  const asked = page.waitForEvent('filechooser');
  await press(text('사진 추가'));
  await (await asked).setFiles([{ name: 'dot.png', mimeType: 'image/png', buffer: dot }]);
  await own.first().waitFor({ state: 'attached' });
  await press(text('취소'));

  await openMyPage();
  await press(text('설정'));
  await press(text('로그아웃'));
  await page
    .getByRole('dialog')
    .getByRole('button', { name: text('로그아웃') })
    .click();
  await page.waitForURL('**/intro');
  await logIn(app, findAccount({ market: 'KR', userState: 'active', gender: 'F' }));
  await openMyPage();
  await press(text('프로필 수정'));
  await press(text('프로필 사진 수정'));
  await page.getByRole('checkbox').first().waitFor();
  if ((await own.count()) > 0) throw new Error("The next user sees the last one's photos");
});

journey('the photo guideline leaves the library where it stood (JP)', async ({ startApp }) => {
  const newcomer = findAccount({ market: 'JP', userState: 'sign_up_progressing' });
  const japanese = textsOf('JP');
  const { page, url } = await startApp({ account: newcomer });
  page.on('dialog', (question) => void question.accept());
  await page.waitForURL('**/sign-up/agreement');
  await page.goto(`${url}/profile/profileImage/upload`);
  await page.getByRole('checkbox').first().waitFor();
  await page.getByRole('button', { name: japanese('갤러리 내리기') }).click();
  const raise = page.getByRole('button', { name: japanese('갤러리 올리기') });
  await raise.waitFor();
  const topOf = async () => Math.round((await raise.boundingBox())?.y ?? 0);
  const before = await settled(topOf);
  await page.getByRole('link', { name: japanese('프로필 가이드라인') }).click();
  await page.waitForURL('**/modal-web-view**');
  await page.goBack();
  await until('the library stands where it stood', async () => (await topOf()) === before);
});
