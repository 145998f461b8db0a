import { sendLike } from '../backend/world/relations';
import { until } from './support/expect';
import { journey } from './support/journey';
import { textsOf } from './support/texts';
import { findAccount, mainTabs, personOf } from './support/user';

const man = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
const woman = findAccount({ market: 'KR', gender: 'F', userState: 'active' });
const text = textsOf('KR');

journey('a received like is accepted and becomes a chat', async ({ startApp }) => {
  const app = await startApp({
    account: woman,
    path: '/main/station/received',
    prepare: (backend) => {
      const { world } = backend;
      const receiver = personOf({ backend }, woman);
      for (const like of world.likes.filter(({ targetUserId }) => targetUserId === receiver.id))
        world.likes.remove(like.id);
      const like = { category: 'like' as const, path: 'etc', tags: [] };
      sendLike(world, personOf({ backend }, man), receiver, like);
    },
  });
  const { page } = app;
  const { nickname } = personOf(app, man);
  const card = page.getByRole('button', { name: nickname, exact: true });
  await card.waitFor();
  await page.getByRole('button', { name: text('수락하기') }).click();
  await card.waitFor({ state: 'detached' });

  await mainTabs(app)
    .getByRole('tab', { name: text('대화') })
    .click();
  await page.getByText(nickname).first().waitFor();
});

journey(
  'a man whom nobody has visited keeps his likes when that call fails',
  async ({ startApp }) => {
    const app = await startApp({
      account: man,
      path: '/main/station/received',
      prepare: ({ world }) => {
        for (const view of world.profileViews.all()) world.profileViews.remove(view.id);
      },
    });
    const { page, backend } = app;
    const accept = page.getByRole('button', { name: text('수락하기') }).first();
    await accept.waitFor();
    const path = '/api/mirvo/relation/v1/station/profile-view';
    backend.controls.faults = [{ path, status: 502 }];
    const tab = (name: '보낸 관심' | '받은 신청') => page.getByRole('tab', { name: text(name) });
    await tab('보낸 관심').click();
    await tab('받은 신청').click();
    const failures = () =>
      backend.controls.calls.filter((call) => call.path === path && call.status === 502).length;
    await until('the load is given up', () => failures() >= 3);
    await page.waitForTimeout(500);
    if (!(await accept.isVisible())) throw new Error('The received likes are gone');
  },
);

journey('a man sees his likes while his visitors are still on their way', async ({ startApp }) => {
  const { page, url } = await startApp({ account: man, path: '/setting' });
  let answer = () => undefined as void;
  const held = new Promise<void>((resolve) => (answer = resolve));
  await page.route('**/station/profile-view*', (route) => held.then(() => route.continue()));
  await page.goto(`${url}/main/station/received`);
  await page
    .getByRole('button', { name: text('수락하기') })
    .first()
    .waitFor();
  answer();
  await page.getByText(text('나를 조회한 친구')).waitFor();
});

journey('a rating brings the next card, and the other one sees it', async ({ startApp }) => {
  const his = await startApp({
    account: man,
    path: '/main/rating',
    prepare: (backend) => {
      const { world } = backend;
      const her = personOf({ backend }, woman).id;
      const others = world.people.filter(
        ({ id, market, gender }) => id !== her && market === 'KR' && gender === 'F',
      );
      world.ratingRounds.add({
        userId: personOf({ backend }, man).id,
        startsAt: world.now(),
        userIds: [her, ...others.slice(0, 3).map(({ id }) => id)],
      });
    },
  });
  const { page } = his;
  await page.getByRole('button', { name: text('지금 친구 둘러보기') }).click();
  const { nickname } = personOf(his, woman);
  const name = page.getByText(nickname, { exact: true }).first();
  await name.waitFor();
  await page
    .getByRole('button', { name: text('호감이에요'), exact: true })
    .first()
    .click();
  await name.waitFor({ state: 'detached' });

  const hers = await startApp({ account: woman, path: '/main/station/received', beside: his });
  await hers.page
    .getByRole('button', { name: personOf(his, man).nickname, exact: true })
    .first()
    .waitFor();
  await page.goto(`${his.url}/station/up/sent`);
  await page.getByRole('button', { name: nickname, exact: true }).waitFor();
});
