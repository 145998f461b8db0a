import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Modal, Platform } from 'react-native';

import { reportBugsnag } from '@/core/crash';

import { Popup, type PopupHandle, type PopupOption } from './Popup';

jest.mock('@/core/crash');

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

function setUp() {
  const popup = createRef<PopupHandle>();
  const onClose = jest.fn();
  render(<Popup ref={popup} onClose={onClose} />);
  const open = (option: PopupOption) => act(() => popup.current?.open(option));
  const close = () => act(() => popup.current?.close());
  const fade = () => act(() => jest.advanceTimersByTime(1000));
  const press = (label: string) =>
    act(async () => {
      fireEvent.press(screen.getByLabelText(label));
    });
  const pressBack = () =>
    act(() => {
      fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
    });
  return { open, close, fade, press, pressBack, onClose };
}

test('closes when a button answers true, stays when it answers false', async () => {
  const { open, fade, press, onClose } = setUp();
  const stay = jest.fn(() => false);
  const leave = jest.fn(() => true);
  open({
    title: 'title',
    primaryButton: { label: 'stay', onPress: stay },
    secondaryButton: { label: 'leave', onPress: leave },
  });

  await press('stay');
  fade();
  expect(screen.queryByText('title')).toBeTruthy();
  await press('leave');
  fade();
  expect(screen.queryByText('title')).toBeNull();
  expect([stay, leave, onClose].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1]);
});

test('waits for a promised answer, and takes no second press meanwhile', async () => {
  const { open, fade, press } = setUp();
  let answer: (value: boolean) => void = () => undefined;
  const onPress = jest.fn(() => new Promise<boolean>((resolve) => (answer = resolve)));
  open({ title: 'title', primaryButton: { label: 'send', onPress } });

  await press('send');
  await press('send');
  fade();
  expect(screen.queryByText('title')).toBeTruthy();
  await act(async () => answer(true));
  fade();
  expect(screen.queryByText('title')).toBeNull();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('stays open and usable when a handler fails', async () => {
  const { open, fade, press } = setUp();
  const onPress = jest.fn().mockRejectedValueOnce(new Error('refused')).mockResolvedValue(true);
  open({ title: 'title', primaryButton: { label: 'send', onPress } });

  await press('send');
  fade();
  expect(reportBugsnag).toHaveBeenCalled();
  await press('send');
  fade();
  expect(screen.queryByText('title')).toBeNull();
});

test('a pinned popup stays until the next record replaces it', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const { open, close, fade, press, pressBack } = setUp();
  open({
    title: 'pinned',
    options: { closingDisabled: true },
    primaryButton: { label: 'yes', onPress: () => true },
  });
  await press('yes');
  pressBack();
  close();
  fade();
  expect(screen.queryByText('pinned')).toBeTruthy();

  open({ title: 'free' });
  expect(screen.queryByText('pinned')).toBeNull();
  expect(screen.queryByLabelText('yes')).toBeNull();
  pressBack();
  fade();
  expect(screen.queryByText('free')).toBeNull();
});

test('a button that opens the next popup leaves that one open', async () => {
  const { open, fade, press } = setUp();
  const onPress = () => {
    open({ title: 'second' });
    return true;
  };
  open({ title: 'first', primaryButton: { label: 'next', onPress } });
  await press('next');
  fade();
  expect(screen.queryByText('second')).toBeTruthy();
});

test("the last popup's late answer doesn't free the next one's button", async () => {
  const { open, press } = setUp();
  let answer: (value: boolean) => void = () => undefined;
  const late = () => new Promise<boolean>((resolve) => (answer = resolve));
  const send = jest.fn(() => new Promise<boolean>(() => undefined));
  open({ title: 'first', primaryButton: { label: 'ask', onPress: late } });
  await press('ask');
  open({ title: 'second', primaryButton: { label: 'send', onPress: send } });
  await press('send');
  await act(async () => answer(true));
  await press('send');
  expect(send).toHaveBeenCalledTimes(1);
});

test('an iPhone, which refuses a second modal, shows the popup in its own window', () => {
  const { open } = setUp();
  open({ title: 'title' });
  expect(screen.queryByText('title')).toBeTruthy();
  expect(screen.UNSAFE_queryByType(Modal)).toBeNull();
});
