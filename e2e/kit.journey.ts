import type { Page } from 'playwright-core';

import { until } from './support/expect';
import { journey } from './support/journey';
import { findAccount, leaveAndReturn, mainTabs, personOf } from './support/user';

/** Takes the page's time in hand, so that it passes in steps however busy this computer is. */
async function holdTime(page: Page) {
  await page.clock.install({ time: 0 });
  await page.clock.pauseAt(1000);
}

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

const expectAnswer = (page: Page, answer: string) =>
  page.getByTestId('answer').filter({ hasText: answer }).waitFor();

for (const market of ['KR', 'JP']) {
  journey(`every page of the gallery opens in ${market}`, async ({ openGallery }) => {
    const { page, url, faults } = await openGallery('');
    const links = page.getByRole('link');
    const contents = page
      .locator('#root :is([dir=auto], svg)')
      .filter({ hasNotText: /^(Gallery|KR|JP|ko|ja)$/ });
    await links.first().waitFor();
    for (const name of await links.allInnerTexts()) {
      await page.goto(`${url}/${name}?market=${market}&lang=${market === 'JP' ? 'ja' : 'ko'}`);
      await until(
        `${name} shows more than the frame`,
        async () => faults.length > 0 || (await contents.count()) > 0,
      );
      if (faults.length > 0) throw new Error(`The page "${name}" has failed`);
    }
  });
}

journey('toasts opened at once follow one another', async ({ openGallery }) => {
  const { page } = await openGallery('overlays');
  const opener = page.getByRole('button', { name: 'three at once' });
  await opener.waitFor();
  await holdTime(page);
  await opener.click();

  const toasts = page.getByRole('button', { name: /^[123]$/ });
  const stepMs = 100;
  const changes: string[] = [];
  let last: string | undefined;
  for (let time = 0; time <= 5200; time += stepMs) {
    const shown = await toasts.allInnerTexts();
    if (shown.length > 1) throw new Error(`${shown.join(' and ')} show together`);
    if (shown[0] !== last) changes.push(`${shown[0] ?? 'none'} from ${time}`);
    [last] = shown;
    await page.clock.runFor(stepMs);
  }
  // Cut short at each tick of 1300 ms while others wait, and gone 300 ms later.
  const rhythm = '1 from 0, 2 from 1600, 3 from 2900, none from 5000';
  if (changes.join(', ') !== rhythm) throw new Error(changes.join(', '));
});

journey('a like sheet tells how it was left', async ({ openGallery }) => {
  const { page } = await openGallery('sheets');
  const sheet = page.getByRole('dialog');
  await press(page, 'like, free');
  await sheet.getByRole('button', { name: '친구 신청' }).click();
  await expectAnswer(page, '"send-like"');
  await sheet.waitFor({ state: 'hidden' });

  await press(page, 'like, free');
  // A tap beside a sheet that still comes up is the rest of a double tap, and closes nothing.
  const close = sheet.getByRole('button', { name: '닫기' });
  await until('a tap beside the sheet closes it', async () => {
    await close.click({ position: { x: 200, y: 20 }, timeout: 1000 }).catch(() => undefined);
    return !(await sheet.isVisible());
  });
  await expectAnswer(page, '"close"');
});

/** Whether this frame has a sheet over a darkened screen. */
const showsSheet = (page: Page) =>
  page.evaluate(() => {
    const opacityOf = (element: Element | null): number =>
      element ? Number(getComputedStyle(element).opacity) * opacityOf(element.parentElement) : 1;
    const title = document.querySelector('[role="dialog"] :is(h1, [role="heading"])');
    const backdrop = document.querySelector('[role="dialog"] [aria-label="닫기"]');
    const isTitleSeen = title !== null && title.getBoundingClientRect().bottom < innerHeight;
    return isTitleSeen && opacityOf(backdrop) > 0.3;
  });

journey('a sheet replaces another without a flicker', async ({ openGallery }) => {
  const { page } = await openGallery('sheets');
  const opener = page.getByRole('button', { name: 'replaced in place after 1 s' });
  await opener.waitFor();
  await holdTime(page);
  await opener.click();
  const frameMs = 16;
  await until('the first sheet is up', async () => {
    await page.clock.runFor(frameMs);
    return showsSheet(page);
  });
  const next = page.getByText('Body2Component');
  for (let frames = 0; frames < 20; frames += (await next.isVisible()) ? 1 : 0) {
    await page.clock.runFor(frameMs);
    if (!(await showsSheet(page))) throw new Error('A frame without a sheet');
  }
});

journey('Escape closes what is on top and gives the focus back', async ({ openGallery }) => {
  const { page } = await openGallery('sheets');
  const opener = page.getByRole('button', { name: 'two buttons' });
  const sheet = page.getByRole('dialog');
  await opener.focus();
  await page.keyboard.press('Enter');
  await sheet.getByRole('heading').waitFor();
  await page.keyboard.press('Escape');
  await sheet.waitFor({ state: 'hidden' });
  await until('the opener has the focus', () =>
    opener.evaluate((element) => element === document.activeElement),
  );
});

journey('Escape takes a popup first and the sheet under it next', async ({ startApp }) => {
  const account = findAccount({ userState: 'active' });
  const app = await startApp({ account });
  const { page, backend } = app;
  const userId = personOf(app, account).id;
  const notify = async (type: 'image_rejection' | 'alert') => {
    backend.world.messages.add({ userId, type, descriptions: [] });
    await leaveAndReturn(app);
  };
  await mainTabs(app).waitFor();
  await notify('image_rejection');
  const sheet = page.getByRole('dialog', { name: '프로필 사진이 승인되지 않았어요' });
  await sheet.waitFor();
  await notify('alert');
  const popup = page.getByRole('dialog', { name: '다음 사유로 경고합니다' });
  await popup.waitFor();

  await page.keyboard.press('Escape');
  await popup.waitFor({ state: 'hidden' });
  await sheet.getByRole('heading').waitFor();
  await page.keyboard.press('Escape');
  await sheet.waitFor({ state: 'hidden' });
  await page.waitForURL('**/main/home');
});

journey('a long list mounts only the rows near the screen', async ({ openGallery }) => {
  const { page } = await openGallery('lists');
  const rows = page.getByText(/^친구 \d+$/);
  const expectFew = async () => {
    const count = await rows.count();
    if (count === 0 || count > 100) throw new Error(`${count} rows are mounted`);
  };
  await rows.first().waitFor();
  await expectFew();
  await press(page, '→ 700');
  await page.getByText('친구 700', { exact: true }).waitFor();
  await expectFew();
});
