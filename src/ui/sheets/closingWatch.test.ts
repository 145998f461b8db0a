import { createClosingWatch } from './closingWatch';
import { pauseBetweenSheets, setSheetLeaving } from './pauseBetweenSheets';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function setUp() {
  const onClosed = jest.fn();
  const watch = createClosingWatch();
  watch.tell(onClosed);
  return { watch, onClosed };
}

test('reports a closing once, whether or not the sheet view does', () => {
  const { watch, onClosed } = setUp();
  watch.leaving();
  watch.closed();
  jest.advanceTimersByTime(1000);
  expect(onClosed).toHaveBeenCalledTimes(1);

  const silent = setUp();
  silent.watch.leaving();
  jest.advanceTimersByTime(349);
  expect(silent.onClosed).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  silent.watch.closed();
  expect(silent.onClosed).toHaveBeenCalledTimes(1);
});

test('a sheet that is caught on its way down has not closed', () => {
  const { watch, onClosed } = setUp();
  watch.leaving();
  watch.opening();
  jest.advanceTimersByTime(1000);
  expect(onClosed).not.toHaveBeenCalled();
});

test('the pause between sheets outlasts a sheet that is still leaving', async () => {
  const goOn = jest.fn();
  const after = (ms: number) => jest.advanceTimersByTimeAsync(ms);

  void pauseBetweenSheets().then(goOn);
  await after(299);
  expect(goOn).not.toHaveBeenCalled();
  await after(1);
  expect(goOn).toHaveBeenCalledTimes(1);

  setSheetLeaving(true);
  void pauseBetweenSheets('afterRefusedSpark').then(goOn);
  await after(600);
  expect(goOn).toHaveBeenCalledTimes(1);
  setSheetLeaving(false);
  await after(0);
  expect(goOn).toHaveBeenCalledTimes(2);
});
