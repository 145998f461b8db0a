import type { Account } from '../backend/accounts';
import { rate, sendLike } from '../backend/world/relations';
import { balanceOf } from '../backend/world/wallet';
import { until } from './support/expect';
import { journey } from './support/journey';
import { logIn, loginSteps } from './support/login';
import { meetAnew } from './support/people';
import type { RunningApp } from './support/startApp';
import { textsOf } from './support/texts';
import { findAccount, mainTabs, personOf } from './support/user';

/**
 * The server carries out what the user asks for, and its answer gets lost on the way: each write has to end
 * well all the same, stand on the server once and cost its price once.
 */
type Write = {
  /** Method and start of the path of the call. */
  call: readonly [method: string, path: string];
  press: () => Promise<unknown>;
  /** For what may be sent again: how the user does so after having read that it failed. */
  pressAgain?: () => Promise<unknown>;
  /** What the user sees in the end. */
  ends: () => Promise<unknown>;
  /** How many of it the server has. */
  count: () => number;
  price?: number;
};

async function walk(app: RunningApp, account: Account, writes: Record<string, Write>) {
  const { backend, page } = app;
  const text = textsOf(account.market);
  const me = personOf(app, account);
  const failure = page
    .getByText(text('일시적인 오류가 발생했어요'))
    .or(page.getByText(text('잠시 후 다시 시도해주세요')))
    .or(page.getByText(text('지인 차단 이용이 불가능합니다')));
  for (const [name, write] of Object.entries(writes)) {
    const { call, press, pressAgain, ends, count, price = 0 } = write;
    const before = { count: count(), balance: balanceOf(backend.world, me) };
    const [method, path] = call;
    // The app itself asks once more for what it may repeat.
    const fault = { method, path, answerLost: true, times: pressAgain ? 2 : 1 };
    backend.controls.faults = [fault];
    try {
      await press();
      await until('its answers are lost', () => fault.times === 0);
      if (pressAgain) {
        await failure.first().waitFor();
        await pressAgain();
      }
      await ends();
      const made = count() - before.count;
      if (made !== 1) throw new Error(`The server has it ${made} times`);
      const paid = before.balance - balanceOf(backend.world, me);
      if (paid !== price) throw new Error(`It has cost ${paid}, not ${price}`);
    } catch (error) {
      throw new Error(`${name}: ${String(error)}`, { cause: error });
    }
  }
  backend.controls.faults = [];
}

for (const market of ['KR', 'JP'] as const) {
  const account = findAccount({ market, gender: 'M', userState: 'active' });
  const text = textsOf(market);

  journey(`what a man does to people survives lost answers (${market})`, async ({ startApp }) => {
    let names: string[] = [];
    const app = await startApp({
      account,
      prepare: (backend) => {
        const { me, others } = meetAnew(backend, account, 5);
        const [, , , accepted, passed] = others;
        if (!accepted || !passed) throw new Error('Too few women');
        sendLike(backend.world, accepted, me, { category: 'like', path: 'etc', tags: [] });
        rate(backend.world, passed, me, { type: 'up', isQaCard: false });
        names = others.map(({ nickname }) => nickname);
      },
    });
    const { page, backend } = app;
    const { world } = backend;
    const [passed = '', liked = '', blocked = '', accepted = ''] = names;
    const me = personOf(app, account);
    const person = (nickname: string) =>
      page.getByRole('button', { name: nickname, exact: true }).filter({ visible: true }).first();
    const leaves = (nickname: string) => () => person(nickname).waitFor({ state: 'detached' });
    const press = (name: string) =>
      page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click();
    const isMine = ({ userId }: { userId: number }) => userId === me.id;
    const openTab = (name: string) => mainTabs(app).getByRole('tab', { name }).click();
    await person(passed).waitFor();

    await walk(app, account, {
      'passing a card': {
        call: ['POST', '/api/mirvo/match/v1/card/pass'],
        press: () => press(text('넘기기')),
        ends: leaves(passed),
        count: () => new Set(world.passes.filter(isMine).map((pass) => pass.targetUserId)).size,
      },
      'a like': {
        call: ['POST', '/api/mirvo/relation/v1/like'],
        press: async () => {
          await press(text('친구 신청'));
          await page.getByRole('button', { name: `${text('친구 신청')},` }).click();
        },
        ends: leaves(liked),
        count: () => world.likes.filter(isMine).length,
        price: 4,
      },
      'a block': {
        call: ['POST', '/api/mirvo/user/v1/block'],
        press: async () => {
          await person(blocked).click();
          await press(text('더보기'));
          await press(text('차단하기'));
          await page.getByText(text('차단하시겠어요?')).waitFor();
          await press(text('차단하기'));
        },
        pressAgain: async () => {
          // A press that follows too fast is not taken.
          await page.waitForTimeout(350);
          await press(text('차단하기'));
        },
        ends: async () => {
          await page.getByText(text('차단하시겠어요?')).waitFor({ state: 'hidden' });
          await leaves(blocked)();
        },
        count: () => world.blocks.filter(isMine).length,
      },
      'an accepted like': {
        call: ['POST', '/api/mirvo/relation/v1/like'],
        press: async () => {
          await openTab(text('스테이션'));
          await press(text('수락하기'));
        },
        ends: leaves(accepted),
        count: () => world.connections.filter(({ userIds }) => userIds.includes(me.id)).length,
      },
      'a like taken back': {
        call: ['DELETE', '/api/mirvo/relation/v1/station/send-like'],
        press: async () => {
          await page.getByRole('tab', { name: text('보낸 관심') }).click();
          await press(text('삭제'));
        },
        pressAgain: () => press(text('삭제')),
        ends: leaves(liked),
        count: () => world.likes.filter((like) => like.hiddenFrom.includes(me.id)).length,
      },
    });
  });

  journey(`what belongs to the account survives lost answers (${market})`, async ({ startApp }) => {
    const app = await startApp({
      account,
      path: '/setting',
      prepare: (backend) => {
        const { id: userId } = personOf({ backend }, account);
        const { freeUses, now } = backend.world;
        freeUses.add({ userId, action: 'change_nickname', at: now() });
      },
    });
    const { page, url, backend } = app;
    const me = personOf(app, account);
    const button = (name: string | RegExp) =>
      page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
    const nickname = market === 'KR' ? '새벽별' : 'あけぼし';
    const choice = page.getByRole('switch', { name: text('대화 메시지'), exact: true });
    page.on('dialog', (question) => void question.accept());

    // Its path begins like that of the settings.
    await until('the push token has been sent', () =>
      backend.controls.calls.some(({ path }) => path.endsWith('notification-token')),
    );

    await walk(app, account, {
      'a setting': {
        call: ['PUT', '/api/mirvo/user/v1/setting'],
        press: () => choice.click(),
        pressAgain: async () => {
          await until('the switch is back', () => choice.isChecked());
          await choice.click();
        },
        ends: () => until('it is off', async () => !(await choice.isChecked())),
        count: () => (me.settings.newMessageConnection ? 0 : 1),
      },
      'blocked contacts': {
        call: ['POST', '/api/mirvo/user/v1/block/friend'],
        press: async () => {
          await page.goto(`${url}/blocking-friend`);
          await button(text('차단하기')).click();
          await page
            .getByRole('dialog')
            .getByRole('button', { name: text('차단하기') })
            .click();
        },
        pressAgain: () =>
          page
            .getByRole('dialog')
            .getByRole('button', { name: text('차단하기') })
            .click(),
        ends: () => button(text('업데이트')).waitFor(),
        count: () => (me.blockedPhones.length === 3 ? 1 : 0),
      },
      'a new nickname': {
        call: ['PUT', '/api/mirvo/user/v1/profile'],
        press: async () => {
          await page.goto(`${url}/my-page/profile/edit`);
          await button(new RegExp(`^${text('닉네임')}, `)).click();
          await page.getByPlaceholder(text('새 닉네임')).fill(nickname);
          await button(text('닉네임 변경')).click();
          await page
            .getByRole('dialog')
            .getByRole('button', { name: text('닉네임 변경') })
            .click();
        },
        ends: () => button(`${text('닉네임')}, ${nickname}`).waitFor(),
        count: () => (me.nickname === nickname ? 1 : 0),
        price: 12,
      },
    });
  });

  journey(
    `an account can be restored though the answer is lost (${market})`,
    async ({ startApp }) => {
      const leaving = findAccount({ market, userState: 'delete_pending' });
      const app = await startApp({ market });
      await logIn(app, leaving);
      await walk(app, leaving, {
        restoring: {
          call: ['POST', '/api/mirvo/user/v1/delete/cancel'],
          press: () => app.page.getByRole('button', { name: text('삭제 취소하기') }).click(),
          ends: () => mainTabs(app).waitFor(),
          count: () => (personOf(app, leaving).userState === 'delete_pending' ? 0 : 1),
        },
      });
    },
  );
}

journey('paid people show though the answer is lost', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
  const app = await startApp({ account, path: '/irregular-recommendation?theme=recently_join' });
  const { page, backend } = app;
  const cards = page.getByRole('button', { name: / 가입$/ });
  await cards.first().waitFor();
  const before = await cards.count();
  const bought = () => backend.world.themeMore.all().reduce((sum, { count }) => sum + count, 0);
  await walk(app, account, {
    'more friends of a theme': {
      call: ['POST', '/api/mirvo/recommendation/v1/irregular/theme'],
      press: async () => {
        await page.getByRole('button', { name: '친구 더 보기' }).click();
        await page.getByRole('button', { name: '친구 찾기' }).click();
      },
      ends: () => until('two more people', async () => (await cards.count()) === before + 2),
      count: () => bought() / 2,
      price: 2,
    },
  });
});

journey('a code whose answer was lost is asked for anew', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
  const app = await startApp();
  const steps = loginSteps(app);
  app.backend.controls.faults = [
    { path: '/api/mirvo/auth/v1/sign-in', answerLost: true, times: 1 },
  ];
  await logIn(app, account);
  await steps.answerSheet('로그인에 실패했어요', '확인');
  await steps.enterCode();
  await app.page.getByRole('heading', { name: '인증 시간이 만료됐어요' }).waitFor();
  await steps.button('인증번호 받기').click();
  await steps.enterCode();
  await mainTabs(app).waitFor();
});
