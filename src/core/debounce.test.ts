import { debounce } from './debounce';

test('calls once with the latest arguments, at the latest when flushed, and never when cancelled', () => {
  jest.useFakeTimers();
  const run = jest.fn();
  const save = debounce(run, 500);

  save('a');
  jest.advanceTimersByTime(499);
  save('b');
  jest.advanceTimersByTime(499);
  expect(run).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);

  save('c');
  save.flush();
  save.flush();
  save('d');
  save.cancel();
  jest.runAllTimers();
  expect(run.mock.calls).toEqual([['b'], ['c']]);
  jest.useRealTimers();
});
