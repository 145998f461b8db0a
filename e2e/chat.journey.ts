/*
 * Plays chats between two accounts, from the first message to refusals, refunds and lost
 * connections. Some journeys open two apps on one backend, and others use one app while the friend
 * acts straight on the world through the room functions. Expectations are compared with that same
 * world, so page and server are checked against each other. findChat picks a seeded chat by its
 * state. Faults last until a journey empties the list, and the moment at which they are set or
 * lifted is part of each test.
 */
import {
  endConnection,
  entryText,
  openRoom,
  say,
  totalUnread,
  unreadCount,
} from '../backend/chat/rooms';
import type { Backend } from '../backend/server';
import type { Person } from '../backend/world/people';
import { acceptLike, sendLike } from '../backend/world/relations';
import type { Connection } from '../backend/world/rows';
import { until } from './support/expect';
import { journey } from './support/journey';
import { textsOf } from './support/texts';
import { findAccount, personOf } from './support/user';

const man = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
const woman = findAccount({ market: 'KR', gender: 'F', userState: 'active' });
const text = textsOf('KR');

journey('two new friends open their chat and write to each other', async ({ startApp }) => {
  // Filled in by `prepare`, because the channel exists only once the like has been accepted. It
  // can therefore be used after startApp has returned, but not among his own options.
  let path = '';
  const his = await startApp({
    account: man,
    prepare: (backend) => {
      const [sender, receiver] = [personOf({ backend }, woman), personOf({ backend }, man)];
      sendLike(backend.world, sender, receiver, { category: 'like', path: 'rating', tags: [] });
      const { channelUrl } = acceptLike(backend.world, receiver, sender);
      path = `/chat-room?chatRoomURI=${channelUrl}`;
    },
  });
  await his.page.goto(his.url + path);
  const hers = await startApp({ account: woman, path, beside: his });

  const openers = [his, hers].map(({ page }) =>
    page.getByRole('button', { name: text('대화 열기') }),
  );
  await Promise.all(openers.map((opener) => opener.waitFor()));
  // He alone opens the chat, yet both buttons have to vanish.
  await openers[0]?.click();
  await his.page.getByRole('button', { name: text('대화 시작') }).click();
  // Her room learns from the server that he has opened the chat.
  await Promise.all(openers.map((opener) => opener.waitFor({ state: 'detached' })));

  // Hides the imported function of the same name: this one types into the page, so the message
  // takes the user's whole way.
  const say = async ({ page }: typeof his, message: string) => {
    await page.getByRole('textbox').fill(message);
    await page.getByRole('button', { name: text('메시지 보내기') }).click();
  };
  // The line break and the emoji have to survive the trip; the other side looks for the second
  // line.
  await say(his, '안녕하세요!\n반가워요 😊');
  await hers.page.getByText('반가워요 😊').waitFor();
  await say(hers, '저도요');
  await his.page.getByText('저도요', { exact: true }).waitFor();

  // After a reload the messages have to come from stored data, not from what the page had in
  // memory.
  await his.page.reload();
  await Promise.all(
    ['반가워요 😊', '저도요'].map((message) => his.page.getByText(message).waitFor()),
  );
});

journey(
  'unread messages count on the tab until they are read; who leaves tells the other one',
  async ({ startApp }) => {
    let channelUrl = '';
    const his = await startApp({
      account: man,
      path: '/main/chat-list',
      prepare: (backend) => {
        const [sender, receiver] = [personOf({ backend }, woman), personOf({ backend }, man)];
        sendLike(backend.world, sender, receiver, { category: 'like', path: 'rating', tags: [] });
        // The parentheses are needed: a statement that began with the brace would be read as a
        // block.
        ({ channelUrl } = acceptLike(backend.world, receiver, sender));
      },
    });
    const { world } = his.backend;
    const [he, she] = [personOf(his, man), personOf(his, woman)];
    const chat = world.connections.find((connection) => connection.channelUrl === channelUrl);
    if (!chat) throw new Error('The two have no chat');
    openRoom(world, chat, she.id, 'free');

    // The total is read from the world at each call, so the same helper expects a new number after
    // each step.
    const showsUnread = () =>
      his.page.getByRole('tab', { name: `${text('대화')} ${totalUnread(world, he.id)}` }).waitFor();
    const row = his.page.getByRole('link').filter({ hasText: she.nickname });
    await row.waitFor();
    await showsUnread();
    say(world, chat, { userId: she.id, text: entryText('Body', '지금\n뭐 해요?') });
    await row.getByText('지금 뭐 해요?').waitFor();
    await showsUnread();

    await row.click();
    await his.page.getByRole('textbox').waitFor();
    // Waits for the server to count the chat as read before he goes back; otherwise the total
    // taken next could still include it.
    await until('the chat is read', () => unreadCount(world, chat, he.id) === 0);
    await his.page.goBack();
    await showsUnread();

    // She joins only now, so until here her messages came from the world alone and no page of hers
    // could interfere.
    const hers = await startApp({
      account: woman,
      path: `/chat-room?chatRoomURI=${channelUrl}`,
      beside: his,
    });
    await hers.page.getByText('뭐 해요?').waitFor();
    const box = await row.boundingBox();
    if (!box) throw new Error('The chat is out of sight');
    const y = box.y + box.height / 2;
    // Drags the row 180 pixels to the left at half its height, in steps, so that the page sees a
    // swipe.
    await his.page.mouse.move(300, y);
    await his.page.mouse.down();
    await his.page.mouse.move(120, y, { steps: 10 });
    await his.page.mouse.up();
    const leave = { name: text('나가기'), exact: true };
    // The newest chat stands first, and so does the button that the swipe has uncovered.
    await his.page
      .getByRole('button', { name: `, ${text('나가기')}` })
      .first()
      .click();
    await his.page.getByRole('dialog').getByRole('button', leave).click();
    await row.waitFor({ state: 'detached' });
    // The text comes with its placeholder, which has to be filled in with his nickname as she
    // would read it.
    const notice = text('{{nickname}}님이 대화를 나갔어요').replace('{{nickname}}', he.nickname);
    await hers.page.getByText(notice).waitFor();
  },
);

/** The friend and the chat of the account's that is in this state. */
function findChat({ world }: Backend, { id }: Person, isWanted: (chat: Connection) => boolean) {
  // Takes the first match. The predicate runs only on chats that the account belongs to.
  const chat = world.connections.find((each) => each.userIds.includes(id) && isWanted(each));
  // The 0 merely gives the lookup a number when there is no chat; the next line throws in that
  // case whatever it finds.
  const friend = world.people.get(chat?.userIds.find((userId) => userId !== id) ?? 0);
  if (!chat || !friend) throw new Error('The account has no such chat');
  return { chat, friend, path: `/chat-room?chatRoomURI=${chat.channelUrl}` };
}

/**
 * A chat that is open on both sides and has at least 61 entries.
 */
const isTalk = ({ openedBy, endedBy, room }: Connection) =>
  openedBy !== undefined && endedBy === undefined && room.entries.length > 60;

journey(
  'messages that the server refuses stay until they are sent again or thrown away',
  async ({ startApp }) => {
    const app = await startApp({ account: woman, path: '/main/chat-list' });
    const { page, backend } = app;
    const { chat, friend, path } = findChat(backend, personOf(app, woman), isTalk);
    await page.goto(app.url + path);
    const field = page.getByRole('textbox');
    await field.waitFor();
    const texts = ['첫째 말', '둘째 말', '셋째 말'];
    // No number of times is given, and the journey counts on all three sends being refused.
    backend.controls.faults = [
      { method: 'POST', path: '/api/mirvo/chat/v1/channels', status: 500 },
    ];
    for (const each of texts) {
      await field.fill(each);
      await page.getByRole('button', { name: text('메시지 보내기') }).click();
    }
    const again = page.getByRole('button', { name: text('다시 보내기') });
    await until('all three are marked', async () => (await again.count()) === 3);

    // The server has none of the three, so whatever shows after the reload was kept on the user's
    // side.
    await page.reload();
    await again.first().waitFor();
    const tops = await Promise.all(
      texts.map(async (each) => (await page.getByText(each).boundingBox())?.y ?? 0),
    );
    // Compares the heights with a sorted copy: 100, 160, 220 passes, while 160, 100, 220 does not.
    // The copy matters, as sort would otherwise reorder the original as well.
    if (tops.join() !== [...tops].sort((one, other) => one - other).join()) {
      throw new Error(`The messages stand out of order: ${tops.join()}`);
    }

    backend.controls.faults = [];
    // The three texts share this ending, so the count tells how many of them have reached the
    // room.
    const said = () => chat.room.entries.filter(({ text: sent }) => sent.includes('째 말')).length;
    // The list is inverted, and so is the order of its buttons on the page.
    await again.last().click();
    await until('the first is sent', () => said() === 1);
    await until('two are left', async () => (await again.count()) === 2);
    await page
      .getByRole('button', { name: text('삭제하기') })
      .first()
      .click();
    await until('one is left', async () => (await again.count()) === 1);
    await again.click();
    await again.waitFor({ state: 'detached' });
    // One message went through earlier and one was just sent again. The one thrown away adds
    // nothing to the count.
    await until('the third is sent, and the second is not', () => said() === 2);

    backend.controls.faults = [
      { method: 'POST', path: '/api/mirvo/chat/v1/channels', status: 500 },
    ];
    await field.fill('넷째 말');
    await page.getByRole('button', { name: text('메시지 보내기') }).click();
    // The mark has to be there before the friend leaves, or its absence afterwards would prove
    // nothing.
    await again.waitFor();
    endConnection(backend.world, chat, friend.id);
    // Once the chat has ended, sending again is no longer offered, but the message can still be
    // deleted.
    await again.waitFor({ state: 'detached' });
    await page.getByRole('button', { name: text('삭제하기') }).click();
    await page.getByText('넷째 말').waitFor({ state: 'detached' });
  },
);

journey('chats that are missing or out of reach say so, and lead on', async ({ startApp }) => {
  const app = await startApp({
    account: man,
    path: '/main/chat-list',
    // Set before the app starts, so that the very first loading of the list fails.
    prepare: ({ controls }) => {
      controls.faults = [{ path: '/api/mirvo/chat/v1/channels', status: 500 }];
    },
  });
  const { page, backend, url } = app;
  const retry = page.getByRole('button', { name: text('다시 시도') });
  await retry.waitFor();
  // Lifted before the press, so the retry meets a working server.
  backend.controls.faults = [];
  await retry.click();
  const { friend } = findChat(backend, personOf(app, man), isTalk);
  await page.getByText(friend.nickname).first().waitFor();

  // One address names no chat, and the other names one that does not exist. Both have to end on
  // the same notice.
  for (const path of ['/chat-room', '/chat-room?chatRoomURI=nobody']) {
    await page.goto(url + path);
    await page.getByText(text('존재하지 않거나 삭제된 페이지예요')).waitFor();
  }
  await page.getByRole('button', { name: /./ }).last().click();
  await page.getByRole('tablist').last().waitFor();
});

journey('a refund that is lost on its way comes later, to its user', async ({ startApp }) => {
  const app = await startApp({ account: man, path: '/main/chat-list' });
  const { page, backend } = app;
  const him = personOf(app, man);
  // He opened the chat, it has ended without a reply, and it is not marked malicious.
  const { chat, path } = findChat(backend, him, ({ openedBy, endedBy, repliedAt, isMalicious }) => {
    return openedBy === him.id && endedBy !== undefined && !repliedAt && !isMalicious;
  });
  await page.goto(app.url + path);
  backend.controls.faults = [{ path: '/api/mirvo/relation/v1/connection/reward', status: 500 }];
  await page.getByRole('button', { name: text('나가고 보상 받기') }).click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: text('나가기'), exact: true })
    .click();
  await page.getByText(text('일시적인 오류가 발생했어요')).waitFor();
  // The error on the page has to match the record: a claim granted behind a failure would leave
  // nothing for the later attempt to prove.
  if (chat.isRewarded) throw new Error('The server took the claim all the same');

  backend.controls.faults = [];
  // Nobody asks for the refund again here. Opening the list has to be enough for the lost claim to
  // be made once more.
  await page.goto(`${app.url}/main/chat-list`);
  await until('the refund is granted', () => chat.isRewarded);
});

journey('who is answered while they ask for a refund stays in the chat', async ({ startApp }) => {
  const app = await startApp({ account: man, path: '/main/chat-list' });
  const { page, backend } = app;
  const him = personOf(app, man);
  // Unlike in the journey before, the chat has not ended, so a reply can still arrive while he
  // decides.
  const { chat, friend, path } = findChat(backend, him, ({ openedBy, endedBy, repliedAt }) => {
    return openedBy === him.id && endedBy === undefined && !repliedAt;
  });
  await page.goto(app.url + path);
  await page.getByRole('button', { name: text('나가고 보상 받기') }).click();
  const yes = page.getByRole('dialog').getByRole('button', { name: text('나가기'), exact: true });
  // The order is the point: the question is on the screen, then the friend answers, and only then
  // does he confirm. An earlier reply could change what the page offers him.
  await yes.waitFor();
  say(backend.world, chat, { userId: friend.id, text: entryText('Body', '늦어서 미안해요') });
  await yes.click();
  await page.getByText(text('더 이상 보상을 받을 수 없는 대화예요')).waitFor();
  await page.getByText('늦어서 미안해요').waitFor();
  // The refused claim must not have taken him out of the room, so the membership is checked on the
  // server too.
  if (!chat.room.memberIds.includes(him.id)) throw new Error('He is out, and has no refund');
});

journey('a chat tells whose identity check is pending why it stays shut', async ({ startApp }) => {
  const inJapanese = textsOf('JP');
  const account = findAccount({ market: 'JP', gender: 'F', userState: 'active' });
  const app = await startApp({
    account,
    path: '/main/chat-list',
    prepare: (backend) => {
      // Set before the app loads, so the account never appears with its check completed.
      personOf({ backend }, account).identityVerification = 'processing';
    },
  });
  const { page, backend } = app;
  const { friend } = findChat(backend, personOf(app, account), isTalk);
  await page.getByText(friend.nickname).first().click();
  const sheet = page.getByRole('dialog', { name: inJapanese('안전한 대화를 위해') });
  await sheet.getByRole('button', { name: inJapanese('확인'), exact: true }).click();
  await sheet.waitFor({ state: 'detached' });
  // Closing the sheet leaves her on the list, without the chat having opened.
  await page.waitForURL('**/main/chat-list');
});

/**
 * The common beginning of the chat paths used above, so that the fault is not tied to the channel
 * list.
 */
const chatCalls = '/api/mirvo/chat/v1';

journey(
  'an open chat says that it has lost the server, and comes back by itself',
  async ({ startApp }) => {
    const app = await startApp({ account: woman, path: '/main/chat-list' });
    const { page, backend } = app;
    const { chat, friend, path } = findChat(backend, personOf(app, woman), isTalk);
    const sockets = new Set<{ close: () => Promise<void> }>();
    // Has to be in place before the chat is opened, since only sockets created afterwards are
    // routed. Each is passed on to the server and remembered, so that the journey can cut it
    // later.
    await page.routeWebSocket(/chat\/v1\/events/, (socket) => {
      socket.connectToServer();
      sockets.add(socket);
    });
    await page.goto(app.url + path);
    await page.getByRole('textbox').waitFor();
    // The fault comes before the cut, so that attempts to recover meet a failing server.
    backend.controls.faults = [{ path: chatCalls, status: 503 }];
    await Promise.all([...sockets].map((socket) => socket.close()));
    const notice = page
      .getByRole('status')
      .filter({ hasText: text('채팅 서버가 원활하지 않아요\n잠시 후 다시 시도해주세요') });
    // The notice need not follow the cut at once, so it is given up to 40 seconds.
    await notice.waitFor({ timeout: 40_000 });

    // Said while the connection is down. The page has to fetch what it missed once the server
    // answers again, as nothing reloads it here.
    say(backend.world, chat, { userId: friend.id, text: entryText('Body', '들려요?') });
    backend.controls.faults = [];
    await page.getByText('들려요?').waitFor();
    await notice.waitFor({ state: 'detached' });
  },
);

journey('a chat that was left in one window is over in the other', async ({ startApp }) => {
  const here = await startApp({ account: woman, path: '/main/chat-list' });
  const { path } = findChat(here.backend, personOf(here, woman), isTalk);
  // A second page in the same browser context shares the session, so both windows belong to the
  // same user.
  const there = await here.context.newPage();
  for (const page of [there, here.page]) {
    await page.goto(here.url + path);
    // Both windows have to show the working chat first; otherwise the notice in the second could
    // come from a failed start.
    await page.getByRole('textbox').waitFor();
  }
  // Sheets move in the window in front only.
  await here.page.bringToFront();
  await here.page.getByRole('button', { name: text('더보기') }).click();
  await here.page.getByRole('button', { name: text('대화 나가기') }).click();
  await here.page
    .getByRole('dialog')
    .getByRole('button', { name: text('나가기'), exact: true })
    .click();
  // Not that the friend has left.
  await there.getByText(text('존재하지 않거나 삭제된 페이지예요')).waitFor();
  // The window in which she left goes on to a main screen, while the other one stays and shows the
  // notice.
  await here.page.waitForURL('**/main/**');
});
