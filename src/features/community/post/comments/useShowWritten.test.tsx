import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { createQueryKey } from '@/core/api';

import { useShowWritten } from './useShowWritten';

type Options = Parameters<typeof useShowWritten>[0];

const comment = { id: 1, isMine: true, content: '안녕하세요' };

test.each([
  ['is scrolled to', [comment], [[{ index: 0, viewPosition: 1, animated: true }]]],
  // A list refuses to scroll to what it doesn't have.
  ['that its list could not load is left alone', [], []],
])('a new comment %s', async (_, items, scrolls) => {
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const scrollToIndex = jest.fn();
  const options = {
    postId: 7,
    commentList: { handleFetchNextPage: async () => undefined },
    listRef: { current: { scrollToIndex } },
  } as unknown as Options;
  const { result } = renderHook(() => useShowWritten(options), { wrapper });

  const show = result.current.prepareToShow(comment.content, undefined);
  client.setQueryData(createQueryKey('CommunityCommentList', { postId: 7 }), {
    pages: [{ data: { items } }],
    pageParams: [undefined],
  });
  await act(show);
  expect(scrollToIndex.mock.calls).toEqual(scrolls);
});
