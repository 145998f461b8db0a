import { rate, sendLike, viewProfile } from '../backend/world/relations';
import { journey } from './support/journey';
import { meetAnew } from './support/people';
import type { RunningApp } from './support/startApp';
import { textsOf } from './support/texts';
import { findAccount, mainTabs, personOf } from './support/user';

const text = textsOf('KR');

/** Walks between the tabs without loading the page anew. */
function createWalk(app: RunningApp) {
  const { page } = app;
  const person = (nickname: string) =>
    page.getByRole('button', { name: nickname, exact: true }).filter({ visible: true });
  return {
    person,
    openTab: (name: string) => mainTabs(app).getByRole('tab', { name }).click(),
    /** The screen is there once it shows `present`. */
    async expectOnly(present: string, ...absent: string[]) {
      await person(present).first().waitFor();
      for (const nickname of absent)
        if ((await person(nickname).count()) > 0) throw new Error(`${nickname} is still there`);
    },
    async block(nickname: string) {
      await person(nickname).first().click();
      await page.getByRole('button', { name: text('더보기') }).click();
      await page.getByRole('button', { name: text('차단하기') }).click();
      await page.getByText(text('차단하시겠어요?')).waitFor();
      await page.getByRole('button', { name: text('차단하기') }).click();
      // Under the profile card nobody can be seen either.
      await page.waitForURL(/\/main\//);
      await person(nickname).first().waitFor({ state: 'detached' });
    },
  };
}

journey('whom a man likes, accepts or blocks leaves all his other lists', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
  let names: string[] = [];
  const app = await startApp({
    account,
    prepare: (backend) => {
      const { me, others } = meetAnew(backend, account, 4);
      const [liked, accepted, blocked, untouched] = others;
      if (!liked || !accepted || !blocked || !untouched) throw new Error('Too few women');
      for (const her of [liked, blocked, untouched]) {
        rate(backend.world, her, me, { type: 'up', isQaCard: false });
        viewProfile(backend.world, her, me, 'nearby');
      }
      sendLike(backend.world, accepted, me, { category: 'like', path: 'etc', tags: [] });
      names = others.map(({ nickname }) => nickname);
    },
  });
  const { page } = app;
  const [liked = '', accepted = '', blocked = '', untouched = ''] = names;
  const { person, openTab, expectOnly, block } = createWalk(app);
  await person(liked).first().waitFor();

  await openTab(text('스테이션'));
  await page.getByRole('button', { name: text('수락하기') }).click();
  await person(accepted).first().waitFor({ state: 'detached' });

  await openTab(text('홈'));
  await expectOnly(liked, accepted);
  await page
    .getByRole('button', { name: text('친구 신청') })
    .first()
    .click();
  await page.getByRole('button', { name: `${text('친구 신청')},` }).click();
  await person(liked).first().waitFor({ state: 'detached' });
  await block(blocked);
  await expectOnly(untouched, liked, accepted, blocked);

  await openTab(text('스테이션'));
  await expectOnly(untouched, liked, accepted, blocked);
  await openTab(text('대화'));
  await page.getByText(accepted).first().waitFor();
});

journey(
  'whom a woman passes, sparks, rates or blocks is in the right lists alone',
  async ({ startApp }) => {
    const account = findAccount({ market: 'KR', gender: 'F', userState: 'active' });
    let names: string[] = [];
    const app = await startApp({
      account,
      path: '/main/station/received',
      prepare: (backend) => {
        const { me, others } = meetAnew(backend, account, 4);
        const [passed, sparked, blocked, untouched] = others;
        if (!passed || !sparked || !blocked || !untouched) throw new Error('Too few men');
        sendLike(backend.world, passed, me, { category: 'like', path: 'etc', tags: [] });
        for (const him of [sparked, blocked, untouched])
          rate(backend.world, him, me, { type: 'up', isQaCard: false });
        names = others.map(({ nickname }) => nickname);
      },
    });
    const { page } = app;
    const [passed = '', sparked = '', blocked = '', untouched = ''] = names;
    const { person, openTab, expectOnly, block } = createWalk(app);
    await person(passed).first().waitFor();
    await page
      .getByRole('button', { name: text('넘기기') })
      .first()
      .click();
    await person(passed).first().waitFor({ state: 'detached' });
    await block(blocked);

    await openTab(text('홈'));
    // Who was only passed in the station can still be met.
    await expectOnly(passed, blocked);
    await page
      .getByRole('button', { name: text('넘기기') })
      .first()
      .click();
    await person(passed).first().waitFor({ state: 'detached' });
    await page
      .getByRole('button', { name: text('스파크'), exact: true })
      .first()
      .click();
    await page.getByRole('button', { name: `${text('스파크')},` }).click();
    await person(sparked).first().waitFor({ state: 'detached' });

    await openTab(text('스테이션'));
    await expectOnly(untouched, passed, sparked, blocked);
    await person(untouched).first().click();
    await page.getByRole('button', { name: '별 5개 중 5개' }).click();
    await page.getByText(text('으로 평가했어요')).waitFor();
    await page.getByRole('button', { name: text('뒤로 가기') }).click();
    await page.getByRole('tab', { name: text('보낸 관심') }).click();
    await person(sparked).first().waitFor();
    await person(untouched).first().waitFor();
  },
);

journey(
  'whoever is gone leaves the lists once the server has refused a like',
  async ({ startApp }) => {
    const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
    let names: string[] = [];
    const app = await startApp({
      account,
      prepare: (backend) => {
        names = meetAnew(backend, account, 2).others.map(({ nickname }) => nickname);
      },
    });
    const { page, backend } = app;
    const [gone = '', other = ''] = names;
    const { person, expectOnly } = createWalk(app);
    await person(gone).first().waitFor();
    const her = backend.world.people.find(({ nickname }) => nickname === gone);
    backend.world.blocks.add({
      userId: her?.id ?? 0,
      targetUserId: personOf(app, account).id,
      at: backend.world.now(),
    });

    await page
      .getByRole('button', { name: text('친구 신청') })
      .first()
      .click();
    await page.getByRole('button', { name: `${text('친구 신청')},` }).click();
    await person(gone).first().waitFor({ state: 'detached' });
    await expectOnly(other, gone);
  },
);
