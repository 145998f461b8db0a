import { journey } from './support/journey';
import { textsOf } from './support/texts';
import { findAccount } from './support/user';

journey('keys and screen readers find every control, and no ornaments', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
  const text = textsOf('KR');
  const { page, url } = await startApp({ account });
  const like = page.getByRole('button', { name: text('친구 신청') });
  await like.first().waitFor();

  const isAtLike = () => like.first().evaluate((button) => button === document.activeElement);
  for (let stops = 0; !(await isAtLike()); stops += 1) {
    if (stops > 20) throw new Error('Tab never reaches the first card');
    await page.keyboard.press('Tab');
    const nameless = await page.evaluate(() => {
      const { activeElement: stop } = document;
      return stop?.getAttribute('aria-label') ? undefined : stop?.outerHTML.slice(0, 200);
    });
    if (nameless) throw new Error(`Tab stops at ${nameless}`);
  }

  await page.keyboard.press('Enter');
  await page.getByRole('dialog').getByRole('heading').waitFor();
  // An `img` without a name is read out by its address.
  for (const role of ['img', 'slider'] as const) {
    const [found] = await page.getByRole(role).all();
    if (found) throw new Error(await found.evaluate((one) => one.outerHTML.slice(0, 200)));
  }

  await page.goto(`${url}/favor-setting`);
  const tag = page.getByRole('button', { name: '동네 친구', exact: true });
  await tag.and(page.locator('[aria-pressed=false]')).click();
  await tag.and(page.locator('[aria-pressed=true]')).waitFor();

  await page.goto(`${url}/main/my-page`);
  // A finger also hits the rim around a button that is drawn lower than fingers need.
  const aboveIt = { x: 40, y: -3 };
  await page.getByRole('button', { name: text('프로필 수정') }).click({ position: aboveIt });
  await page.waitForURL('**/my-page/profile/edit');
});
