import { act, renderHook } from '@testing-library/react-native';

import { useScrollToPosts } from './useScrollToPosts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['that loads nothing moves the feed once', { loads: false, userMoves: false }, [300]],
  ['moves the feed again when its posts have come', { loads: true, userMoves: false }, [300, 300]],
  ['leaves the feed to who has moved it since', { loads: true, userMoves: true }, [300]],
])('a chip %s', (_, { loads, userMoves }, offsets) => {
  const scrollToOffset = jest.fn<void, [{ offset: number }]>();
  const list = { current: { scrollToOffset } };
  const { result, rerender } = renderHook(
    (isLoading: boolean) => useScrollToPosts(list, isLoading),
    { initialProps: false },
  );
  act(() => result.current.measureHeader(300));
  result.current.scrollToPosts();
  rerender(loads);
  act(() => jest.advanceTimersByTime(200));
  if (userMoves) result.current.stopAwaitingPosts();
  rerender(false);
  // The BEST list has grown, and another region is loaded.
  act(() => result.current.measureHeader(370));
  rerender(true);
  rerender(false);
  expect(scrollToOffset.mock.calls.map(([{ offset }]) => offset)).toEqual(offsets);
});
