/*
 * Drives the app by keyboard and by accessible roles, to show that controls can be reached, named
 * and used without a pointer. Most steps go through reachAndPress, which tabs to a control and
 * then presses a key on it, so a control outside the tab order fails the journey. ringOf reads the
 * focus outline from the computed style. Each journey starts its own app, and its steps build on
 * the page that the step before has left.
 */
import type { Locator } from 'playwright-core';

import { until } from './support/expect';
import { journey } from './support/journey';
import { textsOf } from './support/texts';
import { findAccount, mainTabs } from './support/user';

journey('keys and screen readers find every control, and no ornaments', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
  const text = textsOf('KR');
  const { page, url } = await startApp({ account });
  const like = page.getByRole('button', { name: text('친구 신청') });
  await like.first().waitFor();

  const isAtLike = () => like.first().evaluate((button) => button === document.activeElement);
  // The focus is checked before each Tab, so a card that already has it needs none. After 21
  // presses without success the journey gives up.
  for (let stops = 0; !(await isAtLike()); stops += 1) {
    if (stops > 20) throw new Error('Tab never reaches the first card');
    await page.keyboard.press('Tab');
    // Runs in the browser and returns undefined for a stop with an aria-label. Otherwise it
    // returns the first 200 characters of the element's HTML, enough to find it from the error.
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
    // `all` does not wait for elements to appear. Without the wait for the dialog's heading above,
    // an empty list could pass before the card is drawn.
    const [found] = await page.getByRole(role).all();
    if (found) throw new Error(await found.evaluate((one) => one.outerHTML.slice(0, 200)));
  }

  await page.goto(`${url}/favor-setting`);
  const tag = page.getByRole('button', { name: '동네 친구', exact: true });
  // Matching the state together with the name proves both ends: the tag starts unpressed, and the
  // click turns it.
  await tag.and(page.locator('[aria-pressed=false]')).click();
  await tag.and(page.locator('[aria-pressed=true]')).waitFor();

  await page.goto(`${url}/main/my-page`);
  // A finger also hits the rim around a button that is drawn lower than fingers need.
  const aboveIt = { x: 40, y: -3 };
  // The position counts from the button's top left corner, so a y of -3 lands three pixels above
  // its edge.
  await page.getByRole('button', { name: text('프로필 수정') }).click({ position: aboveIt });
  await page.waitForURL('**/my-page/profile/edit');
});

const korean = textsOf('KR');
const member = findAccount({ market: 'KR', gender: 'M', userState: 'active' });

/** Goes to the control with the Tab key, and presses `key` there. */
async function reachAndPress(control: Locator, key: string) {
  const { keyboard } = control.page();
  await until(`Tab reaches ${control.toString()}`, async () => {
    // Looks before it tabs, so a control that has the focus already is not skipped.
    if (await control.evaluate((one) => one === document.activeElement)) return true;
    await keyboard.press('Tab');
    return false;
  });
  await keyboard.press(key);
}

const ringOf = (control: Locator) =>
  control.evaluate((one) => {
    // The ring is the CSS outline. An offset such as -2px parses to -2 and means that it is drawn
    // inside the control's edge.
    const { outlineStyle, outlineOffset } = getComputedStyle(one);
    return { isDrawn: outlineStyle !== 'none', isInside: parseFloat(outlineOffset) < 0 };
  });

journey('keys alone accept the terms and answer the first question', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', userState: 'sign_up_progressing' });
  const { page } = await startApp({ account });
  const all = page.getByRole('checkbox', { name: korean('전체 동의') });
  // Each press starts from the state the last one left: ticked, cleared, ticked again. Both keys
  // have to toggle the box, and the round ends ticked for the steps that follow.
  for (const [key, checked] of [
    ['Space', true],
    ['Enter', false],
    ['Space', true],
  ] as const) {
    await reachAndPress(all, key);
    await all.and(page.getByRole('checkbox', { checked })).waitFor();
  }

  await reachAndPress(page.getByRole('link', { name: korean('마케팅 수신 동의') }), 'Enter');
  await page.waitForURL('**/web-view*');
  await reachAndPress(page.getByRole('button', { name: korean('뒤로 가기') }), 'Enter');
  // The box is not ticked again after the detour to the linked page.
  await reachAndPress(page.getByRole('button', { name: korean('동의하기') }), 'Enter');
  await reachAndPress(page.getByRole('radio', { name: korean('여성') }), 'Space');
  await page.getByRole('dialog').getByText(korean('여성을 선택했어요')).waitFor();
});

journey('keys alone change tabs, open a chat and turn a switch', async ({ startApp }) => {
  const app = await startApp({ account: member, path: '/main/my-page' });
  const { page, url } = app;
  const tab = (name: string) => mainTabs(app).getByRole('tab', { name });
  await reachAndPress(tab(korean('스테이션')), 'Enter');
  await page.waitForURL('**/main/station**');
  // `press` focuses the tab itself, so this step tests the key and not the way there.
  await tab(korean('대화')).press('Space');
  await page.waitForURL('**/main/chat-list');

  const avatars = page.getByRole('button', { name: korean('프로필 보기'), disabled: false });
  const row = page.getByRole('link').filter({ has: avatars }).first();
  // The button that a swipe uncovers is no stop on the way.
  await row.waitFor();
  await page.getByRole('button', { name: korean('내 친구') }).press('Tab');
  // One Tab has to land on the row. A stop in between would keep the focus, and this wait would
  // run out.
  await row.and(page.locator(':focus')).waitFor();
  await reachAndPress(row.getByRole('button'), 'Enter');
  await page.waitForURL('**/profile-card*');
  await page.goBack();
  await page.waitForURL('**/main/chat-list');

  // What a swipe has left behind holds back clicks only.
  await row.hover();
  await page.mouse.down();
  // The steps in between make the movement a drag to the left rather than a single jump.
  await page.mouse.move(20, (await row.boundingBox())?.y ?? 0, { steps: 10 });
  await page.mouse.up();
  // Shift+Tab goes back from the button inside the row to the row itself, which then has the focus
  // for the check of its ring.
  await reachAndPress(row.getByRole('button'), 'Shift+Tab');
  if (!(await ringOf(row)).isInside) throw new Error("The list cuts off the row's ring");
  await page.keyboard.press('Enter');
  await page.waitForURL('**/chat-room*');

  await page.goto(`${url}/setting`);
  const choice = page.getByRole('switch', { name: '오늘의 추천', exact: true });
  await reachAndPress(choice, 'Space');
  await until('the switch is off', async () => !(await choice.isChecked()));
  if (!(await ringOf(choice)).isDrawn) throw new Error('The switch has no ring');
});

journey('Enter follows a link within a text', async ({ startApp }) => {
  const { page } = await startApp({ account: member, path: '/store' });
  await reachAndPress(page.getByRole('link', { name: korean('문의하기') }), 'Enter');
  await page.getByRole('dialog').getByText(korean('고객센터')).waitFor();
});

journey("the board's greeting holds the focus on its own tab only", async ({ startApp }) => {
  const app = await startApp({ account: member, path: '/main/community' });
  const tab = (name: string) => mainTabs(app).getByRole('tab', { name });
  const greeting = app.page.getByRole('button', { name: '순한맛 고민부터' });
  await greeting.waitFor();
  await tab(korean('대화')).click();
  // Getting this far shows that the greeting, left behind on another tab, does not trap the focus.
  await reachAndPress(app.page.getByRole('button', { name: korean('내 친구') }), 'Tab');

  await tab(korean('커뮤니티')).click();
  await reachAndPress(greeting, 'Tab');
  // Enter goes to whatever has the focus. That it dismisses the greeting shows that the Tab before
  // did not leave it.
  await app.page.keyboard.press('Enter');
  await greeting.waitFor({ state: 'detached' });
});
