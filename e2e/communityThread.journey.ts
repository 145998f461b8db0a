import type { Page } from 'playwright-core';

import type { Backend } from '../backend/server';
import { joinBoard } from '../backend/world/board';
import { settled, until } from './support/expect';
import { journey } from './support/journey';
import { textsOf } from './support/texts';
import { findAccount, personOf } from './support/user';

const text = textsOf('KR');
const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });

/** The user's own post, with an upvote and so many comments, whose first one has five replies. */
function addThread(backend: Backend, { commentCount = 25, categoryId = 1 } = {}): string {
  const { world } = backend;
  const me = personOf({ backend }, account);
  const [her] = world.people.filter(({ market, gender }) => market === 'KR' && gender === 'F');
  if (!her) throw new Error('Nobody comments');
  for (const person of [me, her]) if (!person.hasCommunityProfile) joinBoard(world, person);
  const written = { at: world.now(), tag: 'mbti_enfp', isDeleted: false };
  const { id: postId } = world.posts.add({
    ...written,
    userId: me.id,
    categoryId,
    type: 'normal',
    title: '긴 이야기',
    content: '읽어 주세요.',
    images: [],
    viewCount: 0,
  });
  world.votes.add({ userId: her.id, targetType: 'post', targetId: postId, type: 'upvote' });
  const say = (content: string, parentId?: number) =>
    world.comments.add({ ...written, userId: her.id, postId, content, parentId }).id;
  const first = say('댓글 1');
  for (let count = 1; count <= 5; count += 1) say(`답글 ${count}`, first);
  for (let count = 2; count <= commentCount; count += 1) say(`댓글 ${count}`);
  return `/community/detail?postId=${postId}&categoryId=${categoryId}`;
}

journey('a long thread keeps what it has when loads fail', async ({ startApp }) => {
  const app = await startApp({ account, path: '/setting' });
  const { page, backend, url } = app;
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const breakCalls = (path: string) => {
    backend.controls.faults = [{ path: `/api/mirvo/community/v1/${path}`, status: 500 }];
  };
  const mend = () => void (backend.controls.faults = []);
  const path = addThread(backend);
  const postId = Number(new URL(url + path).searchParams.get('postId'));
  await page.goto(url + path);

  const more = button(text('답글 {{count}}개 더보기').replace('{{count}}', '2'));
  await more.waitFor();
  breakCalls(`post/${postId}/comment/`);
  await more.click();
  const retry = button(text('다시 시도'));
  await retry.waitFor();
  mend();
  await retry.click();
  await page.getByText('답글 5').waitFor();

  breakCalls(`post/${postId}/voters`);
  await button(text('{{count}}명 보기').replace('{{count}}', '1')).click();
  await retry.waitFor();
  mend();
  await retry.click();
  await button(text('친구 신청')).last().waitFor();
  await page.keyboard.press('Escape');
});

journey(
  'the next comment can be begun while one is sent, which then shows',
  async ({ startApp }) => {
    const app = await startApp({ account, path: '/setting' });
    const { page, backend, url } = app;
    await page.goto(url + addThread(backend));
    const field = page.getByPlaceholder(text('욕 ∙ 성적 표현, SNS 기재 금지'));
    const send = page.getByRole('button', { name: text('댓글 등록') });
    const answer = () => page.getByRole('button', { name: text('답글 달기') });
    const isInSight = async (written: string) => {
      const box = await page.getByText(written, { exact: true }).boundingBox();
      const fieldBox = await field.boundingBox();
      return box !== null && fieldBox !== null && box.y > 60 && box.y + box.height < fieldBox.y;
    };
    await page.getByText('댓글 1', { exact: true }).waitFor();

    backend.controls.faults = [{ method: 'POST', path: '/api/mirvo/community', delayMs: 1500 }];
    await field.fill('끝까지 읽었어요');
    await send.click();
    await field.pressSequentially(' 그리고');
    await answer().first().click();
    const { boardName } = backend.world.people.get(
      backend.world.comments.find(({ content }) => content === '댓글 1')?.userId ?? 0,
    ) ?? { boardName: '' };
    await until('the comment is in sight', () => isInSight('끝까지 읽었어요'));
    if ((await field.inputValue()) !== '그리고')
      throw new Error('What was typed meanwhile is gone');
    await page.getByText(`@${boardName}`, { exact: true }).waitFor();

    await field.fill('고마워요');
    await send.click();
    await until('the reply is in sight', () => isInSight(`@${boardName} 고마워요`));

    await answer().last().click();
    await field.fill('저도요');
    await send.click();
    await until(
      'the next reply is in sight',
      async () =>
        (await page.getByText(/저도요$/).count()) > 0 && (await field.inputValue()) === '',
    );
    await settled(() => page.getByText(/^(댓글|답글) \d+$/).count());
    await page.getByText(`@${boardName} 고마워요`).waitFor();
  },
);

const waysToScroll = {
  wheel: async ({ mouse }: Page) => {
    await mouse.move(195, 400);
    await mouse.wheel(0, 120);
  },
  key: async (page: Page) => {
    await page.getByText('읽어 주세요.').click();
    await page.keyboard.press('ArrowDown');
  },
};

for (const [means, scroll] of Object.entries(waysToScroll)) {
  journey(
    `who scrolls on by ${means} after a comment is left where they read`,
    async ({ startApp }) => {
      const { page, backend, url } = await startApp({ account, path: '/setting' });
      await page.goto(url + addThread(backend, { commentCount: 65 }));
      const first = page.getByText('댓글 1', { exact: true });
      await first.waitFor();
      backend.controls.faults = [{ method: 'GET', path: '/api/mirvo/community', delayMs: 700 }];
      await page.getByPlaceholder(text('욕 ∙ 성적 표현, SNS 기재 금지')).fill('끝까지 읽었어요');
      await page.getByRole('button', { name: text('댓글 등록') }).click();
      await page.getByText(text('댓글이 등록되었습니다')).waitFor();
      await scroll(page);
      const place = async () => (await first.boundingBox())?.y;
      const chosen = await settled(place);
      // All four pages would have come by then.
      await page.waitForTimeout(6000);
      if ((await place()) !== chosen || (chosen ?? 0) < 0) throw new Error('The list has jumped');
    },
  );
}

journey('a test that opens a spicy post opens its comments too', async ({ startApp }) => {
  const app = await startApp({ account, path: '/setting' });
  const { page, backend, url } = app;
  const me = personOf(app, account);
  me.testResults = me.property.personalityTestTags = [];
  let refusals = 0;
  page.on('response', (response) => {
    if (response.url().includes('/comment') && response.status() === 403) refusals += 1;
  });
  await page.goto(url + addThread(backend, { categoryId: 2 }));
  await page.getByRole('button', { name: text('하러 가기') }).click();
  await until('the comments are given up', () => refusals === 3);
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /은밀한/ })
    .click();
  await page.getByRole('button', { name: text('시작하기'), exact: true }).click();
  await until(
    'the test has its result',
    async () => {
      const option = page.getByRole('radio').first();
      // Between two questions there is none to choose.
      await option.click({ timeout: 1000 }).catch(() => undefined);
      return (await page.locator('iframe').count()) > 0;
    },
    90_000,
  );
  await page.frameLocator('iframe').getByRole('button', { name: '내 프로필에 추가하기' }).click();
  await page.getByText('댓글 1', { exact: true }).waitFor();
});
