import * as store from 'expo-iap';
import { Platform } from 'react-native';

import { billing } from './index';

jest.mock('expo-iap', () => ({
  purchaseUpdatedListener: jest.fn(),
  purchaseErrorListener: jest.fn(),
  initConnection: jest.fn(async () => true),
  getAvailablePurchases: jest.fn(),
  getPendingTransactionsIOS: jest.fn(),
  finishTransaction: jest.fn(),
  requestPurchase: jest.fn(),
}));

const purchase = (id: string) => ({ id, productId: id }) as store.PurchaseIOS;

test('a purchase that the store reports while it connects waits for its listener, who hears it once', async () => {
  jest.mocked(store.purchaseUpdatedListener).mockImplementationOnce((listener) => {
    listener(purchase('early'));
    return { remove: () => undefined };
  });
  await billing.connect();
  const listener = jest.fn();
  billing.onPurchase(listener);
  expect(listener).toHaveBeenCalledWith(purchase('early'));

  await billing.connect();
  expect(store.purchaseUpdatedListener).toHaveBeenCalledTimes(1);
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
    expect(await billing.requestPurchase({ type: 'subs', request: { apple, google } })).toBe(
      answer,
    );
  },
);
