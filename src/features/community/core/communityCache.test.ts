import { QueryClient, QueryObserver } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';
import type { CommunityVoteType } from '@/core/api/records/community';
import { initI18n } from '@/core/i18n';

import { createCommentCacheActions } from './useCommunityCommentCacheAction';
import { createFriendRequestCacheActions } from './useCommunityFriendRequestCacheAction';
import { createPostCacheActions } from './useCommunityPostCacheAction';
import { createVoteCacheActions } from './useCommunityVoteCacheAction';
import { toggleVote } from './voteRules';

const POST = 7;
const page = (...items: object[]) => ({ data: { items, hasNext: true } });
const list = (...pages: object[]) => ({ pages, pageParams: pages.map((_, index) => index) });
const post = { id: POST, commentCount: 3 };
const other = { id: 8, commentCount: 0 };

let client: QueryClient;
const read = (...key: Parameters<typeof createQueryKey>) =>
  client.getQueryData<object>(createQueryKey(...key));
const hold = (value: unknown, ...key: Parameters<typeof createQueryKey>) =>
  client.setQueryData(createQueryKey(...key), value);

beforeAll(() => initI18n('ko'));
beforeEach(() => {
  client = new QueryClient();
});
afterEach(() => client.clear());

const latest = { categoryId: 1, type: 'default', gender: 'F' };
const best = { categoryId: 1, type: 'best' };

test('a deleted post leaves every list and takes its comments along', () => {
  hold(list(page(other), page(post)), 'CommunityPostList', latest);
  hold(list(page(post)), 'CommunityMyUpvotedPosts');
  hold(post, 'CommunityPostDetail', { postId: POST });
  hold({ items: [] }, 'CommunityCommentReplies', { postId: POST, commentId: 1 });
  hold(other, 'CommunityPostDetail', { postId: other.id });
  createPostCacheActions(client).removePostFromCache(POST);
  expect(read('CommunityPostList', latest)).toEqual(list(page(other), page()));
  expect(read('CommunityMyUpvotedPosts')).toEqual(list(page()));
  expect(read('CommunityPostDetail', { postId: POST })).toBeUndefined();
  expect(read('CommunityCommentReplies', { postId: POST, commentId: 1 })).toBeUndefined();
  expect(read('CommunityPostDetail', { postId: other.id })).toBe(other);
});

test('a deleted post stays away when a list that was loading arrives', async () => {
  const queryKey = createQueryKey('CommunityPostList', latest);
  const load = () => {
    let answer: (value: object) => void = () => undefined;
    const queryFn = () => new Promise<object>((resolve) => (answer = resolve));
    const loaded = client.fetchQuery({ queryKey, queryFn });
    return (value: object) => (answer(value), loaded);
  };
  const answerEarlierLoad = load();
  createPostCacheActions(client).removePostFromCache(POST);
  await answerEarlierLoad(list(page(post, other)));
  expect(read('CommunityPostList', latest)).toEqual(list(page(other)));

  // What a later load brings is the server's word.
  await load()(list(page(post)));
  expect(read('CommunityPostList', latest)).toEqual(list(page(post)));
});

test('comments that are deleted while their list is loading on screen stay deleted', async () => {
  const queryKey = createQueryKey('CommunityCommentList', { postId: POST });
  const comments = (state: object) => list(page({ id: 1, ...state }, { id: 2, ...state }));
  const before = comments({ content: '댓글', isDeleted: false });
  client.setQueryData(queryKey, before);
  let answer: (value: object) => void = () => undefined;
  const queryFn = () => new Promise<object>((resolve) => (answer = resolve));
  const screen = new QueryObserver(client, { queryKey, queryFn });
  const leave = screen.subscribe(() => undefined);
  const loaded = screen.refetch({ cancelRefetch: false });
  [1, 2].forEach((id) => createCommentCacheActions(client).removeCommentFromCache(POST, id));
  answer(before);
  expect((await loaded).data).toEqual(comments({ content: '삭제된 댓글입니다', isDeleted: true }));
  leave();
});

test('a new post cuts the latest posts to one page under every filter, and no other list', async () => {
  const two = list(page(post), page(other));
  hold(two, 'CommunityPostList', latest);
  hold(two, 'CommunityPostList', best);
  hold(two, 'CommunityPostList', { ...latest, categoryId: 2 });
  const { resetToFirstPageAndInvalidate } = createPostCacheActions(client);
  await resetToFirstPageAndInvalidate({ categoryId: 1, type: 'default' });
  expect(read('CommunityPostList', latest)).toEqual(list(page(post)));
  expect(read('CommunityPostList', best)).toBe(two);
  expect(read('CommunityPostList', { ...latest, categoryId: 2 })).toBe(two);
});

test('a deleted reply keeps its place without its words, and is no longer counted', () => {
  const reply = { id: 2, content: '답글', isDeleted: false };
  const deleted = { id: 2, content: '삭제된 댓글입니다', isDeleted: true };
  const comment = { id: 1, content: '댓글', replyCount: 1 };
  hold(list(page({ ...comment, children: [reply] })), 'CommunityCommentList', { postId: POST });
  hold({ items: [reply] }, 'CommunityCommentReplies', { postId: POST, commentId: 1 });
  hold(list(page(reply, comment)), 'CommunityMyCommentList');
  hold(list(page(post, other)), 'CommunityPostList', latest);
  hold(list(page(post)), 'CommunityMyUpvotedPosts');
  const actions = createCommentCacheActions(client);
  actions.removeCommentFromCache(POST, reply.id);
  actions.updateCommentCountInCache(POST, -1);
  expect(read('CommunityCommentList', { postId: POST })).toEqual(
    list(page({ ...comment, children: [deleted] })),
  );
  expect(read('CommunityCommentReplies', { postId: POST, commentId: 1 })).toEqual({
    items: [deleted],
  });
  expect(read('CommunityMyCommentList')).toEqual(list(page(comment)));
  expect(read('CommunityPostList', latest)).toEqual(
    list(page({ ...post, commentCount: 2 }, other)),
  );
  expect(read('CommunityMyUpvotedPosts')).toEqual(list(page(post)));
});

test('who was asked to be friends can’t be asked again, except under another name', () => {
  const person = (id: number, nickname = '고래') => ({
    id,
    profileId: 5,
    nickname,
    canSendLike: true,
  });
  const asked = (id: number) => ({ ...person(id), canSendLike: false });
  const author = { profileId: 5, author: { nickname: '고래' }, canSendLike: true };
  hold(author, 'CommunityPostDetail', { postId: POST });
  hold(list(page({ ...person(1, '여우'), children: [person(2)] })), 'CommunityCommentList', {
    postId: POST,
  });
  hold({ items: [person(2)] }, 'CommunityCommentReplies', { postId: POST, commentId: 1 });
  hold(list(page(person(3))), 'CommunityPostVoters', { postId: POST });
  hold(list(page(person(4))), 'CommunityCommentVoters', { postId: POST, commentId: 1 });

  const actions = createFriendRequestCacheActions(client);
  const target = { postId: POST, profileId: 5, nickname: '고래' };
  actions.updatePostAuthorCanSendLikeInCache(target);
  actions.updateCommentCanSendLikeInCache(target);
  actions.updateVoterCanSendLikeInCache(target);
  expect(read('CommunityPostDetail', { postId: POST })).toEqual({ ...author, canSendLike: false });
  expect(read('CommunityCommentList', { postId: POST })).toEqual(
    list(page({ ...person(1, '여우'), children: [asked(2)] })),
  );
  expect(read('CommunityPostVoters', { postId: POST })).toEqual(list(page(asked(3))));
  // The replies that don't stand below their comment are in a list of their own.
  expect(read('CommunityCommentReplies', { postId: POST, commentId: 1 })).toEqual({
    items: [asked(2)],
  });
  // Only a request from a comment reaches who voted for that comment.
  expect(read('CommunityCommentVoters', { postId: POST, commentId: 1 })).toEqual(
    list(page(person(4))),
  );
  actions.updateVoterCanSendLikeInCache({ ...target, commentId: 1 });
  expect(read('CommunityCommentVoters', { postId: POST, commentId: 1 })).toEqual(
    list(page(asked(4))),
  );
});

test.each<[CommunityVoteType | null, CommunityVoteType, CommunityVoteType | null, number, number]>([
  [null, 'upvote', 'upvote', 6, 5],
  [null, 'downvote', 'downvote', 5, 6],
  ['upvote', 'upvote', null, 4, 5],
  ['downvote', 'downvote', null, 5, 4],
  ['upvote', 'downvote', 'downvote', 4, 6],
  ['downvote', 'upvote', 'upvote', 6, 4],
])('after %s, a %s leaves %s', (myReaction, pressed, after, upvoteCount, downvoteCount) => {
  const before = { myReaction, upvoteCount: 5, downvoteCount: 5 };
  expect(toggleVote(before, pressed)).toEqual({ myReaction: after, upvoteCount, downvoteCount });
});

test('a vote for a comment shows wherever the comment does, and a failure takes it back', () => {
  const reply = { id: 2, myReaction: null, upvoteCount: 0 };
  const comments = list(page({ id: 1, myReaction: null, upvoteCount: 4, children: [reply] }));
  hold(comments, 'CommunityCommentList', { postId: POST });
  hold({ items: [reply] }, 'CommunityCommentReplies', { postId: POST, commentId: 1 });
  const actions = createVoteCacheActions(client);
  const vote = actions.updateCommentVoteInCache(reply.id, 'upvote');
  const voted = { id: 2, myReaction: 'upvote', upvoteCount: 1 };
  expect(read('CommunityCommentReplies', { postId: POST, commentId: 1 })).toEqual({
    items: [voted],
  });
  expect(read('CommunityCommentList', { postId: POST })).toEqual(
    list(page({ id: 1, myReaction: null, upvoteCount: 4, children: [voted] })),
  );
  actions.revertCommentVoteInCache(reply.id, vote);
  expect(read('CommunityCommentList', { postId: POST })).toEqual(comments);
});

test('of two quick votes that both fail nothing stays, and what was deleted meanwhile stays away', () => {
  const votes = { myReaction: null, upvoteCount: 3, downvoteCount: 1 };
  const comment = { ...votes, id: 1, content: '댓글', isDeleted: false };
  const own = { ...comment, id: 2 };
  hold({ ...post, ...votes }, 'CommunityPostDetail', { postId: POST });
  hold(list(page(comment, own)), 'CommunityCommentList', { postId: POST });
  const actions = createVoteCacheActions(client);
  const postVotes = [1, 2].map(() => actions.updatePostVoteInCache(POST, 'upvote'));
  const commentVotes = [1, 2].map(() => actions.updateCommentVoteInCache(1, 'upvote'));
  createCommentCacheActions(client).removeCommentFromCache(POST, 2);
  postVotes.forEach((vote) => actions.revertPostVoteInCache(POST, vote));
  commentVotes.forEach((vote) => actions.revertCommentVoteInCache(1, vote));
  expect(read('CommunityPostDetail', { postId: POST })).toEqual({ ...post, ...votes });
  expect(read('CommunityCommentList', { postId: POST })).toEqual(
    list(page(comment, { ...own, content: '삭제된 댓글입니다', isDeleted: true })),
  );
});

test('a vote for a post stays when the post was loading meanwhile', async () => {
  const queryKey = createQueryKey('CommunityPostDetail', { postId: POST });
  const before = { myReaction: null, upvoteCount: 0, downvoteCount: 0 };
  const after = { myReaction: 'upvote', upvoteCount: 1, downvoteCount: 0 } as const;
  hold(before, 'CommunityPostDetail', { postId: POST });
  const actions = createVoteCacheActions(client);
  actions.updatePostVoteInCache(POST, 'upvote');
  let answer: (post: object) => void = () => undefined;
  const loaded = client.fetchQuery({
    queryKey,
    queryFn: () => new Promise<object>((resolve) => (answer = resolve)),
  });
  actions.correctPostVoteInCache(POST, after);
  answer(before);
  await loaded;
  expect(read('CommunityPostDetail', { postId: POST })).toEqual(after);
});
