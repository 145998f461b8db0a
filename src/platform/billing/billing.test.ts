import * as store from 'expo-iap';
import { Platform } from 'react-native';

import { billing } from './index';

jest.mock('expo-iap', () => ({
  purchaseUpdatedListener: jest.fn(),
  purchaseErrorListener: jest.fn(),
  initConnection: jest.fn(async () => true),
  fetchProducts: jest.fn(async () => []),
  getAvailablePurchases: jest.fn(),
  getPendingTransactionsIOS: jest.fn(),
  finishTransaction: jest.fn(),
  requestPurchase: jest.fn(),
}));

jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: { SHA256: 'SHA-256' },
  digestStringAsync: async () => '0123456789abcdef'.repeat(4),
}));

const purchase = (id: string) => ({ id, productId: id }) as store.PurchaseIOS;

test('the store is connected once, and what it reports meanwhile waits for its listener', async () => {
  jest.mocked(store.initConnection).mockRejectedValueOnce(new Error('offline'));
  jest.mocked(store.purchaseUpdatedListener).mockImplementationOnce((listener) => {
    listener({ ...purchase('early'), appAccountToken: 'ABC' });
    return { remove: () => undefined };
  });
  await expect(billing.fetchProducts([])).rejects.toThrow('offline');
  const listener = jest.fn();
  billing.onPurchase(listener);
  expect(listener).toHaveBeenCalledWith(expect.objectContaining({ id: 'early', buyer: 'abc' }));

  await billing.fetchProducts([]);
  await billing.fetchProducts([]);
  expect(store.purchaseUpdatedListener).toHaveBeenCalledTimes(1);
  expect(store.initConnection).toHaveBeenCalledTimes(2);
});

test('point packs that the App Store still waits for are among the purchases', async () => {
  jest
    .mocked(store.getAvailablePurchases)
    .mockResolvedValueOnce([purchase('running'), purchase('new')]);
  jest
    .mocked(store.getPendingTransactionsIOS)
    .mockResolvedValueOnce([purchase('pack'), purchase('new')]);
  const purchases = await billing.getAvailablePurchases();
  expect(purchases.map(({ productId, isAcknowledged }) => [productId, isAcknowledged])).toEqual([
    ['pack', false],
    ['new', false],
    ['running', true],
  ]);

  const [first] = purchases;
  if (first) await billing.finishTransaction(first, { isConsumable: true });
  expect(store.finishTransaction).toHaveBeenCalledWith({
    purchase: purchase('pack'),
    isConsumable: true,
  });
});

test("a purchase carries its buyer's mark, a change of plan that of the running purchase", async () => {
  const buyer = await billing.nameBuyer('KR:1');
  // The App Store takes nothing but a UUID.
  expect(buyer).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-8[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  jest.replaceProperty(Platform, 'OS', 'android');
  jest
    .mocked(store.getAvailablePurchases)
    .mockResolvedValueOnce([
      { ...purchase('plan'), purchaseToken: 'running', obfuscatedAccountIdAndroid: 'old' },
    ]);
  for (const purchaseToken of [undefined, 'running']) {
    const google = { skus: ['plan'], subscriptionOffers: [], purchaseToken };
    const apple = { sku: 'plan', andDangerouslyFinishTransactionAutomatically: false } as const;
    await billing.requestPurchase({ type: 'subs', request: { apple, google } }, buyer);
  }
  const asked = jest.mocked(store.requestPurchase).mock.calls.map(([{ request }]) => request);
  expect(asked).toEqual([
    {
      apple: expect.objectContaining({ appAccountToken: buyer }),
      google: expect.objectContaining({ obfuscatedAccountId: buyer }),
    },
    expect.objectContaining({ google: expect.objectContaining({ obfuscatedAccountId: 'old' }) }),
  ]);
});

test.each([
  ['deferred', [], 'unreported'],
  ['deferred', [purchase('running')], 'reported'],
  ['charge-prorated-price', [], 'reported'],
] as const)(
  'Android answers a %s change of plan with %j',
  async (replacementMode, sold, answer) => {
    jest.replaceProperty(Platform, 'OS', 'android');
    jest.mocked(store.requestPurchase).mockResolvedValueOnce([...sold]);
    const google = {
      skus: ['lower'],
      subscriptionOffers: [],
      subscriptionProductReplacementParams: { oldProductId: 'higher', replacementMode },
    };
    const apple = { sku: 'lower', andDangerouslyFinishTransactionAutomatically: false } as const;
    expect(await billing.requestPurchase({ type: 'subs', request: { apple, google } }, 'me')).toBe(
      answer,
    );
  },
);
