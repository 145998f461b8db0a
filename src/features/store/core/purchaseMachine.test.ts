import type { StorePurchase, StorePurchaseRequest } from '@/platform/billing/types';

import { createPurchaseMachine, type PurchaseParts } from './purchaseMachine';
import { createSales } from './sales';

const pack = 'tolvane_point_60';

/** How one call goes: it works, it fails, it works and the answer gets lost, or there is nothing to do. */
type Fate = 'works' | 'fails' | 'lost' | 'void';

/** A store that sells like Android's and a server that credits a receipt once; both outlive the app's runs. */
function createWorld(fates: { credit?: Fate[]; finish?: Fate[] } = {}) {
  const credit = [...(fates.credit ?? [])];
  const finish = [...(fates.finish ?? [])];
  const world = { held: [] as StorePurchase[], payments: 0, credits: [] as string[] };

  const start = (name?: string) => {
    const store: PurchaseParts['store'] = {
      async requestPurchase({ request }, buyer) {
        const productId = request.apple.sku;
        const held = world.held.find((purchase) => purchase.productId === productId);
        if (held) return { purchase: held };
        world.payments += 1;
        const purchase = { productId, transactionId: `GPA.${world.payments}`, buyer };
        world.held.push(purchase);
        return { purchase };
      },
      async finishTransaction({ transactionId }) {
        if (finish.shift() === 'fails') throw new Error('The store is busy');
        world.held = world.held.filter((held) => held.transactionId !== transactionId);
      },
      getAvailablePurchases: async () => [...world.held],
    };
    const parts: PurchaseParts = {
      store,
      async credit({ transactionId, purchaseToken }) {
        const fate = credit.shift() ?? 'works';
        if (fate === 'fails') throw new Error('refused');
        if (fate === 'void') return 'nothing';
        const receipt = `${name} ${transactionId ?? purchaseToken}`;
        const isKnown = world.credits.includes(receipt);
        if (!isKnown) world.credits.push(receipt);
        if (fate === 'lost') throw new Error('lost');
        return isKnown ? 'known' : 'credited';
      },
      isUnanswered: (error) => error instanceof Error && error.message === 'lost',
      wait: async () => undefined,
    };
    const machine = createPurchaseMachine(parts);
    const sales = createSales(machine, parts);
    machine.setBuyer(name === undefined ? undefined : { name, hasPlans: true });
    const buy = async (productId: string) => {
      const request: StorePurchaseRequest = {
        type: 'in-app',
        request: {
          apple: { sku: productId, andDangerouslyFinishTransactionAutomatically: false },
          google: { skus: [productId] },
        },
      };
      const { result } = await sales.sell({
        productId,
        prepareRequest: async () => request,
        metadata: { source: 'store' },
      });
      return result;
    };
    return { machine, sales, store, buy };
  };
  return { world, start };
}

const lost: Fate[] = ['lost', 'lost', 'lost', 'lost'];

test.each<[string, Parameters<typeof createWorld>[0], string[]]>([
  ['all goes well', {}, ['bought']],
  ['the store is not told at first', { finish: ['fails', 'fails'] }, ['bought']],
  ["the server's answer is lost", { credit: ['lost', 'lost'] }, ['bought']],
  ['the server refuses once', { credit: ['fails'] }, ['refused', 'bought']],
  ['the server stays out of reach for a while', { credit: lost }, ['refused', 'bought']],
])('one payment is credited once and told as it is: %s', async (_, fates, ends) => {
  const { world, start } = createWorld(fates);
  const { buy } = start('me');
  for (const end of ends) expect(await buy(pack)).toBe(end);
  // Nobody waits for the store to hear of it.
  await new Promise(setImmediate);
  expect(world).toEqual({ held: [], payments: 1, credits: ['me GPA.1'] });
});

test.each<[string, Parameters<typeof createWorld>[0], number]>([
  ['paid for', { credit: ['fails'] }, 1],
  ['credited, which nobody heard', { credit: lost }, 0],
  ['credited, which the store never heard', { finish: ['fails', 'fails', 'fails', 'fails'] }, 0],
])('the next start ends a purchase that was only %s', async (_, fates, news) => {
  const { world, start } = createWorld(fates);
  await start('me').buy(pack);
  expect(world.held).toHaveLength(1);
  expect(await start('me').machine.deliverUnfinished()).toHaveLength(news);
  expect(world).toEqual({ held: [], payments: 1, credits: ['me GPA.1'] });
});

test('a purchase that the store reports twice is credited once, also without an order number', async () => {
  const { world, start } = createWorld();
  const { sales } = start('me');
  const first = { productId: pack, purchaseToken: 'one' };
  const second = { productId: pack, purchaseToken: 'two' };
  const reports = [first, first, second].map(sales.hearPurchase);
  expect(await Promise.all(reports)).toEqual([true, false, true]);
  expect(world.credits).toHaveLength(2);
});

test('whoever signs in while the server is asked gets nothing of it', async () => {
  const credit = jest.fn(async () => {
    machine.setBuyer({ name: 'you', hasPlans: false });
    throw new Error('lost');
  });
  const { store } = createWorld().start();
  const machine = createPurchaseMachine({
    store,
    credit,
    isUnanswered: () => true,
    wait: async () => undefined,
  });
  machine.setBuyer({ name: 'me', hasPlans: false });
  await expect(machine.deliver({ productId: pack, transactionId: 'GPA.1' })).rejects.toThrow();
  expect(credit).toHaveBeenCalledTimes(1);
});

test('a sale runs alone, and ends when the store can not be asked', async () => {
  const { world, start } = createWorld();
  const { buy, sales, store } = start('me');
  jest.spyOn(store, 'requestPurchase').mockRejectedValueOnce(new Error('The store is not ready'));
  expect(await Promise.all([buy(pack), buy(pack)])).toEqual(['failed', 'busy']);
  expect(sales.isSelling()).toBe(false);
  expect(world.payments).toBe(0);
});

test('a payment that is called off, or still pending, credits nothing and can be made later', async () => {
  const { world, start } = createWorld({ credit: ['void'], finish: ['fails'] });
  const { buy, sales } = start('me');
  expect(await buy(pack)).toBe('void');
  expect(world.credits).toEqual([]);
  expect(await sales.hearPurchase(world.held[0] ?? { productId: pack })).toBe(true);
});

test('while the store can not say what it holds, no old purchase passes for a new one', async () => {
  const { world, start } = createWorld({ finish: Array<Fate>(9).fill('fails') });
  await start('me').buy(pack);
  const { buy, store } = start('me');
  jest.spyOn(store, 'getAvailablePurchases').mockRejectedValue(new Error('The store is busy'));
  expect(await buy(pack)).toBe('failed');
  expect(world.payments).toBe(1);
});

test('whoever has signed in meanwhile hears nothing of a sale', async () => {
  const { start } = createWorld();
  const { buy, machine, store } = start('me');
  const { requestPurchase } = store;
  jest.spyOn(store, 'requestPurchase').mockImplementationOnce(async (request, buyer) => {
    machine.setBuyer({ name: 'you', hasPlans: false });
    return requestPurchase(request, buyer);
  });
  expect(await buy(pack)).toBe('void');
});
