import { createToastQueue } from './toastQueue';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Opens and taps toasts at their times, and answers what stood on the stage from when on. */
function play(steps: [ms: number, step: string][], length: number) {
  const queue = createToastQueue();
  const seen: [ms: number, toast: string][] = [];
  let now = 0;
  queue.stage.subscribe(() => {
    const toast = queue.stage.current();
    seen.push([now, toast ? `${toast.option.message} ${toast.isDown ? 'down' : 'up'}` : 'gone']);
  });
  while (now <= length) {
    for (const [, step] of steps.filter(([ms]) => ms === now)) {
      if (step === 'tap') queue.stage.close();
      else queue.open({ type: 'accent', message: step });
    }
    now += 100;
    jest.advanceTimersByTime(100);
  }
  return seen;
}

test.each<[string, [number, string][], [number, string][]]>([
  [
    'one toast runs its whole course',
    [[0, 'a']],
    [
      [0, 'a down'],
      [1800, 'a up'],
      [2100, 'gone'],
    ],
  ],
  [
    'of three at once, the first two are cut short at the rhythm of the queue',
    [
      [0, 'a'],
      [0, 'b'],
      [0, 'c'],
    ],
    [
      [0, 'a down'],
      [1300, 'a up'],
      [1600, 'gone'],
      [1600, 'b down'],
      [2600, 'b up'],
      [2900, 'gone'],
      [2900, 'c down'],
      [4700, 'c up'],
      [5000, 'gone'],
    ],
  ],
  [
    'one that comes after the queue has come to rest waits for the end of the current one',
    [
      [0, 'a'],
      [1400, 'b'],
    ],
    [
      [0, 'a down'],
      [1800, 'a up'],
      [2100, 'gone'],
      [2100, 'b down'],
      [3900, 'b up'],
      [4200, 'gone'],
    ],
  ],
  [
    'a tap sends it up at once, and a second tap changes nothing',
    [
      [0, 'a'],
      [100, 'tap'],
      [200, 'tap'],
    ],
    [
      [0, 'a down'],
      [100, 'a up'],
      [400, 'gone'],
    ],
  ],
  [
    'after a tap the next one shows, and the queue keeps its rhythm',
    [
      [0, 'a'],
      [0, 'b'],
      [0, 'c'],
      [500, 'tap'],
    ],
    [
      [0, 'a down'],
      [500, 'a up'],
      [800, 'gone'],
      [800, 'b down'],
      [1300, 'b up'],
      [1600, 'gone'],
      [1600, 'c down'],
      [3400, 'c up'],
      [3700, 'gone'],
    ],
  ],
])('%s', (_, steps, course) => {
  expect(play(steps, 6000)).toEqual(course);
});
