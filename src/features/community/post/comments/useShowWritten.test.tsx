import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { createQueryKey } from '@/core/api';

import { useShowWritten } from './useShowWritten';

type Options = Parameters<typeof useShowWritten>[0];

const comment = { id: 1, isMine: true, content: '안녕하세요' };

const scroll = { index: 0, viewPosition: 1, animated: true };

function open() {
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const scrollToIndex = jest.fn();
  const handleFetchNextPage = jest.fn(async () => undefined);
  const options = {
    postId: 7,
    commentList: { handleFetchNextPage },
    listRef: { current: { scrollToIndex } },
  } as unknown as Options;
  const { result } = renderHook(() => useShowWritten(options), { wrapper });
  const load = (items: object[]) =>
    client.setQueryData(createQueryKey('CommunityCommentList', { postId: 7 }), {
      pages: [{ data: { items } }],
      pageParams: [undefined],
    });
  return { result, load, scrollToIndex, handleFetchNextPage };
}

test.each([
  ['is scrolled to', [comment], [[scroll]]],
  // A list refuses to scroll to what it doesn't have.
  ['that its list could not load is left alone', [], []],
])('a new comment %s', async (_, items, scrolls) => {
  const { result, load, scrollToIndex } = open();
  const show = result.current.prepareToShow(comment.content, undefined);
  load(items);
  await act(show);
  expect(scrollToIndex.mock.calls).toEqual(scrolls);
});

test('who moves the list while a comment is looked for is left there, and no more pages load', async () => {
  const { result, load, scrollToIndex, handleFetchNextPage } = open();
  const others = [{ id: 2 }, { id: 3 }];
  load(others.slice(0, 1));
  handleFetchNextPage
    .mockImplementationOnce(async () => {
      result.current.leaveWritten();
      load(others);
    })
    .mockImplementationOnce(async () => void load([...others, comment]));
  await act(result.current.prepareToShow(comment.content, undefined));
  expect(handleFetchNextPage).toHaveBeenCalledTimes(1);
  expect(scrollToIndex).not.toHaveBeenCalled();
});

test('a reply stays in sight while its thread grows, until the user moves the list', async () => {
  const { result, load, scrollToIndex } = open();
  load([comment]);
  scrollToIndex.mockImplementationOnce(() => {
    // The last replies are drawn only now.
    result.current.keepWrittenInSight();
    result.current.leaveWritten();
    result.current.keepWrittenInSight();
  });
  const shown = result.current.prepareToShow('네', comment.id)();
  await waitFor(() => expect(result.current.answeredCommentIds).toEqual([comment.id]));
  // Without the new reply there is nothing to show yet.
  result.current.keepWrittenInSight();
  expect(scrollToIndex).not.toHaveBeenCalled();
  await act(() => shown);
  expect(scrollToIndex.mock.calls).toEqual([[scroll], [scroll]]);
});
