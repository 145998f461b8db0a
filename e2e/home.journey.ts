import { setTimeout as sleep } from 'node:timers/promises';

import { hour } from '../backend/world/time';
import { settled, until } from './support/expect';
import { journey } from './support/journey';
import { textsOf } from './support/texts';
import { findAccount, leaveAndReturn, personOf } from './support/user';

journey('a day of recommendations: pass, like, and wait for the next', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
  const text = textsOf('KR');
  let later = 0;
  const app = await startApp({
    account,
    backend: { now: () => Date.now() + later },
    prepare: (server) => {
      // Who has liked him before would at once be his friend.
      const { id } = personOf({ backend: server }, account);
      const { likes } = server.world;
      for (const like of likes.filter(({ targetUserId }) => targetUserId === id))
        likes.remove(like.id);
    },
  });
  const { page, backend } = app;
  const { world } = backend;
  const me = personOf(app, account);

  const passes = page.getByRole('button', { name: text('넘기기') });
  await passes.first().waitFor();
  const deck = world.decks.find(({ userId }) => userId === me.id);
  const people = (deck?.userIds ?? []).flatMap((id) => world.people.get(id) ?? []);
  const [passed, liked] = people;
  if (!passed || !liked) throw new Error('The deck is too short');
  const card = ({ nickname }: { nickname: string }) =>
    page.getByRole('button', { name: nickname, exact: true });

  await passes.first().click();
  await card(passed).waitFor({ state: 'detached' });
  await until('the pass arrives', () =>
    Boolean(world.passes.find(({ targetUserId }) => targetUserId === passed.id)),
  );

  await page
    .getByRole('button', { name: text('친구 신청') })
    .first()
    .click();
  // The first sheet of its kind explains the spark; the request can be sent all the same.
  await page.getByText(text('스파크를 보내면 연결률이 2배 이상 올라가요')).waitFor();
  await page.getByRole('button', { name: `${text('친구 신청')},` }).click();
  await card(liked).waitFor({ state: 'detached' });

  for (const person of people.slice(2)) {
    await passes.first().click();
    await card(person).waitFor({ state: 'detached' });
  }
  await page.getByText(text('이번 추천을 완료했어요')).waitFor();
  if (!page.url().endsWith('/main/home')) throw new Error(page.url());

  later = 14 * hour;
  await leaveAndReturn(app);
  await passes.first().waitFor();

  await page.goto(`${app.url}/station/friend/sent`);
  await page.getByText(liked.nickname).first().waitFor();
});

journey('the themes under the cards show more people', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'F', userState: 'active' });
  const text = textsOf('KR');
  const { page } = await startApp({
    account,
    prepare: (backend) => {
      // Nobody is left for the day's cards.
      const me = personOf({ backend }, account);
      for (const { id } of backend.world.people.all())
        backend.world.passes.add({ userId: me.id, targetUserId: id, at: 0 });
    },
  });
  await page.getByRole('button', { name: '최근 가입한 친구' }).click();
  const cards = page.getByRole('button', { name: / 가입$/ });
  await cards.first().waitFor();
  const before = await settled(() => cards.count());
  const findMore = page.getByRole('button', { name: '친구 더 보기' });
  const pay = page.getByRole('button', { name: text('친구 찾기') });
  let answer = () => undefined as void;
  const isPressedAgain = new Promise<void>((resolve) => (answer = resolve));
  await page.route(/irregular\/theme\/.*\/more$/, async (route) => {
    await isPressedAgain;
    await route.continue();
  });
  await findMore.click();
  await pay.click();
  // Whoever gets impatient isn't sold others as well.
  await pay.waitFor({ state: 'detached' });
  await findMore.click();
  await sleep(1000);
  if (await pay.isVisible()) throw new Error('More people are offered before the first have come');
  answer();
  await until('two more people', async () => (await cards.count()) === before + 2);
});

journey('in a wide window the app is a column with all that covers it', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'F', userState: 'active' });
  const { page } = await startApp({ account, width: 1200 });
  const text = textsOf('KR');
  const like = page.getByRole('button', { name: text('친구 신청') }).first();
  await like.click();
  const sheet = page.getByRole('dialog');
  await sheet.waitFor();
  for (const [name, part] of Object.entries({ card: like, sheet })) {
    const { x = 0, width = 0 } = (await part.boundingBox()) ?? {};
    if (x < 360 || x + width > 840) throw new Error(`The ${name} spans ${x} to ${x + width}`);
  }
});

journey('a low window keeps the like button, also when turned upright', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
  const { page } = await startApp({ account, width: 683, height: 320 });
  const like = page.getByRole('button', { name: textsOf('KR')('친구 신청') }).first();
  const isWideEnough = async () => ((await like.boundingBox())?.width ?? 0) >= 90;
  await until('the button has room in the low window', isWideEnough);
  await page.setViewportSize({ width: 320, height: 683 });
  await until('the button has room upright', isWideEnough);
  await like.click();
  await page.getByRole('dialog').waitFor();
});
