import { entryText, openRoom, say, totalUnread, unreadCount } from '../backend/chat/rooms';
import { acceptLike, sendLike } from '../backend/world/relations';
import { until } from './support/expect';
import { journey } from './support/journey';
import { textsOf } from './support/texts';
import { findAccount, personOf } from './support/user';

const man = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
const woman = findAccount({ market: 'KR', gender: 'F', userState: 'active' });
const text = textsOf('KR');

journey('two new friends open their chat and write to each other', async ({ startApp }) => {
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
  await openers[0]?.click();
  await his.page.getByRole('button', { name: text('대화 시작') }).click();
  // Her room learns from the server that he has opened the chat.
  await Promise.all(openers.map((opener) => opener.waitFor({ state: 'detached' })));

  const say = async ({ page }: typeof his, message: string) => {
    await page.getByRole('textbox').fill(message);
    await page.getByRole('button', { name: text('메시지 보내기') }).click();
  };
  await say(his, '안녕하세요!\n반가워요 😊');
  await hers.page.getByText('반가워요 😊').waitFor();
  await say(hers, '저도요');
  await his.page.getByText('저도요', { exact: true }).waitFor();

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
        ({ channelUrl } = acceptLike(backend.world, receiver, sender));
      },
    });
    const { world } = his.backend;
    const [he, she] = [personOf(his, man), personOf(his, woman)];
    const chat = world.connections.find((connection) => connection.channelUrl === channelUrl);
    if (!chat) throw new Error('The two have no chat');
    openRoom(world, chat, she.id, 'free');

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
    await until('the chat is read', () => unreadCount(world, chat, he.id) === 0);
    await his.page.goBack();
    await showsUnread();

    const hers = await startApp({
      account: woman,
      path: `/chat-room?chatRoomURI=${channelUrl}`,
      beside: his,
    });
    await hers.page.getByText('뭐 해요?').waitFor();
    const box = await row.boundingBox();
    if (!box) throw new Error('The chat is out of sight');
    const y = box.y + box.height / 2;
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
    const notice = text('{{nickname}}님이 대화를 나갔어요').replace('{{nickname}}', he.nickname);
    await hers.page.getByText(notice).waitFor();
  },
);
