import type { Backend } from '../backend/server';
import { joinBoard } from '../backend/world/board';
import { writeComment, writePost } from '../backend/world/boardDeeds';
import { until } from './support/expect';
import { journey } from './support/journey';
import { textsOf } from './support/texts';
import { findAccount, personOf } from './support/user';

const text = textsOf('KR');
const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
const greeting = text('순한맛 고민부터 은밀한 매운맛까지,\n모두 익명으로 나눠보세요');
const board = '/api/mirvo/community/v1';

const post = { categoryId: 1, type: 'normal' as const, content: '읽어 주세요.', images: [] };

function findWriter({ world }: Backend) {
  const writer = world.people.find(
    ({ market, gender, userState }) => market === 'KR' && gender === 'F' && userState === 'active',
  );
  if (!writer) throw new Error('Nobody writes');
  if (!writer.hasCommunityProfile) joinBoard(world, writer);
  return writer;
}

journey('a feed keeps its posts when the next page fails', async ({ startApp }) => {
  const app = await startApp({
    account,
    path: '/main/community',
    prepare: (backend) => {
      const writer = findWriter(backend);
      for (let count = 1; count <= 45; count += 1)
        writePost(backend.world, writer, { ...post, title: `이야기 ${count}` });
    },
  });
  const { page, backend } = app;
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await button(greeting).click();
  const newest = page.getByText('이야기 45', { exact: true }).first();
  await newest.waitFor();
  backend.controls.faults = [{ method: 'GET', path: `${board}/post`, status: 502 }];

  const retry = button(text('다시 시도'));
  await page.mouse.move(195, 500);
  const scrollUntil = (what: string, isThere: () => Promise<boolean>, distance: number) =>
    until(what, async () => {
      await page.mouse.wheel(0, distance);
      return isThere();
    });
  await scrollUntil('the next page has failed', () => retry.isVisible(), 600);
  await scrollUntil('the posts are still there', () => newest.isVisible(), -2000);

  backend.controls.faults = [];
  await scrollUntil('the retry is back', () => retry.isVisible(), 600);
  await retry.click();
  await scrollUntil(
    'the last post has come',
    () => page.getByText('이야기 1', { exact: true }).isVisible(),
    600,
  );
});

journey('hiding somebody takes their comment off the own post', async ({ startApp }) => {
  const app = await startApp({ account, path: '/main/community' });
  const { page, backend } = app;
  const writer = findWriter(backend);
  const own = writePost(backend.world, personOf(app, account), { ...post, title: '혼잣말' });
  writeComment(backend.world, writer, own, '잘 나왔어요?');
  await page.getByRole('button', { name: greeting, exact: true }).click();
  await page.getByText('혼잣말', { exact: true }).first().click();
  await page.getByText('잘 나왔어요?').waitFor();

  await page
    .getByRole('button', { name: text('더보기'), exact: true })
    .nth(1)
    .click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('button', { name: text('상대의 글 모두 숨기기') }).click();
  await dialog.getByRole('button', { name: text('숨기기'), exact: true }).click();
  await page.getByText(`${writer.boardName}님의 모든 글을 숨겼어요`).waitFor();
  await page.getByText('잘 나왔어요?').waitFor({ state: 'detached' });
  if (!page.url().includes('/community/detail')) throw new Error('The own post is gone');
});

journey(
  'who comes by a shared post answers under a name, and finds nobody again whom they hide',
  async ({ startApp }) => {
    const newcomer = findAccount({ market: 'KR', gender: 'M', isNewcomer: true });
    const app = await startApp({ account: newcomer, path: '/setting' });
    const { page, backend, url } = app;
    const writer = findWriter(backend);
    const shared = writePost(backend.world, personOf(app, account), { ...post, title: '첫 글' });
    writeComment(backend.world, writer, shared, '저도 왔어요');
    writePost(backend.world, writer, { ...post, title: '다음 글', content: '여기도 봐 주세요.' });
    await page.goto(`${url}/community/detail?postId=${shared.id}&categoryId=1`);
    await page.getByPlaceholder(text('욕 ∙ 성적 표현, SNS 기재 금지')).fill('안녕하세요');
    await page.getByRole('button', { name: text('댓글 등록') }).click();
    await page.getByText(text('댓글이 등록되었습니다')).waitFor();
    const { boardName } = personOf(app, newcomer);
    if (!boardName) throw new Error('The comment has no author');
    await page.getByText(boardName, { exact: true }).first().waitFor();

    await page.getByText('다음 글', { exact: true }).click();
    await page.getByText('여기도 봐 주세요.').waitFor();
    await page
      .getByRole('button', { name: text('더보기'), exact: true })
      .filter({ visible: true })
      .first()
      .click();
    const dialog = page.getByRole('dialog');
    await dialog.getByRole('button', { name: text('상대의 글 모두 숨기기') }).click();
    await dialog.getByRole('button', { name: text('숨기기'), exact: true }).click();
    await page.getByText('안녕하세요', { exact: true }).waitFor();
    await page.getByText('저도 왔어요').waitFor({ state: 'detached' });
  },
);
