import { acceptLike, sendLike } from '../backend/world/relations';
import { followBanner } from './support/banner';
import { until } from './support/expect';
import { journey } from './support/journey';
import type { RunningApp } from './support/startApp';
import { findAccount, leaveAndReturn, mainTabs, personOf } from './support/user';

const account = findAccount({ market: 'KR', gender: 'F', userState: 'active' });

/** The server tells of a reward while the app is in use, and the user goes to see it. */
async function followNotice(app: RunningApp) {
  const { page, backend } = app;
  const userId = personOf(app, account).id;
  backend.world.messages.add({ userId, type: 'completed_mission', descriptions: [] });
  await leaveAndReturn(app);
  const button = page.getByRole('button', { name: '받은 비스킷 확인하러 가기' });
  await button.click();
  await page.waitForURL('**/store/history');
  await button.waitFor({ state: 'detached' });
}

journey(
  "a banner leads from one chat to another without the first one's menu",
  async ({ startApp }) => {
    const app = await startApp({ account, path: '/main/chat-list' });
    const { page, backend } = app;
    await mainTabs(app).waitFor();
    const { id } = personOf(app, account);
    const talks = backend.world.connections
      .all()
      .filter(({ userIds, openedBy, endedBy }) => userIds.includes(id) && openedBy && !endedBy);
    const [first, second] = talks;
    const friend = backend.world.people.get(second?.userIds.find((userId) => userId !== id) ?? 0);
    if (!first || !second || !friend) throw new Error('The account has no two open chats');

    await page.goto(`${app.url}/chat-room?chatRoomURI=${first.channelUrl}`);
    const menu = page.getByRole('button', { name: '더보기' });
    const leave = page.getByRole('button', { name: '대화 나가기' });
    await menu.click();
    await leave.waitFor();
    await followBanner(app, `chat-room?chatRoomURI=${second.channelUrl}`);
    await leave.waitFor({ state: 'detached' });

    await menu.last().click();
    await leave.click();
    const question = page.getByRole('dialog', { name: '대화를 종료하시겠어요?' });
    await question.getByText(friend.nickname).waitFor();
    await question.getByRole('button', { name: '나가기', exact: true }).click();
    await until('the second chat has ended', () => second.endedBy === id);
    if (first.endedBy !== undefined) throw new Error('The first chat has ended too');
  },
);

journey(
  "a banner leads from one person's card to another without the first one's menu",
  async ({ startApp }) => {
    const app = await startApp({ account, path: '/setting' });
    const { page, backend } = app;
    const [first, second] = backend.world.people.filter(
      ({ market, gender, userState }) =>
        market === 'KR' && gender === 'M' && userState === 'active',
    );
    if (!first || !second) throw new Error('Too few people');

    await page.goto(`${app.url}/profile-card?deepLinkId=${first.profileId}`);
    await page.getByRole('button', { name: '더보기' }).click();
    const block = page.getByRole('button', { name: '차단하기' });
    await block.waitFor();
    await followBanner(app, `profile-card?deepLinkId=${second.profileId}`);
    await page.getByRole('heading', { name: second.nickname }).first().waitFor();
    await block.waitFor({ state: 'detached' });
  },
);

journey('a free chat leaves the next one to be paid for, and not unasked', async ({ startApp }) => {
  const paths: string[] = [];
  const app = await startApp({
    account,
    path: '/setting',
    prepare: (backend) => {
      const { world } = backend;
      const me = personOf({ backend }, account);
      const strangers = world.people.filter(
        ({ id, market, gender, userState }) =>
          market === 'KR' &&
          gender === 'M' &&
          userState === 'active' &&
          !world.connections.find(({ userIds }) => userIds.includes(id)) &&
          !world.likes.find(({ userId, targetUserId }) => [userId, targetUserId].includes(id)),
      );
      for (const friend of strangers.slice(0, 2)) {
        sendLike(world, friend, me, { category: 'like', path: 'rating', tags: [] });
        paths.push(`chat-room?chatRoomURI=${acceptLike(world, me, friend).channelUrl}`);
      }
    },
  });
  const { page } = app;
  const [free = '', paid = ''] = paths;
  const opener = page.getByRole('button', { name: '대화 열기' });
  await page.goto(`${app.url}/${free}`);
  await opener.click();
  await opener.waitFor({ state: 'detached' });

  app.backend.controls.faults = [{ path: '/api/mirvo/store/v1/consumable-item', status: 500 }];
  await followBanner(app, paid);
  await opener.click();
  await page.getByRole('button', { name: '대화 시작' }).waitFor();
});

journey('a test under another screen leaves the back button to that', async ({ startApp }) => {
  const app = await startApp({ account, path: '/qna-test/personality?categoryType=love' });
  const { page } = app;
  await page.getByRole('button', { name: '시작하기', exact: true }).click();
  const answer = page.getByRole('radio', { name: '맛집부터 산책길까지 내가 정해요' });
  await answer.click();
  await answer.waitFor({ state: 'hidden' });
  await followNotice(app);
  await page.goBack();
  await page.waitForURL('**/qna-test/personality?*');
  // The second question, where the user was.
  await page.getByRole('radio', { name: '어깨든 손이든 꼭 붙어 있어요' }).waitFor();
});

journey(
  'a field that was saved under another screen can be changed again',
  async ({ startApp }) => {
    const app = await startApp({ account, path: '/profile/edit/select-type/drinking' });
    const { page, backend } = app;
    const stored = () => personOf(app, account).property.drinking;
    const choose = (name: string) => page.getByRole('radio', { name }).click();
    backend.controls.faults = [
      { method: 'PUT', path: '/api/mirvo/user/v1/profile', delayMs: 3000 },
    ];
    await choose('자주');
    await followNotice(app);
    await until('the first choice is saved', () => stored() === 'often');
    backend.controls.faults = [];
    await page.getByText('음주 수정이 완료되었어요').waitFor();
    await page.goBack();
    await choose('가끔');
    await until('the second choice is saved', () => stored() === 'sometimes');
  },
);

journey(
  'a profile from the board that comes late opens over nothing else',
  async ({ startApp }) => {
    const app = await startApp({ account, path: '/community/activity/friend' });
    const { page } = app;
    let answer = () => undefined as void;
    const held = new Promise<void>((resolve) => (answer = resolve));
    const call = /community\/v1\/like\/\d+$/;
    await page.route(call, (route) => held.then(() => route.continue()));
    await page.getByRole('button', { name: '프로필 열기' }).first().click();
    await page.getByRole('dialog').getByRole('button', { name: '프로필 열기' }).click();
    await followNotice(app);
    const answered = page.waitForResponse(call);
    answer();
    await answered;
    await page.waitForTimeout(1000);
    if (!page.url().endsWith('/store/history'))
      throw new Error(`The user was led to ${page.url()}`);
    await page.goBack();
    await page.waitForURL('**/profile-card?*');
  },
);
