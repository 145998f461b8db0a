import { connectionOf, sendLike } from '../backend/world/relations';
import { wrapPayload } from '../src/core/navigation/routeParams';
import { until } from './support/expect';
import { journey } from './support/journey';
import { textsOf } from './support/texts';
import { findAccount, mainTabs, personOf } from './support/user';

const cardPath = (record: object) =>
  `/profile-card?${new URLSearchParams(wrapPayload(record)).toString()}`;

journey("a like from somebody's card leads back to the recommendations", async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
  const text = textsOf('KR');
  const app = await startApp({ account });
  const { page, backend } = app;
  const me = personOf(app, account);
  const other = personOf(app, findAccount({ market: 'KR', gender: 'F', userState: 'active' }));
  const profile = { id: other.profileId };
  await page.goto(app.url + cardPath({ profile, from: 'recommendation' }));

  await page.getByRole('button', { name: text('정말 호감이에요') }).click();
  await page.getByText(text('으로 평가했어요')).waitFor();
  await page.getByRole('button', { name: text('친구 신청'), exact: true }).click();
  await page.getByRole('button', { name: `${text('친구 신청')},` }).click();
  await page.getByText(text('친구 신청이 완료 되었어요')).waitFor();
  await mainTabs(app).waitFor();
  const isBetween = (deed: { userId: number; targetUserId: number }) =>
    deed.userId === me.id && deed.targetUserId === other.id;
  if (!backend.world.likes.find(isBetween)) throw new Error('No like has arrived');
});

journey('a spark is read and accepted on its sender’s card', async ({ startApp }) => {
  const account = findAccount({ market: 'JP', gender: 'F', userState: 'active' });
  const text = textsOf('JP');
  const app = await startApp({ account });
  const { page, backend } = app;
  const me = personOf(app, account);
  const other = personOf(app, findAccount({ market: 'JP', gender: 'M', userState: 'active' }));
  const message = 'コーヒーはお好きですか';
  const spark = { category: 'special_like', path: 'recommendation', tags: [], message } as const;
  sendLike(backend.world, other, me, { ...spark, tags: [] });
  const path = cardPath({ profile: { id: other.profileId }, from: 'station-receive-like' });
  await page.goto(app.url + path);

  await page.getByText(message).waitFor();
  await page.getByRole('button', { name: text('수락하기') }).click();
  await until('the card closes', () => !page.url().includes('profile-card'));
  if (!connectionOf(backend.world, me, other)) throw new Error('The two are no friends');

  await page.goto(app.url + path);
  await page.getByText(text('축하해요! 친구가 되었어요')).waitFor();
  await page.getByRole('button', { name: text('더보기') }).click();
  await page.getByRole('button', { name: text('차단하기') }).click();
  await page.getByText(text('차단하시겠어요?')).waitFor();
  await page.getByRole('button', { name: text('차단하기') }).click();
  await until('the card closes', () => !page.url().includes('profile-card'));
  if (backend.world.blocks.all().length !== 1) throw new Error('Nobody is blocked');
});

journey('a user is reported once and knows it the second time', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
  const app = await startApp({ account });
  const { page, backend } = app;
  const other = personOf(app, findAccount({ market: 'KR', gender: 'F', userState: 'active' }));
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await page.goto(app.url + cardPath({ profile: { id: other.profileId }, from: 'recommendation' }));
  for (const outcome of ['신고가 접수되었어요', '이미 신고가 접수되었어요']) {
    await press('더보기');
    await press('신고하기');
    await page.getByText('허위 프로필, 스팸').click();
    await press('신고하기');
    await page.getByRole('button', { name: outcome, exact: true }).waitFor();
    await page.getByRole('dialog').waitFor({ state: 'hidden' });
  }
  const reports = backend.world.reports.filter(({ targetUserId }) => targetUserId === other.id);
  if (reports.length !== 1) throw new Error(`${reports.length} reports have arrived`);
});
