import { createPhone, devices, type Device } from '@/platform/billing/__tests__/createPhone';
import type { StorePurchaseRequest } from '@/platform/billing/types';

import { createPurchaseMachine, type Credit, type PurchaseParts } from './purchaseMachine';
import { createSales } from './sales';

const pack = 'tolvane_point_60';
const plan = 'tolvane_chatplan_basic';

beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] }));

const requestOf = (sku: string): StorePurchaseRequest => {
  const apple = { sku, andDangerouslyFinishTransactionAutomatically: false } as const;
  return sku === pack
    ? { type: 'in-app', request: { apple, google: { skus: [sku] } } }
    : { type: 'subs', request: { apple, google: { skus: [sku], subscriptionOffers: [] } } };
};

/** A device with its store, and a server that credits each order once. */
function createShop(device: Device) {
  const { customer, store, start } = createPhone(device);
  const server = { orders: [] as string[], lostAnswers: 0 };

  const credit = async ({ transactionId }: { transactionId?: string | null }): Promise<Credit> => {
    if (!transactionId) throw new Error('This is no receipt');
    const isKnown = server.orders.includes(transactionId);
    if (!isKnown) server.orders.push(transactionId);
    server.lostAnswers -= 1;
    if (server.lostAnswers >= 0) throw new Error('lost');
    return isKnown ? 'known' : 'credited';
  };

  return {
    customer,
    store,
    server,
    /** A run of the app with this user. */
    async open(user: string) {
      const billing = start();
      const parts: PurchaseParts = {
        store: billing,
        credit,
        isUnanswered: (error) => error instanceof Error && error.message === 'lost',
        wait: async () => undefined,
      };
      const machine = createPurchaseMachine(parts);
      const sales = createSales(machine, parts);
      machine.setBuyer({ name: await billing.nameBuyer(user), hasPlans: true });
      billing.onPurchase((purchase) => void sales.hearPurchase(purchase));
      await machine.deliverUnfinished();
      return {
        machine,
        sales,
        buy: async (productId: string) => {
          const prepareRequest = async () => requestOf(productId);
          const end = await sales.sell({
            productId,
            prepareRequest,
            metadata: { source: 'store' },
          });
          return end.result;
        },
      };
    },
  };
}

describe.each(devices)('the store of %s', (device) => {
  test('sells the same pack again and again', async () => {
    const { open, customer, store, server } = createShop(device);
    const { buy } = await open('me');
    expect([await buy(pack), await buy(pack)]).toEqual(['bought', 'bought']);
    customer.does = 'cancel';
    expect(await buy(pack)).toBe('cancelled');
    expect([store.payments, server.orders.length]).toEqual([2, 2]);
  });

  test.each([pack, plan])('keeps %s for its buyer, and says so at every press', async (product) => {
    const { open, store, server } = createShop(device);
    server.lostAnswers = 4;
    expect(await (await open('me')).buy(product)).toBe('refused');
    const { buy } = await open('you');
    expect([await buy(product), await buy(product)]).toEqual(['otherBuyer', 'otherBuyer']);
    store.cancelPlans?.();
    expect([await buy(product), await buy(product)]).toEqual(['otherBuyer', 'otherBuyer']);
    server.orders = [];
    await open('me');
    expect([store.payments, server.orders.length]).toEqual([1, 1]);
  });

  test('sells on after its connection was gone', async () => {
    const { open, store } = createShop(device);
    const { buy, machine } = await open('me');
    store.disconnect?.();
    expect(await buy(pack)).toBe('bought');
    store.disconnect?.();
    await expect(machine.deliverUnfinished()).resolves.toEqual([]);
  });

  test.each(['while the app runs', 'while it is closed'])(
    'delivers what is paid for later, %s',
    async (when) => {
      const { open, customer, store, server } = createShop(device);
      let app = await open('me');
      customer.does = 'pay later';
      expect(await app.buy(pack)).toBe('pending');
      app = await open('me');
      expect(server.orders).toEqual([]);

      store.payNow();
      if (when === 'while it is closed') app = await open('me');
      await app.machine.deliverUnfinished();
      expect(server.orders).toHaveLength(1);
      customer.does = 'pay';
      expect(await app.buy(pack)).toBe('bought');
      expect([store.payments, server.orders.length]).toEqual([2, 2]);
    },
  );

  test.each([false, true])(
    'that can not forget a pack sells nothing, and says nothing else (app restarted: %s)',
    async (isRestarted) => {
      const { open, store, server } = createShop(device);
      let app = await open('me');
      store.isStuck = true;
      expect(await app.buy(pack)).toBe('bought');
      if (isRestarted) app = await open('me');
      expect(await app.buy(pack)).toBe('failed');
      store.isStuck = false;
      expect(await app.buy(pack)).toBe('bought');
      expect([store.payments, server.orders.length]).toEqual([2, 2]);
    },
  );

  test('has sold what the server knows, though its answer was lost', async () => {
    const { open, store, server } = createShop(device);
    const { buy } = await open('me');
    server.lostAnswers = 1;
    expect(await buy(pack)).toBe('bought');
    server.lostAnswers = 4;
    expect([await buy(pack), await buy(pack)]).toEqual(['refused', 'bought']);
    expect([store.payments, server.orders.length]).toEqual([2, 2]);
  });
});

test.each([
  ['you', 'pay', 'bought', 1],
  ['me', 'cancel', 'cancelled', 1],
  ['me', 'pay', 'bought', 2],
] as const)(
  'an earlier payment that is made while %s would %s is not taken for the purchase',
  async (user, does, end, orders) => {
    const { open, customer, store, server } = createShop('ios');
    customer.does = 'pay later';
    await (await open('me')).buy(pack);
    const { buy } = await open(user);
    customer.does = does;
    customer.meanwhile = store.payNow;
    expect(await buy(pack)).toBe(end);
    await new Promise(setImmediate);
    expect(server.orders).toHaveLength(orders);
  },
);

test('a payment that arrives while the server is out of reach is asked for again', async () => {
  const { open, customer, store, server } = createShop('ios');
  customer.does = 'pay later';
  const { buy, sales, machine } = await open('me');
  await buy(pack);
  const seeToIt = jest.fn();
  sales.subscribe(seeToIt);
  server.lostAnswers = 4;
  store.payNow();
  await new Promise(setImmediate);
  expect([machine.isOwing(), seeToIt.mock.calls.length]).toEqual([true, 1]);
});
