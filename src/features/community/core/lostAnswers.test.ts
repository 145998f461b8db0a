import { waitFor } from '@testing-library/react-native';

import { initI18n } from '@/core/i18n';
import { createTestStation } from '@/features/station/__tests__/createTestStation';

import { createTestServer } from '../../../../backend/testServer';
import { joinBoard } from '../../../../backend/world/board';
import {
  useBlockCommunityUserMutation,
  useCommunityReportMutation,
  useCreateCommunityCommentMutation,
  useCreateCommunityPostMutation,
  useDeleteCommunityCommentMutation,
  useDeleteCommunityPostMutation,
  useUpdateCommunityNicknameMutation,
} from './communityMutations';
import { useCommunityCommentListInfiniteQuery, useCommunityPostDetailQuery } from './postQueries';
import { useCommunityCommentVoteMutation, useCommunityPostVoteMutation } from './voteMutations';

jest.mock('@/platform/billing', () => jest.requireActual('@/features/store/__tests__/testBilling'));

beforeAll(() => initI18n('ko'));

const post = { categoryId: 1, title: '한 번', content: '산책', postType: 'normal' } as const;
const board = '/api/mirvo/community';

/** Sent again without a question, they would be done twice or undone. */
const delicate = [
  'a post',
  'a comment',
  'a vote for a post',
  'a vote for a comment',
  'a vote for a reply',
] as const;
const others = [
  'a nickname',
  'a report',
  'a hidden author',
  'a deleted comment',
  'a deleted post',
] as const;

type Write = (typeof delicate | typeof others)[number];

/** A woman reads her own post, on which she and a man have commented. */
async function openBoard() {
  // The phone's clock is fast.
  const server = createTestServer({ now: () => Date.now() - 600_000 });
  const { world, controls } = server;
  const him = world.people.get((await server.as('010-0000-1002')).userId);
  const her = world.people.get((await server.as('010-0000-2001')).userId);
  if (!him || !her) throw new Error('Nobody writes');
  [him, her].forEach((person) => person.hasCommunityProfile || joinBoard(world, person));
  const at = world.now() - 86_400_000;
  const written = { at, tag: 'mbti_enfp', isDeleted: false };
  const by = { type: 'normal' as const, images: [], viewCount: 0 };
  const { id: postId } = world.posts.add({ ...written, ...by, ...post, userId: her.id });
  const say = (userId: number, content: string, parentId?: number) =>
    world.comments.add({ ...written, userId, postId, content, parentId }).id;
  const commentId = say(him.id, '저요');
  // She has said the same before.
  const ownId = say(her.id, '좋아요');
  const replyId = say(him.id, '저도요', ownId);

  const { hooks, settle } = await createTestStation(
    '010-0000-2001',
    () => ({
      detail: useCommunityPostDetailQuery({ postId }),
      comments: useCommunityCommentListInfiniteQuery({ postId }),
      writePost: useCreateCommunityPostMutation().mutateAsync,
      deletePost: useDeleteCommunityPostMutation().mutateAsync,
      writeComment: useCreateCommunityCommentMutation(postId).mutateAsync,
      deleteComment: useDeleteCommunityCommentMutation(postId).mutateAsync,
      votePost: useCommunityPostVoteMutation().mutateAsync,
      voteComment: useCommunityCommentVoteMutation().mutateAsync,
      rename: useUpdateCommunityNicknameMutation().mutateAsync,
      report: useCommunityReportMutation().mutateAsync,
      hide: useBlockCommunityUserMutation().mutateAsync,
    }),
    server,
  );
  await waitFor(() => expect(hooks().detail.data).toBeDefined());
  await waitFor(() => expect(hooks().comments.data).toHaveLength(2));
  const votes = (type: 'post' | 'comment', id: number) =>
    world.votes.filter((vote) => vote.targetType === type && vote.targetId === id).length;

  /** Each with how often the server has it. */
  const writes: Record<Write, [write: () => Promise<unknown>, count: () => number]> = {
    'a post': [
      () => hooks().writePost(post),
      () => world.posts.filter(({ title }) => title === post.title).length - 1,
    ],
    'a comment': [
      () => hooks().writeComment({ content: '좋아요' }),
      () => world.comments.filter(({ content }) => content === '좋아요').length - 1,
    ],
    'a vote for a post': [
      () => hooks().votePost({ postId, voteType: 'upvote' }),
      () => votes('post', postId),
    ],
    'a vote for a comment': [
      () => hooks().voteComment({ commentId, voteType: 'upvote' }),
      () => votes('comment', commentId),
    ],
    'a vote for a reply': [
      () => hooks().voteComment({ commentId: replyId, voteType: 'upvote' }),
      () => votes('comment', replyId),
    ],
    'a nickname': [
      () => hooks().rename({ nickname: '터널' }),
      () => Number(her.boardName === '터널'),
    ],
    'a report': [
      () => hooks().report({ targetType: 'comment', targetId: commentId, reason: 'flooding' }),
      () => Number(world.boardReports.has(`${her.id}/comment/${commentId}`)),
    ],
    'a hidden author': [
      () => hooks().hide({ targetProfileId: him.profileId }),
      () => world.hidings.filter(({ userId }) => userId === her.id).length,
    ],
    'a deleted comment': [
      () => hooks().deleteComment(ownId),
      () => Number(world.comments.get(ownId)?.isDeleted),
    ],
    'a deleted post': [
      () => hooks().deletePost({ postId }),
      () => Number(world.posts.get(postId) === undefined),
    ],
  };
  const writeOther: Record<'a post' | 'a comment', () => Promise<unknown>> = {
    'a post': () => hooks().writePost({ ...post, title: '또 하나' }),
    'a comment': () => hooks().writeComment({ content: '그리고요' }),
  };
  return { him, settle, controls, writes, writeOther };
}

test.each(delicate)(
  '%s whose answer is lost is there once, however often it is tried',
  async (name) => {
    const { settle, controls, writes } = await openBoard();
    const [write, count] = writes[name];
    // Nor does the server say what became of it.
    const silence = { method: 'GET', path: board, status: 502 };
    controls.faults = [{ path: board, answerLost: true, times: 1 }, silence];
    expect((await settle(write)).error).toBeDefined();
    expect(count()).toBe(1);
    controls.faults = [];
    expect((await settle(write)).error).toBeUndefined();
    expect(count()).toBe(1);
  },
);

test.each(['a post', 'a comment'] as const)(
  '%s that was written unheard is not written again after another one',
  async (name) => {
    const { settle, controls, writes, writeOther } = await openBoard();
    const [write, count] = writes[name];
    const silence = { method: 'GET', path: board, status: 502 };
    controls.faults = [{ path: board, answerLost: true, times: 1 }, silence];
    await settle(write);
    controls.faults = [];
    // The lists show both from then on.
    expect((await settle(writeOther[name])).error).toBeUndefined();
    expect((await settle(write)).error).toBeUndefined();
    expect(count()).toBe(1);
  },
);

test.each([...delicate, ...others])(
  '%s is no failure when only its answer was lost',
  async (name) => {
    const { settle, controls, writes } = await openBoard();
    const [write, count] = writes[name];
    controls.faults = [{ path: board, answerLost: true, times: 1 }];
    expect((await settle(write)).error).toBeUndefined();
    expect(count()).toBe(1);
  },
);

test.each(delicate)('%s that never reached the server is sent again', async (name) => {
  const { settle, controls, writes } = await openBoard();
  const [write, count] = writes[name];
  controls.faults = [{ path: board, status: 502, times: 1 }];
  expect((await settle(write)).error).toBeDefined();
  expect(count()).toBe(0);
  expect((await settle(write)).error).toBeUndefined();
  expect(count()).toBe(1);
});

test('a nickname that somebody else has taken is refused, also after a try without an answer', async () => {
  const { him, settle, controls, writes } = await openBoard();
  const [rename, count] = writes['a nickname'];
  controls.faults = [{ path: board, status: 502 }];
  await settle(rename);
  controls.faults = [];
  him.boardName = '터널';
  expect((await settle(rename)).error).toBeDefined();
  expect(count()).toBe(0);
});
