import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { FlatList, Text } from 'react-native';

import { initI18n } from '@/core/i18n';

import { BasicFlatList } from './BasicFlatList';
import { SafeFlatList } from './SafeFlatList';

type Row = { id: string };
type BasicProps = Partial<React.ComponentProps<typeof BasicFlatList<Row>>>;

const rows = [{ id: 'row 1' }, { id: 'row 2' }];
const renderItem = ({ item }: { item: Row }) => <Text>{item.id}</Text>;
const keyExtractor = ({ id }: Row) => id;

beforeAll(() => initI18n('ko'));
afterEach(() => jest.useRealTimers());

const show = (props: BasicProps) =>
  render(
    <BasicFlatList data={rows} renderItem={renderItem} keyExtractor={keyExtractor} {...props} />,
  );

const shownTexts = () => screen.queryAllByText(/./).map(({ props }) => props.children as string);

const skeletonComponent = <Text>skeleton</Text>;
const emptyComponent = <Text>empty</Text>;
const errorComponent = <Text>error</Text>;
const networkError = '잠시 후 다시 시도해주세요';

test.each<[string, BasicProps, string[]]>([
  ['loading', { isLoading: true, isError: true, skeletonComponent }, ['skeleton']],
  ['loading without a skeleton', { isLoading: true }, ['row 1', 'row 2']],
  ['failed', { isError: true, errorComponent }, ['error']],
  ['failed, with nothing to retry', { isError: true }, [networkError]],
  ['failed, with a retry', { isError: true, onRefresh: jest.fn() }, [networkError, '다시 시도']],
  ['empty', { data: [], emptyComponent, fallbackToErrorOnEmpty: true }, ['empty']],
  ['empty by mistake', { data: [], fallbackToErrorOnEmpty: true }, [networkError]],
  ['empty without a word', { data: [] }, []],
])('a list that is %s', (_state, props, texts) => {
  show(props);
  expect(shownTexts()).toEqual(texts);
});

test.each([
  [{ hasNextPage: true }, 1],
  [{ hasNextPage: true, isFetchingNextPage: true }, 0],
  [{ hasNextPage: false }, 0],
])('at the end, with %j, it asks for %i pages', (paging, calls) => {
  const onFetchNextPage = jest.fn();
  show({ ...paging, onFetchNextPage });
  fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached');
  expect(onFetchNextPage).toHaveBeenCalledTimes(calls);
});

test('the handle reaches the list once there are rows', () => {
  const ref = createRef<FlatList<Row>>();
  const { rerender } = render(<BasicFlatList ref={ref} data={[]} renderItem={renderItem} />);
  expect(ref.current).toBeNull();
  rerender(<BasicFlatList ref={ref} data={rows} renderItem={renderItem} />);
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
