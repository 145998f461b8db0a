import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';

import { MirvoPager, type MirvoPagerHandle } from './MirvoPager';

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
