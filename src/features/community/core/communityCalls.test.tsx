import type { QueryClient } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';

import { createQueryKey } from '@/core/api';
import { createTestServices } from '@/ui/hooks/__tests__/createTestServices';

import {
  useCommunityActivityInfiniteQuery,
  useCommunitySentLikesInfiniteQuery,
} from './activityQueries';
import { useCreateCommunityCommentMutation } from './communityMutations';
import {
  useCommunityCommentListInfiniteQuery,
  useCommunityMyUpvotedPostsInfiniteQuery,
  useCommunityPostListInfiniteQuery,
} from './postQueries';
import { useRemoveCommunityTabBadgeOnView } from './useRemoveCommunityTabBadgeOnView';
import { useCommunityCommentVoteMutation, useCommunityPostVoteMutation } from './voteMutations';

jest.mock('@/core/session/useSession', () => ({
  ...jest.requireActual<object>('@/core/session/useSession'),
  useSession: () => ({ hasCommunityProfile: true }),
}));

const clients: QueryClient[] = [];
const openServices = (community: object) => {
  const services = createTestServices({ community });
  clients.push(services.client);
  return services;
};
// Lists are kept for a while after their screen has gone, which would hold up the end of the tests.
afterAll(() => clients.forEach((client) => client.clear()));

const lastItem = {
  id: 3,
  voteId: 30,
  likeId: 300,
  feedScore: 9.5,
  updatedAt: '2026-05-01T00:00:00',
};

/** A list whose every page says that there is more. */
const openList = async (
  operation: string,
  useList: () => { handleFetchNextPage: () => Promise<void>; hasNextPage: boolean },
  items: object[] = [lastItem],
) => {
  const load = jest.fn(async (_: object) => ({ data: { items, hasNext: true } }));
  const { render } = openServices({ [operation]: load });
  const { now } = await render(useList);
  await act(() => now().handleFetchNextPage());
  // Fields without a value aren't sent.
  const calls = load.mock.calls.map(([sent]) => JSON.parse(JSON.stringify(sent)) as object);
  return { calls, now };
};

const useLatest = () => useCommunityPostListInfiniteQuery({ categoryId: 1, type: 'default' });
const useBest = () => useCommunityPostListInfiniteQuery({ categoryId: 1, type: 'best_all' });
const useSentLikes = () => useCommunitySentLikesInfiniteQuery({ status: 'pending' });

test.each([
  ['getPostList', useLatest, { categoryId: 1, type: 'default' }, { lastId: 3, lastFeedScore: 9.5 }],
  ['getPostList', useBest, { categoryId: 1, type: 'best_all' }, { lastId: 3 }],
  ['getMyUpvotedPosts', useCommunityMyUpvotedPostsInfiniteQuery, {}, { lastId: 30 }],
  [
    'getActivity',
    useCommunityActivityInfiniteQuery,
    {},
    { lastId: 3, lastUpdatedAt: lastItem.updatedAt },
  ],
])('%s goes on after the last item (%#)', async (operation, useList, params, cursor) => {
  const { calls } = await openList(operation, () => useList());
  expect(calls).toEqual([params, { ...params, ...cursor }]);
});

test('friend requests come in a small page first', async () => {
  const { calls } = await openList('getSentLikes', useSentLikes);
  expect(calls).toEqual([
    { status: 'pending', limit: 5 },
    { status: 'pending', limit: 10, lastId: 300 },
  ]);
});

test('an empty page ends a list, whatever the server says', async () => {
  const { calls, now } = await openList('getPostList', useBest, []);
  expect(now().hasNextPage).toBe(false);
  expect(calls).toHaveLength(1);
});

const detailKey = createQueryKey('CommunityPostDetail', { postId: 7 });
const detail = { myReaction: null, upvoteCount: 2, downvoteCount: 0, commentCount: 1 };

test('a vote shows before the server answers, takes its counts, and goes when it fails', async () => {
  const answer = { data: { upvoteCount: 9, downvoteCount: 1, voteType: 'upvote' } };
  const createVote = jest.fn<Promise<object>, [object]>();
  const { client, render } = openServices({ createVote });
  client.setQueryData(detailKey, detail);
  const seen: unknown[] = [];
  const look = () => void seen.push(client.getQueryData(detailKey));
  const { now } = await render(() =>
    useCommunityPostVoteMutation({ onMutate: look, onSuccess: look, onError: look }),
  );
  const vote = () =>
    act(() =>
      now()
        .mutateAsync({ postId: 7, voteType: 'upvote' })
        .catch(() => undefined),
    );
  createVote.mockRejectedValueOnce(new Error('refused'));
  await vote();
  createVote.mockResolvedValueOnce(answer);
  await vote();
  const optimistic = { ...detail, myReaction: 'upvote', upvoteCount: 3 };
  const corrected = { ...detail, myReaction: 'upvote', upvoteCount: 9, downvoteCount: 1 };
  expect(seen).toEqual([optimistic, detail, optimistic, corrected]);
});

test.each(['accepted', 'refused'])(
  'comments that were loading during a vote still come (%s)',
  async (outcome) => {
    const comment = { id: 1, upvoteCount: 0, myReaction: null, children: [] };
    const page = (...items: object[]) => ({ data: { items, hasNext: false } });
    const getCommentList = jest.fn<Promise<object>, [object]>(async () =>
      page(comment, { ...comment, id: 2 }),
    );
    getCommentList.mockResolvedValueOnce(page(comment));
    getCommentList.mockReturnValueOnce(new Promise(() => undefined));
    const createVote = async () => {
      if (outcome === 'refused') throw new Error('refused');
      return { data: { upvoteCount: 1, downvoteCount: 0, voteType: 'upvote' } };
    };
    const { client, render } = openServices({ getCommentList, createVote });
    const { now } = await render(() => ({
      comments: useCommunityCommentListInfiniteQuery({ postId: 7 }).data,
      vote: useCommunityCommentVoteMutation().mutate,
    }));
    await act(async () => {
      void client.invalidateQueries({ queryKey: createQueryKey('CommunityCommentList') });
    });
    expect(now().comments).toHaveLength(1);
    await act(async () => now().vote({ commentId: 1, voteType: 'upvote' }));
    await act(async () => undefined);
    expect(now().comments).toHaveLength(2);
  },
);

test('a caller hears of a new comment once it is counted', async () => {
  const createComment = jest.fn(async (_: object) => ({ data: {} }));
  const { client, render } = openServices({ createComment });
  client.setQueryData(detailKey, detail);
  const onSuccess = jest.fn(() => {
    expect(client.getQueryData(detailKey)).toEqual({ ...detail, commentCount: 2 });
  });
  const { now } = await render(() => useCreateCommunityCommentMutation(7, { onSuccess }));
  await act(() => now().mutateAsync({ content: '답', parentId: 4 }));
  expect(createComment.mock.lastCall).toEqual([
    { postId: 7, content: '답', parentId: 4 },
    expect.any(Function),
  ]);
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

test('a badge is taken off only while its list is loaded and in sight', async () => {
  jest.useFakeTimers();
  const { client, render } = openServices({});
  const key = createQueryKey('CommunityBadge');
  const badge = { likeCount: 2, notificationCount: 3 };
  client.setQueryData(key, badge);
  const loading = await render(() => useRemoveCommunityTabBadgeOnView('likeCount', true));
  await act(async () => jest.advanceTimersByTime(500));
  expect(client.getQueryData(key)).toEqual(badge);
  loading.unmount();
  await render(() => useRemoveCommunityTabBadgeOnView('likeCount', false));
  await act(async () => jest.advanceTimersByTime(200));
  expect(client.getQueryData(key)).toEqual({ ...badge, likeCount: 0 });
  jest.useRealTimers();
});
