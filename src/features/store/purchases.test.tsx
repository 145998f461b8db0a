import { act } from '@testing-library/react-native';

import { userEvent } from '@/core/analytics';
import { initI18n } from '@/core/i18n';
import type { StorePurchase } from '@/platform/billing/types';

import { createTestStore, refusal } from './__tests__/createTestStore';
import { billing, reportError } from './__tests__/testBilling';

jest.mock('@/platform/billing', () => jest.requireActual('./__tests__/testBilling'));

const pack: StorePurchase = {
  productId: 'tolvane_point_20',
  transactionId: 'GPA.1',
  purchaseToken: 'secret-token',
  dataAndroid: 'signed-data',
};
const plan: StorePurchase = { ...pack, productId: 'tolvane_chatplan_basic' };

const done = '결제가 완료되었어요';
const failed = '결제가 완료되지 않았어요. 다시 시도해주세요';

const log = jest.spyOn(userEvent, 'log').mockReturnValue();
const logPurchase = jest.spyOn(userEvent, 'logPurchase').mockReturnValue();
const loggedEvents = () => log.mock.calls.map(([name]) => name);

beforeAll(() => initI18n('ko'));
beforeEach(() => jest.clearAllMocks());

/** A server call that ends when the test says so. */
function hold<Result>(call: jest.Mock<Promise<Result>, never[]>, result: Result) {
  let goOn = () => undefined as void;
  call.mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        goOn = () => resolve(result);
      }),
  );
  return () => act(async () => goOn());
}

test('a pack is credited by the server before the store forgets the purchase', async () => {
  const store = await createTestStore();
  await store.buyPack();
  expect(store.now().isProcessing).toBe(true);
  const credit = hold(store.server.postItem as never, {
    data: { purchasedBalanceAmount: 20, updatedBalanceAmount: 80 },
  });
  await store.reportPurchase(pack);
  expect(store.server.postItem.mock.lastCall?.[0]).toEqual({
    itemCategory: 'point',
    itemId: 1,
    receiptType: 'google_play_store',
    receiptCode: 'GPA.1',
    receiptDetail: 'signed-data',
  });
  expect(billing.finishTransaction).not.toHaveBeenCalled();

  await credit();
  expect(billing.finishTransaction).toHaveBeenCalledWith(pack, { isConsumable: true });
  expect(store.outcome.onSuccess).toHaveBeenCalledWith(pack);
  expect(store.toasts()).toEqual([done]);
  expect(store.now().isProcessing).toBe(false);
  expect(store.server.getStoreBalances).toHaveBeenCalled();
  expect(loggedEvents()).toEqual(['request_purchase', 'verification_purchase']);
  expect(logPurchase).toHaveBeenCalledTimes(1);
});

test.each([
  ['a cancel is no failure', 'user-cancelled', [], ['request_purchase']],
  [
    'an error of the store is told',
    'network-error',
    [failed],
    ['request_purchase', 'fail_purchase'],
  ],
])('%s', async (_, code, toasts, events) => {
  const store = await createTestStore();
  await store.buyPack();
  await store.reportError(code);
  expect(store.outcome.onError).toHaveBeenCalledWith(expect.objectContaining({ code }));
  expect(store.toasts()).toEqual(toasts);
  expect(loggedEvents()).toEqual(events);
  expect(store.now().isProcessing).toBe(false);
});

test('an error that the store reports as an event and as the end of its request counts once', async () => {
  const store = await createTestStore();
  const error = { code: 'network-error', message: '' };
  billing.requestPurchase.mockImplementationOnce(async () => {
    await store.reportError(error.code);
    throw Object.assign(new Error(), error);
  });
  await store.buyPack();
  expect(store.outcome.onError).toHaveBeenCalledTimes(1);
  expect(store.toasts()).toEqual([failed]);
});

test('a pack that the store could not be asked for does not keep a plan from its end', async () => {
  const store = await createTestStore();
  billing.requestPurchase.mockRejectedValueOnce(new Error('The store is not ready'));
  await store.buyPack();
  store.outcome.onError.mockClear();
  await store.buyPlan(plan.productId);
  await store.reportError('user-cancelled');
  expect(store.outcome.onError).toHaveBeenCalledTimes(1);
  expect(store.now().isProcessing).toBe(false);
});

test.each([
  ['credited before', refusal('duplicate_error'), true],
  ['pending', refusal('invalid_request_error', 'purchase_is_either_pending_or_canceled'), true],
  ['another item', refusal('invalid_request_error'), false],
  ['no network', new Error('Network Error'), false],
])('a pack that the server refuses (%s)', async (_, error, isSettled) => {
  const store = await createTestStore();
  await store.buyPack();
  store.server.postItem.mockRejectedValueOnce(error);
  await store.reportPurchase(pack);
  // What the server has not credited must stay with the store, or it is lost.
  expect(billing.finishTransaction).toHaveBeenCalledTimes(isSettled ? 1 : 0);
  expect(store.outcome.onUnanswered).toHaveBeenCalledTimes(isSettled ? 1 : 0);
  expect(store.outcome.onError).toHaveBeenCalledTimes(isSettled ? 0 : 1);
  expect(store.outcome.onSuccess).not.toHaveBeenCalled();
  expect(store.toasts()).toEqual(isSettled ? [] : [failed]);
  expect(store.now().isProcessing).toBe(false);
  expect(loggedEvents()).toContain('fail_purchase');
});

test('a purchase that the store reports twice is sent once', async () => {
  const store = await createTestStore();
  const credit = hold(store.server.postItem as never, { data: {} });
  await store.reportPurchase(pack);
  await store.reportPurchase(pack);
  await credit();
  expect(store.server.postItem).toHaveBeenCalledTimes(1);
});

test('a purchase that comes before the products waits for them', async () => {
  const showProducts = hold(billing.fetchProducts as never, [
    { id: 'tolvane_point_20', platform: 'android', title: '' },
  ]);
  const store = await createTestStore();
  await store.reportPurchase(pack);
  expect(store.server.postItem).not.toHaveBeenCalled();
  await showProducts();
  expect(store.server.postItem).toHaveBeenCalledTimes(1);
});

test('one purchase runs at a time, also for a quick second press', async () => {
  const store = await createTestStore();
  await Promise.all([store.buyPack(), store.buyPack()]);
  expect(billing.requestPurchase).toHaveBeenCalledTimes(1);
  expect(store.outcome.onUnanswered).toHaveBeenCalledTimes(1);
});

test('a pack that the store still holds is restored in silence when it refuses to sell it again', async () => {
  const store = await createTestStore();
  await store.buyPack();
  billing.getAvailablePurchases.mockResolvedValueOnce([pack, plan]);
  await store.reportError('already-owned');
  expect(store.server.postItem).toHaveBeenCalledTimes(1);
  expect(store.server.postStoreSubscription).not.toHaveBeenCalled();
  expect(billing.finishTransaction).toHaveBeenCalledWith(pack, { isConsumable: true });
  expect(store.toasts()).toEqual([failed]);
});

test('a user who pays while an older purchase is restored hears of the own one', async () => {
  const store = await createTestStore();
  await store.buyPack();
  billing.getAvailablePurchases.mockResolvedValueOnce([{ ...pack, transactionId: 'GPA.0' }]);
  await store.restore({ isUserInitiated: false, restoreConsumable: true });
  expect(store.outcome.onSuccess).not.toHaveBeenCalled();
  expect(store.now().isProcessing).toBe(true);
  await store.reportPurchase(pack);
  expect(store.outcome.onSuccess).toHaveBeenCalledWith(pack);
  expect(store.now().isProcessing).toBe(false);
});

test('a plan starts at the server, and replaces the one that runs', async () => {
  const store = await createTestStore({ planId: 1 });
  await store.buyPlan('tolvane_chatplan_basic');
  expect(billing.requestPurchase).toHaveBeenCalledWith(
    expect.objectContaining({
      type: 'subs',
      request: expect.objectContaining({
        google: expect.objectContaining({ purchaseToken: 'running' }),
      }),
    }),
  );
  await store.reportPurchase(plan);
  expect(store.server.postStoreSubscription).toHaveBeenCalledWith({
    planId: 2,
    transactionToken: 'secret-token',
  });
  expect(billing.finishTransaction).toHaveBeenCalledWith(plan, { isConsumable: false });
  expect(store.toasts()).toEqual(['구독 결제가 완료되었어요']);
  expect(store.now().context.subscription.subscribedProduct?.iapItem.id).toBe(plan.productId);
});

test.each([
  ['a lower plan that starts later', undefined, ['구독 결제가 완료되었어요']],
  ['a cancel of it', 'user-cancelled', []],
])('the store reports no purchase: %s', async (_, code, toasts) => {
  const store = await createTestStore({ planId: 2 });
  billing.requestPurchase.mockImplementationOnce(async () => {
    if (code) setTimeout(() => reportError({ code }), 100);
    return 'unreported';
  });
  await store.buyPlan('tolvane_chatplan');
  expect(store.toasts()).toEqual(toasts);
  expect(store.outcome.onSuccess).toHaveBeenCalledTimes(code ? 0 : 1);
  expect(store.now().isProcessing).toBe(false);
});

test('a plan that the server refuses is a failure in any case', async () => {
  const store = await createTestStore();
  await store.buyPlan(plan.productId);
  store.server.postStoreSubscription.mockRejectedValueOnce(refusal('duplicate_error'));
  await store.reportPurchase(plan);
  expect(billing.finishTransaction).not.toHaveBeenCalled();
  expect(store.outcome.onError).toHaveBeenCalled();
  expect(store.toasts()).toEqual([failed]);
});

describe('restoring at the wish of the user', () => {
  const everything = { isUserInitiated: true, restoreConsumable: true, restoreSubscription: true };
  const nothingFound = '복구할 구매 내역이 없습니다';
  const restored = '구매 내역이 복구되었습니다';
  const registered = { ...plan, purchaseToken: 'running' };

  test.each<[string, StorePurchase[], number | undefined, string[]]>([
    ['nothing', [], undefined, ['복구할 비스킷 구매 내역이 없습니다', nothingFound]],
    [
      'a pack and a plan',
      [pack, { ...plan, transactionId: 'GPA.2' }],
      undefined,
      [`비스킷 ${restored}`, restored],
    ],
    ['a plan that the store waits to hear of', [registered], 2, [restored]],
    [
      'a plan that is settled',
      [{ ...registered, isAcknowledged: true }],
      2,
      ['이미 구매 내역이 적용되었습니다'],
    ],
    ['a plan of somebody else', [plan], 2, [nothingFound]],
  ])('%s', async (_, held, planId, messages) => {
    const store = await createTestStore({ planId });
    billing.getAvailablePurchases.mockResolvedValueOnce(held);
    await store.restore(everything);
    expect(store.toasts().slice(-messages.length)).toEqual(messages);
    expect(store.server.postStoreSubscription).toHaveBeenCalledTimes(
      messages.includes(restored) && !planId ? 1 : 0,
    );
  });

  test('who is offered no plan hears nothing of plans', async () => {
    const store = await createTestStore({ isSubscriptionAvailable: false });
    billing.getAvailablePurchases.mockResolvedValueOnce([plan]);
    await store.restore(everything);
    expect(store.toasts()).toEqual(['복구할 비스킷 구매 내역이 없습니다']);
  });
});

test('no event carries a token', async () => {
  const store = await createTestStore();
  billing.getAvailablePurchases.mockResolvedValueOnce([pack, plan]);
  store.server.postItem.mockRejectedValueOnce(refusal('unknown'));
  await store.restore({
    isUserInitiated: true,
    restoreConsumable: true,
    restoreSubscription: true,
  });
  expect(loggedEvents()).toContain('restore_consumable');
  expect(JSON.stringify(log.mock.calls)).not.toMatch(/secret-token|signed-data/);
});
