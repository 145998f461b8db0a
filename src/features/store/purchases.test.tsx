import { act } from '@testing-library/react-native';

import { userEvent } from '@/core/analytics';
import { initI18n } from '@/core/i18n';
import type { PurchaseAnswer, StorePurchase } from '@/platform/billing/types';

import { createTestStore, refusal } from './__tests__/createTestStore';
import { billing } from './__tests__/testBilling';

jest.mock('@/platform/billing', () => jest.requireActual('./__tests__/testBilling'));
jest.mock('@/core/sleep', () => ({ sleep: async () => undefined }));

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

/** A call that ends when the test says so. */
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
  expect(store.ends()).toEqual(['bought']);
  expect(store.toasts()).toEqual([done]);
  expect(store.now().isProcessing).toBe(false);
  expect(loggedEvents()).toEqual(['request_purchase', 'verification_purchase']);
  expect(logPurchase).toHaveBeenCalledTimes(1);
});

test.each([
  ['a cancel is no failure', 'user-cancelled', 'cancelled', [], ['request_purchase']],
  [
    'an error of the store is told',
    'network-error',
    'failed',
    [failed],
    ['request_purchase', 'fail_purchase'],
  ],
])('%s', async (_, code, end, toasts, events) => {
  const store = await createTestStore();
  await store.buyPack();
  await store.refusePurchase(code);
  expect(store.ends()).toEqual([end]);
  expect(store.toasts()).toEqual(toasts);
  expect(loggedEvents()).toEqual(events);
});

test('a store that breaks is told as a failure', async () => {
  const store = await createTestStore();
  billing.requestPurchase.mockRejectedValueOnce(new Error('No connection'));
  await store.buyPack();
  expect(store.ends()).toEqual(['failed']);
  expect(store.toasts()).toEqual([failed]);
});

const call = (status?: number) =>
  Object.assign(new Error('Network Error'), { isAxiosError: true, response: status && { status } });

test.each([
  ['known before', refusal('duplicate_error'), 1, 'bought', [done]],
  [
    'pending',
    refusal('invalid_request_error', 'purchase_is_either_pending_or_canceled'),
    1,
    'void',
    [],
  ],
  ['another item', refusal('invalid_request_error'), 1, 'refused', [failed]],
  ['a fault of the server', call(500), 1, 'refused', [failed]],
  ['no answer', call(), 2, 'bought', [done]],
  ['an unreadable answer', call(200), 2, 'bought', [done]],
  ['the answer of a gateway', call(502), 2, 'bought', [done]],
])("the server's word on a pack: %s", async (_, error, calls, end, toasts) => {
  const store = await createTestStore();
  await store.buyPack();
  store.server.postItem.mockRejectedValueOnce(error);
  await store.reportPurchase(pack);
  expect(store.ends()).toEqual([end]);
  expect(store.server.postItem).toHaveBeenCalledTimes(calls);
  expect(store.toasts()).toEqual(toasts);
  // What the server has not credited must stay with the store, or it is lost.
  expect(billing.finishTransaction).toHaveBeenCalledTimes(end === 'refused' ? 0 : 1);
});

test('who can not know whether the biscuits have come is not told that they have not', async () => {
  const store = await createTestStore();
  await store.buyPack();
  store.server.postItem.mockRejectedValue(call());
  await store.reportPurchase(pack);
  expect(store.toasts()).toEqual(['결제 결과를 확인하지 못했어요. 다시 시도해주세요']);
});

test('what an earlier run has left comes with the start, once the products are known', async () => {
  billing.getAvailablePurchases.mockResolvedValueOnce([pack, { ...pack, buyer: 'somebody else' }]);
  const showProducts = hold(billing.fetchProducts as never, [
    { id: 'tolvane_point_20', platform: 'android', title: '' },
  ]);
  const store = await createTestStore();
  expect(store.server.postItem).not.toHaveBeenCalled();
  await showProducts();
  expect(store.server.postItem).toHaveBeenCalledTimes(1);
  expect(store.toasts()).toEqual(['비스킷 구매 내역이 복구되었습니다']);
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
    'KR:1',
  );
  await store.reportPurchase(plan);
  expect(store.server.postStoreSubscription).toHaveBeenCalledWith({
    planId: 2,
    transactionToken: 'secret-token',
  });
  expect(billing.finishTransaction).toHaveBeenCalledWith(plan, { isConsumable: false });
  expect(store.toasts()).toEqual(['구독 결제가 완료되었어요']);
  expect(store.now().subscription.subscribedProduct?.iapItem.id).toBe(plan.productId);
});

test('a sale that began before the plans were there replaces the one that runs too', async () => {
  const store = await createTestStore({ planId: 1, arePlansKnown: false });
  const { buyPlan, subscription } = store.now();
  expect(subscription.products).toEqual([]);
  await act(() => subscription.plansQuery.refetch());
  const [higher] = store.now().subscription.upgradeableProducts;
  await act(async () => void (higher && buyPlan(higher, { source: 'subscription_dialog' })));
  expect(billing.requestPurchase.mock.lastCall).toMatchObject([
    { request: { google: { purchaseToken: 'running' } } },
    'KR:1',
  ]);
});

test('a plan shows at once, whatever was asked of the server before it was paid for', async () => {
  const store = await createTestStore();
  await store.buyPlan(plan.productId);
  // As the store's window closes, the app is in front again.
  const answerLate = hold(store.server.getStoreSubscription as never, {
    data: { hasActiveSubscription: false },
  });
  await act(async () => void store.now().subscription.refetchSubscriptionStatus());
  await store.reportPurchase(plan);
  await answerLate();
  expect(store.ends()).toEqual(['bought']);
  expect(store.now().subscription.isSubscribed).toBe(true);
});

test('a plan is sold once the server has said which one runs, and replaces that', async () => {
  const store = await createTestStore({ isStatusKnown: false });
  await store.buyPlan(plan.productId);
  expect(billing.requestPurchase).not.toHaveBeenCalled();
  expect(store.toasts()).toEqual([failed]);

  const subscription = { planId: 1, transactionToken: 'unheard' };
  store.server.getStoreSubscription.mockResolvedValueOnce({
    data: { hasActiveSubscription: true, subscription },
  });
  await store.buyPlan(plan.productId);
  expect(billing.requestPurchase).toHaveBeenCalledWith(
    expect.objectContaining({
      request: expect.objectContaining({
        google: expect.objectContaining({ purchaseToken: 'unheard' }),
      }),
    }),
    'KR:1',
  );
});

test.each<[string, PurchaseAnswer, string, string]>([
  ['a lower plan that starts later', { isScheduled: true }, 'bought', '구독 결제가 완료되었어요'],
  [
    'a plan that the parents have to allow',
    { purchase: { ...plan, isPending: true } },
    'pending',
    '결제 확인을 기다리고 있어요. 확인되면 자동으로 반영돼요',
  ],
  [
    "another user's plan",
    { purchase: { ...plan, buyer: 'KR:2' } },
    'otherBuyer',
    '다른 계정이 구매한 상품이라 지금은 살 수 없어요',
  ],
])('nothing is sent to the server for %s', async (_, answer, end, toast) => {
  const store = await createTestStore({ planId: 2 });
  billing.requestPurchase.mockResolvedValueOnce(answer);
  await store.buyPlan('tolvane_chatplan');
  expect(store.toasts()).toEqual([toast]);
  expect(store.ends()).toEqual([end]);
  expect(store.server.postStoreSubscription).not.toHaveBeenCalled();
});

test.each([
  ['does not run', undefined, 'refused', [failed]],
  ['runs by this very purchase', 2, 'bought', ['구독 결제가 완료되었어요']],
])('a refused plan that %s', async (_, planId, end, toasts) => {
  const store = await createTestStore({ planId });
  await store.buyPlan(plan.productId);
  store.server.postStoreSubscription.mockRejectedValueOnce(refusal('duplicate_error'));
  await store.reportPurchase({ ...plan, purchaseToken: 'running' });
  expect(store.ends()).toEqual([end]);
  expect(store.toasts()).toEqual(toasts);
});

describe('restoring at the wish of the user', () => {
  const nothingFound = '복구할 구매 내역이 없습니다';
  const restored = '구매 내역이 복구되었습니다';
  const notRestored = '구매 내역을 복구하지 못했어요. 다시 시도해주세요';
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
    ['a plan of another device', [plan], 2, [nothingFound]],
    [
      'a pack that is paid for later',
      [{ ...pack, isPending: true }],
      undefined,
      [
        '결제 확인을 기다리고 있어요. 확인되면 자동으로 반영돼요',
        '복구할 비스킷 구매 내역이 없습니다',
        nothingFound,
      ],
    ],
    [
      'a pack of another user',
      [{ ...pack, buyer: 'KR:2' }],
      undefined,
      ['복구할 비스킷 구매 내역이 없습니다', nothingFound],
    ],
  ])('%s', async (_, held, planId, messages) => {
    const store = await createTestStore({ planId });
    billing.getAvailablePurchases.mockResolvedValueOnce(held);
    await store.restore();
    expect(store.toasts().slice(-messages.length)).toEqual(messages);
  });

  test('a failure is told as one, and who is offered no plan hears nothing of plans', async () => {
    const store = await createTestStore({ isSubscriptionAvailable: false });
    billing.getAvailablePurchases.mockResolvedValueOnce([pack, plan]);
    store.server.postItem.mockRejectedValueOnce(refusal('unknown'));
    await store.restore();
    billing.getAvailablePurchases.mockRejectedValueOnce(new Error('The store is busy'));
    await store.restore();
    expect(store.toasts()).toEqual([
      notRestored,
      '스토어에서 구매 내역을 불러오지 못했어요. 다시 시도해주세요',
    ]);
  });
});

test('no event carries a token', async () => {
  const store = await createTestStore();
  billing.getAvailablePurchases.mockResolvedValueOnce([pack, plan]);
  store.server.postItem.mockRejectedValueOnce(refusal('unknown'));
  await store.restore();
  expect(loggedEvents()).toContain('restore_consumable');
  expect(JSON.stringify(log.mock.calls)).not.toMatch(/secret-token|signed-data/);
});
