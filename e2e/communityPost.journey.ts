import type { Backend } from '../backend/server';
import { joinBoard } from '../backend/world/board';
import { journey } from './support/journey';
import { textsOf } from './support/texts';
import { findAccount, personOf } from './support/user';

// Nobody has written to him yet.
const man = findAccount({ market: 'KR', gender: 'M', isNewcomer: true });
const woman = findAccount({ market: 'KR', gender: 'F', userState: 'active' });
const text = textsOf('KR');

const title = '주말에 뭐 하세요?';

/** The man's. */
function addPost(backend: Backend) {
  const { world } = backend;
  const author = personOf({ backend }, man);
  if (!author.hasCommunityProfile) joinBoard(world, author);
  world.posts.add({
    userId: author.id,
    categoryId: 1,
    type: 'normal',
    title,
    content: '추천해 주세요.',
    images: [],
    at: world.now(),
    viewCount: 0,
    tag: 'mbti_enfp',
  });
}

journey(
  'a comment reaches the author, who answers; a friend request opens a profile',
  async ({ startApp }) => {
    const hers = await startApp({
      account: woman,
      path: '/main/community',
      prepare: addPost,
    });
    const { page: herPage } = hers;
    await herPage.getByRole('button', { name: /모두 익명으로 나눠보세요/ }).click();
    await herPage.getByText(title).first().click();
    const field = herPage.getByPlaceholder(text('욕 ∙ 성적 표현, SNS 기재 금지'));
    await field.fill('저는 산책해요');
    await herPage.getByRole('button', { name: text('댓글 등록') }).click();
    await herPage.getByText('저는 산책해요').waitFor();

    await herPage
      .getByRole('button', { name: text('친구 신청') })
      .first()
      .click();
    const dialog = herPage.getByRole('dialog');
    await dialog.getByText(personOf(hers, man).boardName).waitFor();
    await dialog.getByRole('button', { name: text('무료 친구 신청') }).dispatchEvent('click');
    await herPage.getByText(text('친구 신청이 완료 되었어요')).waitFor();

    const his = await startApp({ account: man, path: '/community/activity', beside: hers });
    const { page } = his;
    const { boardName } = personOf(hers, woman);
    await page.getByRole('button', { name: `${boardName}님이 댓글을 남겼어요.` }).click();
    await page.getByText('저는 산책해요').waitFor();
    await page.getByRole('button', { name: text('답글 달기') }).click();
    await page.getByText(`@${boardName}`).waitFor();
    await page.getByPlaceholder(text('욕 ∙ 성적 표현, SNS 기재 금지')).fill('어디로 가세요?');
    await page.getByRole('button', { name: text('댓글 등록') }).click();
    await page.getByText(`@${boardName} 어디로 가세요?`).waitFor();

    await page
      .getByRole('button', { name: text('뒤로 가기') })
      .last()
      .click();
    await page.getByRole('tab', { name: text('친구 신청') }).click();
    const openProfile = page.getByRole('button', { name: text('프로필 열기') });
    await openProfile.click();
    await page
      .getByRole('dialog')
      .getByRole('button', { name: text('프로필 열기') })
      .click();
    await page.getByText(personOf(hers, woman).nickname).first().waitFor();

    await herPage.reload();
    await herPage.getByText(`@${boardName} 어디로 가세요?`).waitFor();
  },
);

journey('an author takes another name and deletes a post', async ({ startApp }) => {
  const { page, backend } = await startApp({
    account: man,
    path: '/community/my-page',
    prepare: addPost,
  });
  const dialog = page.getByRole('dialog');
  const { boardName } = personOf({ backend }, man);
  await page.getByRole('button', { name: `${boardName}, ${text('변경하기')}` }).click();
  await dialog.getByPlaceholder(text('닉네임을 입력해주세요')).fill('산책하는 곰');
  const change = dialog.getByRole('button', { name: text('변경하기') });
  await change.click();
  await page.getByText(text('한글, 영문, 숫자만 닉네임에 사용할 수 있어요')).waitFor();
  await dialog.getByPlaceholder(text('닉네임을 입력해주세요')).fill('산책하는곰');
  await change.click();
  await page.getByRole('button', { name: `산책하는곰, ${text('변경하기')}` }).waitFor();

  const row = page.getByRole('button', { name: title });
  await row.click();
  await page.getByText('추천해 주세요.').waitFor();
  await page
    .getByRole('button', { name: text('더보기') })
    .first()
    .click();
  await dialog.getByRole('button', { name: text('삭제하기') }).click();
  await dialog.getByText(text('게시글을 삭제하시겠어요?')).waitFor();
  await dialog.getByRole('button', { name: text('삭제하기') }).click();
  await page.getByText(text('아직 작성한 글이 없어요')).waitFor();
});
