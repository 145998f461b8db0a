import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';

import { UserCardRemovableWrapper, type RemovableHandle } from './UserCardRemovableWrapper';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function open() {
  const handle = createRef<RemovableHandle>();
  const onRemoveComplete = jest.fn();
  const { unmount } = render(<UserCardRemovableWrapper ref={handle} cardHeight={100} />);
  act(() => handle.current?.triggerRemove({ direction: 'left', onRemoveComplete }));
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  return { handle, onRemoveComplete, unmount, pass };
}

test('the owner hears of a removal once the gap has closed', () => {
  const { onRemoveComplete, pass } = open();
  pass(400);
  expect(onRemoveComplete).not.toHaveBeenCalled();
  pass(200);
  expect(onRemoveComplete).toHaveBeenCalledTimes(1);
});

test('a card that is brought back in time is not removed', () => {
  const { handle, onRemoveComplete, pass } = open();
  pass(100);
  act(() => handle.current?.restore());
  pass(2000);
  expect(onRemoveComplete).not.toHaveBeenCalled();
});

test('a card that its list lets go meanwhile is removed all the same', () => {
  const { onRemoveComplete, unmount, pass } = open();
  pass(200);
  unmount();
  pass(2000);
  expect(onRemoveComplete).toHaveBeenCalledTimes(1);
});
