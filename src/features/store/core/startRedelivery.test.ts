import { createListeners } from '@/platform/createListeners';

import { startRedelivery } from './startRedelivery';

beforeEach(() => jest.useFakeTimers());

function start() {
  const listeners = createListeners();
  const world = { isOwing: true, isSelling: false };
  const deliverUnfinished = jest.fn(async () => []);
  const redelivery = startRedelivery({
    machine: { deliverUnfinished, isOwing: () => world.isOwing },
    sales: { isSelling: () => world.isSelling, subscribe: listeners.add },
    onArrival: () => undefined,
  });
  return {
    world,
    redelivery,
    endSale: () => listeners.tell(),
    triesIn: async (ms: number) => {
      deliverUnfinished.mockClear();
      await jest.advanceTimersByTimeAsync(ms);
      return deliverUnfinished.mock.calls.length;
    },
  };
}

test('what has not arrived is asked for again, ever more seldom, until it has', async () => {
  const { world, redelivery, triesIn } = start();
  const tries = [await triesIn(60_000), await triesIn(60_000), await triesIn(24 * 3_600_000)];
  expect(tries).toEqual([1, 1, 1]);
  redelivery.deliver();
  expect(await triesIn(60_000)).toBe(1);
  world.isOwing = false;
  expect(await triesIn(60_000)).toBe(1);
  expect(await triesIn(24 * 3_600_000)).toBe(0);
});

test('a sale is left alone, and soon after it the store is asked what is left', async () => {
  const { world, redelivery, endSale, triesIn } = start();
  await triesIn(0);
  world.isOwing = false;
  world.isSelling = true;
  redelivery.deliver();
  expect(await triesIn(60_000)).toBe(0);
  world.isSelling = false;
  endSale();
  expect(await triesIn(5_000)).toBe(1);
  redelivery.stop();
  expect(await triesIn(24 * 3_600_000)).toBe(0);
});
