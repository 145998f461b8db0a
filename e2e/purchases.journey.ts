import { setTimeout as sleep } from 'node:timers/promises';

import { acceptLike, rate, sendLike } from '../backend/world/relations';
import { balanceOf } from '../backend/world/wallet';
import type { ConsumableActionType } from '../src/core/api/records/store';
import { wrapPayload } from '../src/core/navigation/routeParams';
import { until } from './support/expect';
import { journey } from './support/journey';
import { meetAnew } from './support/people';
import { openAs, type RunningApp } from './support/startApp';
import { textsOf } from './support/texts';
import { findAccount, leaveAndReturn, mainTabs, personOf } from './support/user';

const text = textsOf('KR');
const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
const other = findAccount({ market: 'KR', gender: 'F', userState: 'active' });

const creditPath = '/api/mirvo/store/v1/item';
const refuseCredits = ({ backend }: RunningApp, times?: number) => {
  backend.controls.faults = [{ method: 'POST', path: creditPath, status: 500, times }];
};

const packOf = ({ page }: RunningApp, amount: number) =>
  page.getByRole('button', { name: new RegExp(`^비스킷 ${amount}개, `) });

/** Pays in the store's own window. */
const pay = ({ page }: RunningApp, answer = '구매') =>
  page.getByRole('dialog').getByRole('button', { name: answer, exact: true }).click();

/** The store belongs to the phone, whoever uses the app there. */
const signInHere = (app: RunningApp, next: typeof account, path: string) =>
  openAs(app, next, path, ['store.purchases']);

/** A chat that waits to be opened by `opener`. */
function befriend(app: RunningApp, opener: typeof account, friend: typeof account) {
  const { world } = app.backend;
  const [me, them] = [personOf(app, opener), personOf(app, friend)];
  sendLike(world, them, me, { category: 'like', path: 'rating', tags: [] });
  const { channelUrl } = acceptLike(world, me, them);
  return `/chat-room?${new URLSearchParams({ chatRoomURI: channelUrl }).toString()}`;
}

/** What was paid for is asked for again when the network is back. */
async function loseNetwork({ context }: RunningApp) {
  await context.setOffline(true);
  await context.setOffline(false);
}

/** The screen shows what the server has, and that is `biscuits`. */
async function seeBalance(app: RunningApp, biscuits: number, who = account) {
  const held = balanceOf(app.backend.world, personOf(app, who));
  if (held !== biscuits) throw new Error(`The server holds ${held} biscuits, not ${biscuits}`);
  await app.page.getByRole('button', { name: `내 비스킷, 비스킷 ${biscuits}개` }).waitFor();
}

/** Until it has gone again, as the next one may say the same. */
async function seeToast({ page }: RunningApp, message: string) {
  await page.getByText(message).waitFor();
  await page.getByText(message).waitFor({ state: 'detached' });
}

journey('a payment is told as it is, whichever step fails', async ({ startApp }) => {
  const app = await startApp({ account, path: '/store' });
  const { page } = app;
  await seeBalance(app, 120);

  // The store can't be told at first that the biscuits have arrived.
  await page.evaluate(() => {
    const write = Storage.prototype.setItem;
    let refusals = 1;
    Storage.prototype.setItem = function (key: string, value: string) {
      if (key === 'store.purchases' && value === '[]' && refusals-- > 0) throw new Error('Busy');
      write.call(this, key, value);
    };
  });
  await packOf(app, 20).click();
  await pay(app);
  await seeToast(app, text('결제가 완료되었어요'));
  await seeBalance(app, 140);

  // The server credits, and then can't tell the new balance.
  app.backend.controls.faults = [
    { method: 'GET', path: '/api/mirvo/store/v1/balance', status: 500 },
  ];
  await packOf(app, 20).click();
  await pay(app);
  await seeToast(app, text('결제가 완료되었어요'));
  await seeBalance(app, 160);
  app.backend.controls.faults = [];

  // The server credits, and its answer gets lost.
  app.backend.controls.faults = [{ method: 'POST', path: creditPath, answerLost: true, times: 1 }];
  await packOf(app, 60).click();
  await pay(app);
  await seeToast(app, text('결제가 완료되었어요'));
  await seeBalance(app, 220);

  // The server is in trouble for some seconds: nobody has to press again.
  refuseCredits(app, 1);
  await packOf(app, 130).click();
  await pay(app);
  await seeToast(app, text('결제가 완료되지 않았어요. 다시 시도해주세요'));
  await seeToast(app, text('비스킷 구매 내역이 복구되었습니다'));
  await seeBalance(app, 350);
});

journey('a pack that the store can not forget is not sold again', async ({ startApp }) => {
  const app = await startApp({ account, path: '/store' });
  await app.page.evaluate(() => {
    const write = Storage.prototype.setItem;
    Storage.prototype.setItem = function (key: string, value: string) {
      if (key === 'store.purchases' && value === '[]') throw new Error('Busy');
      write.call(this, key, value);
    };
  });
  await packOf(app, 20).click();
  await pay(app);
  await seeToast(app, text('결제가 완료되었어요'));
  await packOf(app, 20).click();
  await seeToast(app, text('결제가 완료되지 않았어요. 다시 시도해주세요'));
  await seeBalance(app, 140);
});

for (const [market, later, biscuits] of [
  ['KR', '1분 뒤에 결제', /^비스킷 20개/],
  ['JP', '1分後に支払う', /^ビスケット20枚/],
] as const) {
  journey(`what is paid for later arrives then: ${market}`, async ({ startApp }) => {
    const buyer = findAccount({ market, gender: 'M', userState: 'active' });
    const app = await startApp({ account: buyer, path: '/store' });
    const { page, backend } = app;
    const inMarket = textsOf(market);
    const balance = () => balanceOf(backend.world, personOf(app, buyer));
    const before = balance();
    const pending = inMarket('결제 확인을 기다리고 있어요. 확인되면 자동으로 반영돼요');

    await page.getByRole('button', { name: biscuits }).click();
    await pay(app, later);
    await seeToast(app, pending);
    await page.reload();
    await page.getByRole('button', { name: biscuits }).click();
    await seeToast(app, pending);
    if (balance() !== before) throw new Error('Biscuits have come that nobody has paid for');

    await page.evaluate(() => {
      const held = localStorage.getItem('store.purchases') ?? '';
      localStorage.setItem('store.purchases', held.replace(/"paidAt":\d+/, '"paidAt":0'));
    });
    await loseNetwork(app);
    await seeToast(app, inMarket('비스킷 구매 내역이 복구되었습니다'));
    if (balance() !== before + 20) throw new Error(`The server holds ${balance()} biscuits`);
  });
}

journey('what was paid for arrives later, and at its buyer alone', async ({ startApp }) => {
  const app = await startApp({ account, path: '/store' });
  const { page, backend, url } = app;
  refuseCredits(app);
  await packOf(app, 20).click();
  await pay(app);
  await seeToast(app, text('결제가 완료되지 않았어요. 다시 시도해주세요'));

  const restore = async () => {
    await page.goto(`${url}/setting/account`);
    await page.getByRole('button', { name: text('구매 내역 복구') }).click();
  };
  const signIn = (next: typeof account) => signInHere(app, next, '/store');

  const hers = balanceOf(backend.world, personOf(app, other));
  await signIn(other);
  await seeBalance(app, hers, other);
  await packOf(app, 20).click();
  await seeToast(app, text('다른 계정이 구매한 상품이라 지금은 살 수 없어요'));
  await restore();
  await seeToast(app, text('복구할 비스킷 구매 내역이 없습니다'));

  await signIn(account);
  await seeBalance(app, 120);
  await restore();
  await seeToast(app, text('구매 내역을 복구하지 못했어요. 다시 시도해주세요'));

  await page.goto(`${url}/store`);
  await seeBalance(app, 120);
  backend.controls.faults = [];
  await loseNetwork(app);
  await seeToast(app, text('비스킷 구매 내역이 복구되었습니다'));
  await seeBalance(app, 140);
});

journey('a plan stays with the account that has bought it', async ({ startApp }) => {
  const inJapanese = textsOf('JP');
  const app = await startApp({
    account: findAccount({ phone: '080-0000-1001' }),
    path: '/subscription',
  });
  const subscribe = app.page.getByRole('button', { name: inJapanese('베이직 플랜') });
  await subscribe.click();
  await pay(app, '購入');
  await app.page.getByText(inJapanese('현재 구독')).waitFor();

  await signInHere(app, findAccount({ phone: '080-0000-1002' }), '/subscription');
  for (let presses = 0; presses < 2; presses += 1) {
    await subscribe.click();
    await seeToast(app, inJapanese('다른 계정이 구매한 상품이라 지금은 살 수 없어요'));
  }
});

journey('an impatient finger pays for nothing', async ({ startApp }) => {
  const app = await startApp({ account });
  const { page, backend } = app;
  const me = personOf(app, account);
  const { profileId } = personOf(app, other);
  const card = wrapPayload({ profile: { id: profileId }, from: 'recommendation' });
  await page.goto(`${app.url}/profile-card?${new URLSearchParams(card).toString()}`);
  await page.getByRole('button', { name: text('정말 호감이에요') }).click();

  const ask = page.getByRole('button', { name: text('친구 신청'), exact: true });
  const confirm = page.getByRole('button', { name: `${text('친구 신청')},` });
  const likes = () => backend.world.likes.filter(({ userId }) => userId === me.id).length;
  const before = likes();
  await ask.click();
  const place = await confirm.boundingBox();
  await page.keyboard.press('Escape');
  await confirm.waitFor({ state: 'detached' });
  if (!place) throw new Error('The button has no place');

  backend.controls.faults = [{ path: '/api/mirvo/store/v1/consumable-item', delayMs: 800 }];
  await ask.click();
  for (let taps = 0; taps < 12; taps += 1) {
    await page.touchscreen.tap(place.x + place.width / 2, place.y + place.height / 2);
    await sleep(150);
  }
  if (likes() > before) throw new Error('The finger has paid');
  await confirm.click();
  await until('the like arrives', () => likes() > before);
});

journey('an impatient finger gets out of a sale', async ({ startApp }) => {
  const newcomer = findAccount({ phone: '010-0000-1002' });
  const app = await startApp({ account: newcomer });
  const { page } = app;
  await page.goto(app.url + befriend(app, newcomer, other));
  await page.getByRole('button', { name: text('대화 열기') }).click();
  await page.getByRole('button', { name: text('대화 시작') }).click();
  const later = page.getByRole('button', { name: text('다음에 할게요') });
  await later.waitFor();
  const { height = 0, width = 0 } = page.viewportSize() ?? {};
  await until('the sheet has gone', async () => {
    const [place] = await later.evaluateAll((all) =>
      all.map((one) => one.getBoundingClientRect().y),
    );
    if (place === undefined) return true;
    if (place + 20 < height) await page.touchscreen.tap(width / 2, place + 20);
    return false;
  });
});

journey(
  'a plan that is bought for a chat says so when the chat stays shut',
  async ({ startApp }) => {
    const man = findAccount({ market: 'JP', gender: 'M', userState: 'active' });
    const inJapanese = textsOf('JP');
    const app = await startApp({ account: man });
    const { page, backend } = app;
    const friend = findAccount({ market: 'JP', gender: 'F', userState: 'active' });
    await page.goto(app.url + befriend(app, man, friend));

    const path = '/api/mirvo/relation/v1/connection';
    backend.controls.faults = [{ method: 'PUT', path, status: 500 }];
    await page.getByRole('button', { name: inJapanese('대화 열기') }).click();
    await page.getByRole('button', { name: inJapanese('구독하기') }).click();
    await page.getByRole('button', { name: '購入', exact: true }).click();
    await page.getByText(inJapanese('구독 결제가 완료되었어요')).waitFor();
    await page.getByText(inJapanese('일시적인 오류가 발생했어요')).waitFor();
  },
);

journey('what another device has used up is not paid for without a yes', async ({ startApp }) => {
  const app = await startApp({ account: other });
  const { page, backend, url } = app;
  const me = personOf(app, other);
  const press = (name: string) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();
  const useUp = (action: ConsumableActionType) =>
    backend.world.freeUses.add({ userId: me.id, action, at: backend.world.now() });

  const chat = befriend(app, other, account);
  await page.goto(url + chat);
  const opener = page.getByRole('button', { name: text('대화 열기'), exact: true });
  await opener.waitFor();
  useUp('open_connection');
  await opener.click();
  await page.getByText(text('{{value}}비스킷으로 대화를 시작하시겠어요?', '8')).waitFor();

  const stranger = meetAnew(backend, other, 1).others[0]?.profileId;
  const card = wrapPayload({ profile: { id: stranger }, from: 'recommendation' });
  await page.goto(`${url}/profile-card?${new URLSearchParams(card).toString()}`);
  await press(text('친구 신청'));
  const free = page.getByRole('button', { name: text('무료 친구 신청') });
  await free.waitFor();
  useUp('send_like');
  await free.click();
  await page.getByRole('button', { name: `${text('친구 신청')},` }).waitFor();

  await page.goto(`${url}/my-page/profile/edit`);
  await page.getByRole('button', { name: new RegExp(`^${text('닉네임')}`) }).click();
  await page.getByPlaceholder(text('새 닉네임')).fill('새벽별');
  await press(text('닉네임 변경'));
  await page.getByText(text('{{value}}회 무료로 할 수 있어요', '1')).waitFor();
  useUp('change_nickname');
  await press(text('닉네임 변경'));
  await page.getByText(text('{{value}}비스킷으로 닉네임을 변경하시겠어요?', '12')).waitFor();

  const held = balanceOf(backend.world, me);
  if (held !== 120) throw new Error(`${120 - held} biscuits went without a yes`);
});

journey('a chat is not paid for when the plan has just ended', async ({ startApp }) => {
  const subscriber = findAccount({ phone: '080-0000-1010' });
  const inJapanese = textsOf('JP');
  const app = await startApp({ account: subscriber });
  const { page, backend, url } = app;
  const me = personOf(app, subscriber);
  const friend = findAccount({ market: 'JP', gender: 'F', userState: 'active' });
  await page.goto(url + befriend(app, subscriber, friend));
  const opener = page.getByRole('button', { name: inJapanese('대화 열기'), exact: true });
  await opener.waitFor();
  me.subscription = undefined;
  await opener.click();
  await page.getByRole('button', { name: inJapanese('구독하기') }).waitFor();
  const held = balanceOf(backend.world, me);
  if (held !== 120) throw new Error(`${120 - held} biscuits went without a yes`);
});

journey('a profile is not paid for when the plan has just changed', async ({ startApp }) => {
  const subscriber = findAccount({ phone: '080-0000-1010' });
  const inJapanese = textsOf('JP');
  const app = await startApp({ account: subscriber });
  const { page, backend, url } = app;
  const me = personOf(app, subscriber);
  const changePlan = (planId: number) => Object.assign(me.subscription ?? {}, { planId });
  for (const her of meetAnew(backend, subscriber, 2).others)
    rate(backend.world, her, me, { type: 'up', isQaCard: false });
  for (const { id } of backend.world.unlocks.all()) backend.world.unlocks.remove(id);
  changePlan(2);
  await page.goto(`${url}/station/up/received`);
  const opener = page.getByRole('button', { name: inJapanese('프로필 보기'), exact: true }).first();
  await opener.waitFor();
  await page.waitForLoadState('networkidle');
  await opener.click();
  await page.waitForURL('**/profile-card*');
  await page.goBack();
  await opener.waitFor();

  changePlan(1);
  await opener.click();
  await page.getByText(inJapanese('프로필을 확인할까요?')).waitFor();
  const held = balanceOf(backend.world, me);
  if (held !== 120) throw new Error(`${120 - held} biscuits went without a yes`);
});

for (const [market, phone, wares] of [
  ['KR', '010-0000-1002', '/api/mirvo/store/v1/produce-items'],
  ['JP', '080-0000-1001', '/api/mirvo/store/v1/subscription/plan'],
] as const) {
  journey(`a sale goes on once its wares have been loaded: ${market}`, async ({ startApp }) => {
    const man = findAccount({ phone });
    const inMarket = textsOf(market);
    const app = await startApp({ account: man });
    const { page, backend, url } = app;
    const button = (name: string) => page.getByRole('button', { name });
    backend.controls.faults = [{ path: wares, status: 500 }];
    const friend = findAccount({ market, gender: 'F', userState: 'active' });
    await page.goto(url + befriend(app, man, friend));
    await button(inMarket('대화 열기')).click();
    if (market === 'KR') await button(text('대화 시작')).click();

    const buy = button(inMarket(market === 'KR' ? '구매하기' : '구독하기'));
    const retry = page.getByRole('dialog').getByRole('button', { name: inMarket('다시 시도') });
    await retry.waitFor();
    await buy.click();
    backend.controls.faults = [];
    await retry.click();
    await page.getByRole('radio', { checked: true }).waitFor();
    await buy.click();
    await pay(app, market === 'KR' ? '구매' : '購入');
    await page
      .getByText(inMarket(market === 'KR' ? '결제가 완료되었어요' : '구독 결제가 완료되었어요'))
      .waitFor();
  });
}

journey('a notice that comes during a purchase outlasts the sale', async ({ startApp }) => {
  const newcomer = findAccount({ phone: '010-0000-1002' });
  const app = await startApp({ account: newcomer });
  const { page, backend } = app;
  const me = personOf(app, newcomer);
  const press = (name: string) => page.getByRole('button', { name }).last().click();
  befriend(app, newcomer, other);
  await mainTabs(app)
    .getByRole('tab', { name: text('대화') })
    .click();
  await page.getByText(personOf(app, other).nickname).first().click();
  await press(text('대화 열기'));
  await press(text('대화 시작'));
  await press(text('구매하기'));

  await page.getByRole('button', { name: '구매', exact: true }).waitFor();
  backend.world.messages.add({ userId: me.id, type: 'image_required', descriptions: [] });
  await leaveAndReturn(app);
  const notice = page.getByText(text('사진 변경이 반려되었어요'));
  await notice.waitFor();
  await pay(app);
  await seeToast(app, text('결제가 완료되었어요'));
  if (!(await notice.isVisible())) throw new Error('The notice is gone');
  await press(text('프로필 수정하기'));
  await page.waitForURL('**/profile/profileImage/edit');
});

journey('the store offers another try when it can not be loaded', async ({ startApp }) => {
  const app = await startApp({
    account,
    path: '/store',
    prepare: ({ controls }) => {
      controls.faults = [{ path: '/api/mirvo/store', status: 500 }];
    },
  });
  const retry = app.page.getByRole('button', { name: text('다시 시도') });
  await retry.waitFor();
  app.backend.controls.faults = [];
  await retry.click();
  await seeBalance(app, 120);
  await packOf(app, 20).waitFor();
});
