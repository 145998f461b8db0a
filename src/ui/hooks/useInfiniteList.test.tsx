import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import type { PropsWithChildren } from 'react';

import { AccessTokenEmptyError, ApiError, createQueryKey } from '@/core/api';

import { useInfiniteList, type InfiniteListOptions } from './useInfiniteList';

type Page = { items: string[]; next?: number };

const pages: Page[] = [{ items: ['a', 'b'], next: 1 }, { items: ['c'], next: 2 }, { items: ['d'] }];
const queryFn = jest.fn<Promise<Page>, [number | undefined]>();

const options: InfiniteListOptions<Page, string, number> = {
  queryKey: createQueryKey('StationProfileView'),
  queryFn,
  getNextPageParam: ({ next }) => next,
  extractItems: (loaded) => loaded.flatMap(({ items }) => items),
  initialPageParam: 0,
  enabled: true,
};

let client: QueryClient;

// So that `act` waits for the news of the cache.
beforeAll(() => notifyManager.setScheduler(queueMicrotask));

beforeEach(() => {
  client = new QueryClient({ defaultOptions: { queries: { retryDelay: 0, gcTime: Infinity } } });
  queryFn.mockReset().mockImplementation(async (index = 0) => {
    const page = pages[index];
    if (!page) throw new Error('no such page');
    return page;
  });
});
afterEach(() => client.clear());

const renderList = (changes: Partial<typeof options> = {}) => {
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  return renderHook(() => useInfiniteList({ ...options, ...changes }), { wrapper }).result;
};

test('grows page by page to its end, and a refresh leaves the first page alone', async () => {
  const list = renderList();
  await waitFor(() => expect(list.current.items).toEqual(['a', 'b']));
  // The end of a list is reported more than once.
  await act(() =>
    Promise.all([list.current.handleFetchNextPage(), list.current.handleFetchNextPage()]),
  );
  expect(list.current.items).toEqual(['a', 'b', 'c']);
  await act(() => list.current.handleFetchNextPage());
  expect(list.current.hasNextPage).toBe(false);
  await act(() => list.current.handleFetchNextPage());
  expect(queryFn.mock.calls).toEqual([[0], [1], [2]]);

  await act(() => list.current.handleRefetch());
  await waitFor(() => expect(list.current.rawData).toEqual({ pages: [pages[0]], pageParams: [0] }));
  expect(list.current.hasNextPage).toBe(true);
});

test('a refresh asks again when the list has been changed before its answer', async () => {
  const list = renderList();
  await waitFor(() => expect(list.current.items).toHaveLength(2));
  queryFn.mockImplementationOnce(async () => {
    client.setQueryData(options.queryKey, { pages: [{ items: ['b'] }], pageParams: [0] });
    return { items: ['a', 'b'] };
  });
  queryFn.mockResolvedValueOnce({ items: ['b'] });
  await act(() => list.current.handleRefetch());
  await waitFor(() => expect(list.current.items).toEqual(['b']));
});

test('a refresh isn’t undone by a next page that was still loading', async () => {
  const list = renderList();
  await waitFor(() => expect(list.current.items).toHaveLength(2));
  let finish: (page: Page) => void = () => undefined;
  queryFn.mockImplementationOnce(() => new Promise((resolve) => (finish = resolve)));
  const nextPage = list.current.handleFetchNextPage();
  queryFn.mockResolvedValueOnce({ items: ['new'] });
  await act(() => list.current.handleRefetch());
  finish({ items: ['c'] });
  await act(() => nextPage);
  await waitFor(() => expect(list.current.isFetching).toBe(false));
  expect(list.current.items).toEqual(['new']);
});

test('a failed refresh tells its caller and keeps the pages', async () => {
  const list = renderList();
  await waitFor(() => expect(list.current.items).toHaveLength(2));
  queryFn.mockRejectedValueOnce(new Error('offline'));
  await act(() => expect(list.current.handleRefetch()).rejects.toThrow('offline'));
  expect(list.current.items).toEqual(['a', 'b']);
});

test.each([
  ['three times after a server error', new ApiError(new AxiosError('500')), 3],
  ['once without a token', new ApiError(new AccessTokenEmptyError('no token')), 1],
])('a page is asked for %s', async (_case, error, times) => {
  queryFn.mockReset().mockRejectedValue(error);
  const list = renderList();
  await waitFor(() => expect(list.current.query.isLoadingError).toBe(true));
  expect(queryFn).toHaveBeenCalledTimes(times);
});

test('a disabled list loads nothing and keeps its identity', async () => {
  const { result, rerender } = renderHook(() => useInfiniteList({ ...options, enabled: false }), {
    wrapper: ({ children }: PropsWithChildren) => (
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    ),
  });
  const before = result.current;
  rerender({});
  expect(result.current).toBe(before);
  expect(queryFn).not.toHaveBeenCalled();
});
