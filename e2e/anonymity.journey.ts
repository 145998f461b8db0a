/*
 * Checks that a friend request made on the anonymous board does not give its sender or receiver
 * away in the ordinary lists. A man and a woman are first made to appear in each other's lists,
 * and those lists are read as text before and after the request. Any change in people, their order
 * or the tab badges counts as a leak. Only when she chooses to open the profile does the request
 * turn into one she can accept.
 */
import type { Backend } from '../backend/server';
import { joinBoard } from '../backend/world/board';
import { writePost } from '../backend/world/boardDeeds';
import { currentDeck } from '../backend/world/decks';
import type { Person } from '../backend/world/people';
import { rate, viewProfile } from '../backend/world/relations';
import { settled } from './support/expect';
import { journey } from './support/journey';
import type { RunningApp } from './support/startApp';
import { textsOf } from './support/texts';
import { findAccount, mainTabs, personOf } from './support/user';

const man = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
const woman = findAccount({ market: 'KR', gender: 'F', userState: 'active' });
const text = textsOf('KR');

const title = '아무에게도 못 한 말';

/** The two stand first in each other's lists, and she has written a post. */
function bringTogether(backend: Backend) {
  const { world } = backend;
  const [him, her] = [personOf({ backend }, man), personOf({ backend }, woman)];
  // Works in one direction, hence the two calls below: each of them needs the other in the deck
  // and among those rated and viewed.
  const introduce = (one: Person, other: Person) => {
    if (!one.hasCommunityProfile) joinBoard(world, one);
    world.unlocks.add({ userId: one.id, targetUserId: other.id, at: world.now() });
    // Put at the front, so that the other one is the first in the deck.
    currentDeck(world, one).userIds.unshift(other.id);
    rate(world, one, other, { type: 'up', isQaCard: false });
    viewProfile(world, one, other, 'nearby');
  };
  introduce(him, her);
  introduce(her, him);
  writePost(world, her, {
    categoryId: 1,
    type: 'normal',
    title,
    content: '비밀이에요',
    images: [],
  });
}

/** Everybody on the screen in their order, and the tab bar with its badges. */
async function readRows({ page, backend }: RunningApp): Promise<string> {
  // Buttons are told apart by their label: one that equals a known nickname is a person, and any
  // other is dropped.
  const nicknames = backend.world.people.all().map(({ nickname }) => nickname);
  const people = await page
    .getByRole('button')
    .filter({ visible: true })
    .evaluateAll(
      (buttons, known) =>
        buttons
          .map((button) => button.getAttribute('aria-label') ?? '')
          .filter((label) => known.includes(label)),
      nicknames,
    );
  // The bar's text includes the badge numbers, so a count that rises is noticed even if no row
  // changes.
  const tabs = await page.getByRole('tablist').last().innerText();
  return [...people, tabs].join('\n');
}

/** Walks through the lists without loading the page anew. */
async function readLists(app: RunningApp, present: string): Promise<Record<string, string>> {
  const { page } = app;
  // A locator is looked up afresh at each use, so this one serves every list in turn. The visible
  // filter passes over matches in hidden screens.
  const person = page
    .getByRole('button', { name: present, exact: true })
    .filter({ visible: true })
    .first();
  const lists: Record<string, string> = {};
  for (const tab of [text('홈'), text('스테이션')]) {
    await mainTabs(app).getByRole('tab', { name: tab }).click();
    await person.waitFor();
    lists[tab] = await settled(() => readRows(app));
  }
  const sent = page.getByRole('tab', { name: text('보낸 관심') });
  await sent.click();
  await person.waitFor();
  lists.sent = await settled(() => readRows(app));
  // Goes back to the first of the two tabs, so that a second reading starts from the same place as
  // the first.
  await page.getByRole('tab', { name: text('받은 신청') }).click();
  return lists;
}

const expectSame = (before: Record<string, string>, after: Record<string, string>) => {
  for (const [list, rows] of Object.entries(before))
    if (after[list] !== rows) throw new Error(`${list} was\n${rows}\nand is\n${after[list]}`);
};

journey('a request on the board shows nobody until its receiver consents', async ({ startApp }) => {
  const his = await startApp({ account: man, path: '/main/home', prepare: bringTogether });
  // She runs beside him on the same backend, which is why both records below are taken from his
  // app.
  const hers = await startApp({ account: woman, path: '/main/home', beside: his });
  const [him, her] = [personOf(his, man), personOf(his, woman)];
  const readBoth = () => Promise.all([readLists(his, her.nickname), readLists(hers, him.nickname)]);
  const [hisLists, herLists] = await readBoth();

  await mainTabs(his)
    .getByRole('tab', { name: text('커뮤니티') })
    .click();
  await his.page.getByRole('button', { name: /모두 익명으로 나눠보세요/ }).click();
  await his.page.getByText(title).first().click();
  await his.page
    .getByRole('button', { name: text('친구 신청') })
    .first()
    .click();
  const dialog = his.page.getByRole('dialog');
  await dialog.getByText(her.boardName).waitFor();
  // Names match by part, so the comma picks the button whose name goes on after these words.
  await dialog.getByRole('button', { name: `${text('친구 신청')},` }).click();
  await his.page.getByText(text('친구 신청이 완료 되었어요')).waitFor();
  await his.page
    .getByRole('button', { name: text('뒤로 가기') })
    .last()
    .click();

  // Read without a reload first, which catches a change that the page makes by itself after
  // sending.
  expectSame(hisLists, await readLists(his, her.nickname));
  // Both pages now fetch their lists anew, which catches a change that comes from the server.
  await Promise.all([his.page.reload(), hers.page.reload()]);
  const [hisNext, herNext] = await readBoth();
  expectSame(hisLists, hisNext);
  expectSame(herLists, herNext);

  await hers.page.goto(`${hers.url}/community/activity`);
  await hers.page.getByRole('tab', { name: text('친구 신청') }).click();
  // On the activity page she sees his board name, not his nickname.
  const row = hers.page.getByText(him.boardName).filter({ visible: true }).first();
  await row.waitFor();
  await hers.page
    .getByRole('button', { name: text('프로필 열기') })
    .first()
    .click();
  // The first press only asks; this one in the dialog is her consent.
  await hers.page
    .getByRole('dialog')
    .getByRole('button', { name: text('프로필 열기') })
    .click();
  await hers.page.getByText(text('나에게 친구 신청을 보냈어요')).waitFor();
  await hers.page.getByRole('button', { name: text('수락하기') }).waitFor();

  await his.page.goto(`${his.url}/community/activity`);
  // He learns that she has looked, still under her board name.
  await his.page.getByText(`${her.boardName}님이 내 친구 신청을 확인했어요.`).waitFor();
});
