import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import { createRef } from 'react';
import { FlatList, Text } from 'react-native';

import { initI18n } from '@/core/i18n';

import { BasicFlatList } from './BasicFlatList';
import { rowsAtHand, type ListQuery } from './queryState';
import { SafeFlatList } from './SafeFlatList';

type Row = { id: string };
type BasicProps = Partial<React.ComponentProps<typeof BasicFlatList<Row>>>;

const rows = [{ id: 'row 1' }, { id: 'row 2' }];
const renderItem = ({ item }: { item: Row }) => <Text>{item.id}</Text>;
const keyExtractor = ({ id }: Row) => id;

beforeAll(() => initI18n('ko'));
afterEach(() => jest.useRealTimers());

const show = (query: Partial<ListQuery>, props: BasicProps = {}) =>
  render(
    <BasicFlatList
      query={{ ...rowsAtHand, ...query }}
      data={rows}
      renderItem={renderItem}
      keyExtractor={keyExtractor}
      emptyComponent={<Text>empty</Text>}
      skeletonComponent={<Text>skeleton</Text>}
      {...props}
    />,
  );

const shownTexts = () => screen.queryAllByText(/./).map(({ props }) => props.children as string);

const notFound = new AxiosError('', '', undefined, undefined, {
  data: { content: { type: 'not_found_error' } },
} as AxiosResponse);
const failure = ['잠시 후 다시 시도해주세요', '다시 시도'];
const shownRows = ['row 1', 'row 2'];

test.each<[string, Partial<ListQuery>, string[], string[]]>([
  ['loads', { isPending: true }, ['skeleton'], shownRows],
  ['could not load', { isLoadingError: true }, failure, shownRows],
  [
    'does not exist',
    { isLoadingError: true, error: notFound },
    ['존재하지 않거나 삭제된 페이지예요', '홈으로 가기'],
    shownRows,
  ],
  ['lacks its next page', { isFetchNextPageError: true }, failure, [...shownRows, ...failure]],
  ['loads its next page', { hasNextPage: true }, ['skeleton'], shownRows],
  ['is complete', {}, ['empty'], shownRows],
])('a list that %s says so, and keeps the rows at hand', (_state, query, without, withRows) => {
  const fetchNextPage = jest.fn(() => Promise.resolve());
  const { unmount } = show({ ...query, fetchNextPage }, { data: [] });
  expect(shownTexts()).toEqual(without);
  unmount();
  show({ ...query, fetchNextPage });
  expect(shownTexts()).toEqual(withRows);
});

test('a list without rows goes for page after page by itself', () => {
  const fetchNextPage = jest.fn(() => Promise.resolve());
  const frame = { data: [], renderItem, emptyComponent: null };
  const query = { ...rowsAtHand, hasNextPage: true, fetchNextPage };
  const { rerender } = render(<BasicFlatList {...frame} query={query} />);
  rerender(<BasicFlatList {...frame} query={{ ...query, isFetchingNextPage: true }} />);
  expect(fetchNextPage).toHaveBeenCalledTimes(1);
  rerender(<BasicFlatList {...frame} query={query} />);
  expect(fetchNextPage).toHaveBeenCalledTimes(2);
});

test.each([
  [{ hasNextPage: true }, 1],
  [{ hasNextPage: true, isFetchingNextPage: true }, 0],
  [{ hasNextPage: true, isFetchNextPageError: true }, 0],
  [{ hasNextPage: false }, 0],
])('at the end, with %j, it asks for %i pages', (paging, calls) => {
  const fetchNextPage = jest.fn(() => Promise.resolve());
  show({ ...paging, fetchNextPage });
  fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached');
  expect(fetchNextPage).toHaveBeenCalledTimes(calls);
});

test('the handle reaches the list once there are rows', () => {
  const ref = createRef<FlatList<Row>>();
  const frame = { ref, query: rowsAtHand, renderItem, emptyComponent: null };
  const { rerender } = render(<BasicFlatList {...frame} data={[]} />);
  expect(ref.current).toBeNull();
  rerender(<BasicFlatList {...frame} data={rows} />);
  const { scrollToOffset } = ref.current ?? {};
  expect(() => scrollToOffset?.({ offset: 0 })).not.toThrow();
});

test('a scroll by index ignores rows that are not there, and comes back to those not measured yet', () => {
  jest.useFakeTimers();
  const scrollToIndex = jest.spyOn(FlatList.prototype, 'scrollToIndex');
  const ref = createRef<FlatList<Row>>();
  render(
    <SafeFlatList ref={ref} data={rows} renderItem={renderItem} keyExtractor={keyExtractor} />,
  );
  for (const index of [-1, 2]) ref.current?.scrollToIndex({ index });
  expect(scrollToIndex).not.toHaveBeenCalled();

  ref.current?.scrollToIndex({ index: 1 });
  expect(scrollToIndex).toHaveBeenCalledTimes(1);
  act(() => jest.advanceTimersByTime(300));
  expect(scrollToIndex).toHaveBeenLastCalledWith({ index: 1, animated: true });
});
