import { acceptLike, sendLike } from '../backend/world/relations';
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
