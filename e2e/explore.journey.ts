import { rankedTags } from '../backend/world/tags';
import { until } from './support/expect';
import { journey } from './support/journey';
import { textsOf } from './support/texts';
import { findAccount, personOf } from './support/user';

const text = textsOf('KR');

journey('a tag leads to somebody to like, and can be rated', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
  const app = await startApp({ account });
  const { page, backend } = app;
  const { world } = backend;
  const me = personOf(app, account);
  me.property.avoid = [];
  const tag = rankedTags(world, me).find(({ category }) => category === 'avoid');
  if (!tag) throw new Error('Nobody avoids anything');

  await page.getByRole('tab', { name: text('탐색') }).click();
  // The first visit begins with an explanation.
  await page
    .getByRole('button', { name: text('특정 성향이나 관심사를\n가진 친구를 찾아보세요') })
    .click();
  await page.getByRole('radio', { name: '싫어해요' }).click();
  await page.getByRole('button', { name: tag.name }).click();

  await page.getByRole('button', { name: tag.name, exact: true }).click();
  await page.getByRole('button', { name: text('등록하기') }).click();
  // The keyboard reaches the stars while the last sheet is still leaving; fingers don't.
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  const stars = page.getByRole('slider', { name: text('별점') });
  for (let star = 0; star < 4; star += 1) await stars.press('ArrowRight');
  await stars.press('Enter');
  await page.getByRole('textbox').fill('산책길에도요');
  backend.controls.faults = [{ method: 'POST', path: '/api/mirvo/tag', status: 500, times: 1 }];
  await page.getByRole('button', { name: text('등록하기') }).click();
  // A refused review comes back with its stars and its text.
  await page
    .getByText(
      text('리뷰 {{actionMessage}}에 실패했어요').replace('{{actionMessage}}', text('등록')),
    )
    .first()
    .waitFor();
  await page.getByRole('button', { name: text('등록하기') }).click();
  await page.getByRole('button', { name: text('내 평가') }).waitFor();
  const review = world.tagOpinions.find(
    (each) => each.userId === me.id && each.tagId === tag.tagId,
  );
  if (review?.rating !== 4 || review.comment !== '산책길에도요') throw new Error('No review');

  const [other] = tag.people;
  if (!other) throw new Error('Nobody has the tag');
  const row = page.getByRole('button', { name: other.nickname, exact: true });
  await row.click();
  await page.getByRole('button', { name: text('프로필 보기') }).click();
  await page.getByRole('button', { name: text('친구 신청'), exact: true }).click();
  await page.getByRole('button', { name: `${text('친구 신청')},` }).click();
  await until('the tag shows again', () => page.url().includes('tag-detail'));
  await row.waitFor({ state: 'detached' });
  if (!world.likes.find((like) => like.userId === me.id && like.targetUserId === other.id))
    throw new Error('No like has arrived');
});

journey('who has no tags adds them first, and then finds one', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'F', userState: 'active' });
  const app = await startApp({
    account,
    prepare: (backend) => {
      const { property } = personOf({ backend }, account);
      property.datingStyle = [];
      property.lifestyles = [];
    },
  });
  const { page, backend } = app;
  await page.getByRole('tab', { name: text('탐색') }).click();
  await page
    .getByRole('button', { name: text('특정 성향이나 관심사를\n가진 친구를 찾아보세요') })
    .click();
  await page.getByRole('button', { name: text('등록하러 가기') }).click();
  await page.getByRole('button', { name: '연애', exact: true }).click();
  await page.getByRole('button', { name: text('다음'), exact: true }).click();
  await page.getByRole('button', { name: '혼자 살아요', exact: true }).click();
  await page.getByRole('button', { name: text('완료'), exact: true }).click();

  await page.getByRole('button', { name: text('취향 맞는 관심사를 찾아보세요') }).click();
  await page.getByRole('textbox').fill('없는말');
  await page.getByText('검색 결과가 없습니다').waitFor();
  const [tag] = rankedTags(backend.world, personOf(app, account));
  if (!tag) throw new Error('Nobody has a tag');
  await page.getByRole('textbox').fill(tag.name.replace(/\s.*/, ''));
  await page.getByRole('button', { name: tag.name }).first().click();
  await page.getByText(text('친구 {{value}}명', String(tag.totalCount))).waitFor();
});
