import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { createRef, type PropsWithChildren } from 'react';

import { initI18n } from '@/core/i18n';
import { deviceKeyboard } from '@/platform/keyboard';
import { CountdownTimer, type CountdownTimerHandle } from '@/ui/components/CountdownTimer';
import { PinInput, type PinInputHandle } from '@/ui/components/PinInput';
import { TagNotificationContext } from '@/ui/overlays';

import { cutText } from './cutText';
import { runAfterKeyboardDismiss } from './runAfterKeyboardDismiss';
import { useTextLimitToast } from './useTextLimitToast';

beforeAll(() => initI18n('ko'));
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ['abcdef', 5, 'abcde'],
  ['abcd😀', 5, 'abcd'],
  ['abc😀', 5, 'abc😀'],
  ['😀😀😀', 3, '😀'],
])('cuts %j at %i units to %j', (text, maxLength, kept) => {
  expect(cutText(text, maxLength)).toBe(kept);
});

test('an overlong text is cut and explained, at most once a second', () => {
  const open = jest.fn();
  const wrapper = ({ children }: PropsWithChildren) => (
    <TagNotificationContext.Provider value={{ open }}>{children}</TagNotificationContext.Provider>
  );
  const { result } = renderHook(() => useTextLimitToast({ maxLength: 5, message: 'too long' }), {
    wrapper,
  });
  const type = (text: string) => act(() => result.current.handleChange(text));

  type('123456');
  type('1234567');
  expect(result.current.value).toBe('12345');
  expect(open.mock.calls).toEqual([[{ type: 'warn', message: 'too long' }]]);
  act(() => jest.advanceTimersByTime(1000));
  type('123456');
  expect(open).toHaveBeenCalledTimes(2);
});

describe('a step after the keyboard', () => {
  const step = jest.fn();
  let tellKeyboard: (isVisible: boolean) => void;
  const stopWatching = jest.fn();

  beforeEach(() => {
    jest.clearAllMocks();
    jest.spyOn(deviceKeyboard, 'isVisible').mockReturnValue(true);
    jest.spyOn(deviceKeyboard, 'dismiss').mockReturnValue();
    jest.spyOn(deviceKeyboard, 'watch').mockImplementation((listener) => {
      tellKeyboard = listener;
      return stopWatching;
    });
  });

  test('runs once when the keyboard has gone', () => {
    runAfterKeyboardDismiss(step);
    expect(deviceKeyboard.dismiss).toHaveBeenCalled();
    expect(step).not.toHaveBeenCalled();
    tellKeyboard(false);
    jest.advanceTimersByTime(1000);
    expect(step).toHaveBeenCalledTimes(1);
    expect(stopWatching).toHaveBeenCalled();
  });

  test('runs after half a second when nothing reports the end', () => {
    runAfterKeyboardDismiss(step);
    jest.advanceTimersByTime(499);
    expect(step).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1);
    expect(step).toHaveBeenCalledTimes(1);
  });
});

test('the code input keeps digits, reports changes alone and tells when it is full', () => {
  const events: string[] = [];
  const handle = createRef<PinInputHandle>();
  render(
    <PinInput
      ref={handle}
      length={4}
      label="code"
      onChangeCode={(code) => events.push(`changed ${code}`)}
      onFilled={(code) => events.push(`filled ${code}`)}
    />,
  );
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('code'), text);
  type('12a');
  type('12b');
  type('12a3');
  type('12345');
  act(() => handle.current?.reset());
  act(() => handle.current?.setCode('9 8 7 6'));
  expect(events).toEqual([
    'changed 12',
    'changed 123',
    'changed 1234',
    'filled 1234',
    'changed ',
    'changed 9876',
  ]);
});

test.each([
  ['11115', '5'],
  ['11115678', '5678'],
  ['111', '111'],
  ['1111 ', undefined],
])('a refused code turns with the entry %s into %s', (text, expected) => {
  const onChangeCode = jest.fn();
  render(
    <PinInput hasError initialValue="1111" length={4} label="code" onChangeCode={onChangeCode} />,
  );
  const field = screen.getByLabelText('code');
  expect(field.props.maxLength).toBeGreaterThanOrEqual(text.length);
  fireEvent.changeText(field, text);
  expect(onChangeCode.mock.calls).toEqual(expected === undefined ? [] : [[expected]]);
});

describe('countdown', () => {
  const onTimeOut = jest.fn();
  const handle = createRef<CountdownTimerHandle>();
  const start = (seconds: number) =>
    render(<CountdownTimer ref={handle} durationInSeconds={seconds} onTimeOut={onTimeOut} />);
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const shown = () => screen.getByRole('timer').props.children as string;

  beforeEach(() => onTimeOut.mockReset());

  test('reaches zero once, and times out again when started anew', () => {
    start(2);
    expect(shown()).toBe('00:02');
    wait(2000);
    expect(shown()).toBe('00:00');
    wait(5000);
    expect(onTimeOut).toHaveBeenCalledTimes(1);
    act(() => handle.current?.start());
    wait(1000);
    expect(onTimeOut).toHaveBeenCalledTimes(2);
    expect(shown()).toBe('00:00');
  });

  test('goes on where it stopped, and starts over after a reset', () => {
    start(6000);
    expect(shown()).toBe('100:00');
    wait(1000);
    act(() => handle.current?.stop());
    wait(5000);
    expect(shown()).toBe('99:59');
    act(() => handle.current?.start());
    wait(1000);
    expect(shown()).toBe('99:58');
    act(() => handle.current?.reset());
    wait(1000);
    expect(shown()).toBe('100:00');
  });

  test('counts the time in which the phone held its timers', () => {
    start(300);
    jest.setSystemTime(Date.now() + 60_000);
    wait(1000);
    expect(shown()).toBe('03:59');
  });
});
