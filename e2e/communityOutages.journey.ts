import type { Backend } from '../backend/server';
import { joinBoard } from '../backend/world/board';
import { writeComment, writePost } from '../backend/world/boardDeeds';
import { until } from './support/expect';
import { journey } from './support/journey';
import { textsOf } from './support/texts';
import { findAccount } from './support/user';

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

journey(
  'what is written on the board is there once when answers are lost',
  async ({ startApp }) => {
    const app = await startApp({ account, path: '/main/community' });
    const { page, backend } = app;
    const { world, controls } = backend;
    const button = (name: string) => page.getByRole('button', { name, exact: true });
    const loseNextAnswer = () => {
      controls.faults = [{ method: 'POST', path: board, answerLost: true, times: 1 }];
    };
    await button(greeting).click();

    await button(text('글쓰기')).click();
    await page.getByRole('menuitem', { name: text('게시글') }).click();
    await page.getByLabel(text('제목을 입력해 주세요')).fill('터널에서');
    await page.getByLabel(/^익명 커뮤니티에서 매너를/).fill(' ');
    loseNextAnswer();
    await button(text('등록')).click();
    await until('the post is open', () => page.url().includes('/community/detail'));
    const written = world.posts.filter(({ title }) => title === '터널에서');
    const [own] = written;
    if (!own || written.length > 1) throw new Error(`The post is there ${written.length} times`);
    const writer = findWriter(backend);
    const theirs = writeComment(world, writer, own, '잘 나왔어요?');
    await page.reload();

    loseNextAnswer();
    await page.getByPlaceholder(text('욕 ∙ 성적 표현, SNS 기재 금지')).fill('네');
    await button(text('댓글 등록')).click();
    await page.getByText(text('댓글이 등록되었습니다')).waitFor();
    await page.getByText('네', { exact: true }).waitFor();
    const answers = world.comments.filter(({ content }) => content === '네');
    if (answers.length > 1) throw new Error(`The comment is there ${answers.length} times`);

    loseNextAnswer();
    await button(text('추천')).first().click();
    await until(
      'the vote is counted',
      () =>
        world.votes.find(
          ({ targetId, targetType }) => targetType === 'post' && targetId === own.id,
        ) !== undefined,
    );
    await until(
      'the vote shows',
      async () => (await page.getByText('1', { exact: true }).count()) > 0,
    );

    loseNextAnswer();
    await button(text('더보기')).nth(1).click();
    await page
      .getByRole('dialog')
      .getByRole('button', { name: text('상대의 글 모두 숨기기') })
      .click();
    await page
      .getByRole('dialog')
      .getByRole('button', { name: text('숨기기'), exact: true })
      .click();
    await page.getByText(`${writer.boardName}님의 모든 글을 숨겼어요`).waitFor();
    await page.getByText(theirs.content).waitFor({ state: 'detached' });
  },
);

journey('hiding an author under their own post leads away from it', async ({ startApp }) => {
  const app = await startApp({ account, path: '/main/community' });
  const { page, backend } = app;
  const { world } = backend;
  const writer = findWriter(backend);
  const theirs = writePost(world, writer, { ...post, title: '혼잣말' });
  writeComment(world, writer, theirs, '저만 있나요');
  await page.getByRole('button', { name: greeting, exact: true }).click();
  await page.getByText('혼잣말', { exact: true }).first().click();
  await page.getByText('저만 있나요').waitFor();

  await page
    .getByRole('button', { name: text('더보기'), exact: true })
    .nth(1)
    .click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('button', { name: text('상대의 글 모두 숨기기') }).click();
  await dialog.getByRole('button', { name: text('숨기기'), exact: true }).click();
  await page.getByText(`${writer.boardName}님의 모든 글을 숨겼어요`).waitFor();
  await until('the post is left', () => page.url().includes('/main/community'));
  await page.getByText('혼잣말', { exact: true }).waitFor({ state: 'detached' });
});
