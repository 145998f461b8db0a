import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';

import { MirvoPager, type MirvoPagerHandle } from './MirvoPager';

afterEach(() => jest.useRealTimers());

test('turns to pages that exist, reports each turn once, and keeps what it has drawn', () => {
  const pager = createRef<MirvoPagerHandle>();
  const onChangeIndex = jest.fn();
  render(
    <MirvoPager
      ref={pager}
      data={['a', 'b', 'c', 'd']}
      keyExtractor={(item) => item}
      initialPage={1}
      renderItem={({ item, index }) => <Text>{`${item}${index}`}</Text>}
      onChangeIndex={onChangeIndex}
    />,
  );
  const drawn = () =>
    screen.getAllByText(/./, { includeHiddenElements: true }).map(({ children }) => children[0]);
  expect(drawn()).toEqual(['b1']);

  for (const index of [3, 3, 4, -1]) act(() => pager.current?.scrollToIndex({ index }));
  expect(onChangeIndex.mock.calls).toEqual([[{ index: 3 }]]);
  expect(drawn()).toEqual(['b1', 'd3']);
  expect(screen.getAllByText(/./)).toHaveLength(1);
});

test('a second tap does not hit the page that comes up', () => {
  jest.useFakeTimers();
  const pager = createRef<MirvoPagerHandle>();
  const choose = jest.fn();
  render(
    <MirvoPager
      ref={pager}
      data={['a', 'b']}
      keyExtractor={(item) => item}
      renderItem={({ item }) => <Text onPress={() => choose(item)}>{item}</Text>}
    />,
  );
  act(() => pager.current?.scrollToIndex({ index: 1 }));
  fireEvent.press(screen.getByText('b'));
  expect(choose).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(400));
  fireEvent.press(screen.getByText('b'));
  expect(choose).toHaveBeenCalledWith('b');
});
