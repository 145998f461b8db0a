import { createBannerQueue } from './bannerQueue';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const shown = (queue: ReturnType<typeof createBannerQueue>) => queue.current()?.banner.body;
/** The slide up, which ends a banner. */
const SLIDE = 300;

test('shows one banner at a time, each 500 ms after the last one has gone', () => {
  const queue = createBannerQueue();
  for (const body of ['a', 'b']) queue.put({ body });
  expect(shown(queue)).toBe('a');

  queue.hide();
  jest.advanceTimersByTime(SLIDE);
  expect(shown(queue)).toBeUndefined();
  queue.put({ body: 'c' });
  jest.advanceTimersByTime(499);
  expect(shown(queue)).toBeUndefined();
  jest.advanceTimersByTime(1);
  expect(shown(queue)).toBe('b');

  // Nobody touches this one: it goes by itself.
  jest.advanceTimersByTime(6_000);
  expect(shown(queue)).toBe('c');
  jest.advanceTimersByTime(10_000);
  expect(shown(queue)).toBeUndefined();
  queue.put({ body: 'd' });
  expect(shown(queue)).toBe('d');
});

test('drops the banners of the one muted action, on screen, waiting and to come', () => {
  const queue = createBannerQueue();
  queue.put({ body: 'a1', action: 'a' });
  queue.put({ body: 'a2', action: 'a' });
  queue.put({ body: 'plain' });
  queue.mute('a');
  queue.put({ body: 'a3', action: 'a' });
  jest.advanceTimersByTime(SLIDE + 500);
  expect(shown(queue)).toBe('plain');

  queue.mute('b');
  queue.put({ body: 'a4', action: 'a' });
  queue.mute('');
  queue.hide();
  jest.advanceTimersByTime(SLIDE + 500);
  expect(shown(queue)).toBe('a4');
});
