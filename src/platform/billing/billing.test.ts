import { createPhone, devices } from './__tests__/createPhone';
import type { Billing, StorePurchaseRequest, SubscriptionReplacementMode } from './types';

const apple = (sku: string) =>
  ({ sku, andDangerouslyFinishTransactionAutomatically: false }) as const;

const packRequest: StorePurchaseRequest = {
  type: 'in-app',
  request: { apple: apple('pack'), google: { skus: ['pack'] } },
};

const planRequest = (
  sku: string,
  running?: { purchaseToken?: string | null; mode: SubscriptionReplacementMode },
): StorePurchaseRequest => ({
  type: 'subs',
  request: {
    apple: apple(sku),
    google: {
      skus: [sku],
      subscriptionOffers: [],
      ...(running && {
        purchaseToken: running.purchaseToken ?? '',
        subscriptionProductReplacementParams: {
          oldProductId: 'plan',
          replacementMode: running.mode,
        },
      }),
    },
  },
});

async function buy(billing: Billing, request: StorePurchaseRequest, buyer: string) {
  const answer = await billing.requestPurchase(request, buyer);
  return 'purchase' in answer ? answer.purchase : undefined;
}

describe.each(['android', 'ios'] as const)('%s', (device) => {
  test('a purchase carries its buyer, in a form that both stores take', async () => {
    const billing = createPhone(device).start();
    const buyer = await billing.nameBuyer('KR:1');
    expect(buyer).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-8[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
    expect(await buy(billing, packRequest, buyer)).toMatchObject({ productId: 'pack', buyer });
  });

  test('the connection is tried again after it has failed', async () => {
    const billing = createPhone(device).start();
    const { ExpoIap } = globalThis.expo.modules as {
      ExpoIap: { initConnection: () => Promise<boolean> };
    };
    ExpoIap.initConnection = jest
      .fn(ExpoIap.initConnection)
      .mockRejectedValueOnce(new Error('offline'));
    await expect(billing.fetchProducts(['pack'])).rejects.toThrow('offline');
    expect(await billing.fetchProducts(['pack'])).toHaveLength(1);
  });

  test('what is paid for is listed until the store has been told, and a plan beyond that', async () => {
    const billing = createPhone(device).start();
    const list = async () =>
      (await billing.getAvailablePurchases()).map((held) => [held.productId, held.isAcknowledged]);
    const pack = await buy(billing, packRequest, 'me');
    const plan = await buy(billing, planRequest('plan'), 'me');
    expect(await list()).toEqual([
      ['pack', false],
      ['plan', false],
    ]);
    const listed = await billing.getAvailablePurchases();
    expect(listed[1]?.purchaseToken).toBe(plan?.purchaseToken);
    if (pack) await billing.finishTransaction(pack, { isConsumable: true });
    if (plan) await billing.finishTransaction(plan, { isConsumable: false });
    expect(await list()).toEqual([['plan', true]]);
  });
});

test.each(devices)('%s offers nothing that its store does not sell', async (device) => {
  const billing = createPhone(device).start();
  const packs = await billing.fetchProducts(['tolvane_point_20', 'unknown']);
  const plans = await billing.fetchSubscriptions(['tolvane_chatplan', 'unknown']);
  expect([...packs, ...plans].map(({ id }) => id)).toEqual([
    'tolvane_point_20',
    'tolvane_chatplan',
  ]);
});

test('what the App Store reports with its connection waits for a listener', async () => {
  const phone = createPhone('ios');
  await buy(phone.start(), packRequest, 'me');
  const billing = phone.start();
  await billing.fetchProducts(['pack']);
  const listener = jest.fn();
  billing.onPurchase(listener);
  expect(listener).toHaveBeenCalledWith(expect.objectContaining({ buyer: 'me' }));
});

test('Android changes a plan for whoever has bought it, at once or later', async () => {
  const billing = createPhone('android').start();
  const plan = await buy(billing, planRequest('plan'), 'old mark');
  const change = (mode: SubscriptionReplacementMode) =>
    billing.requestPurchase(
      planRequest('other', { purchaseToken: plan?.purchaseToken, mode }),
      'new mark',
    );
  expect(await change('deferred')).toEqual({ isScheduled: true });
  expect(await change('charge-prorated-price')).toMatchObject({
    purchase: { productId: 'other', buyer: 'old mark' },
  });
});

test('the App Store lets a lower plan wait, and nobody changes what another user pays for', async () => {
  const { start, store } = createPhone('ios');
  const billing = start();
  const running = await buy(billing, planRequest('tolvane_chatplan_basic'), 'me');
  const lower = planRequest('tolvane_chatplan');
  expect(await billing.requestPurchase(lower, 'me')).toEqual({ isScheduled: true });
  for (const request of [lower, planRequest('a higher plan')]) {
    expect(await buy(billing, request, 'you')).toEqual(running);
  }
  expect(store.payments).toBe(1);
});
