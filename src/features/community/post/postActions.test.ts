import { waitFor } from '@testing-library/react-native';

import { userEvent } from '@/core/analytics';
import { initI18n } from '@/core/i18n';
import { useCommunityPostDetailQuery } from '@/features/community/core';
import { createTestStation } from '@/features/station/__tests__/createTestStation';

import { createTestServer } from '../../../../backend/testServer';
import { joinBoard } from '../../../../backend/world/board';
import { sendLike } from '../../../../backend/world/relations';
import { useCommunityDetailComments } from './comments/useCommunityDetailComments';
import { useCommunityDetailFriendRequest } from './requests/useCommunityDetailFriendRequest';

jest.mock('@/core/sleep', () => ({ sleep: async () => undefined }));
jest.mock('@/platform/billing', () => jest.requireActual('@/features/store/__tests__/testBilling'));

const log = jest.spyOn(userEvent, 'log').mockReturnValue();

beforeAll(() => initI18n('ko'));
beforeEach(() => log.mockClear());

/** A woman reads the post of a man who has commented on it himself. */
async function openPost() {
  const server = createTestServer({ now: Date.now });
  const { world } = server;
  const author = world.people.get((await server.as('010-0000-1002')).userId);
  if (!author) throw new Error('Nobody writes');
  joinBoard(world, author);
  const written = { userId: author.id, at: world.now(), tag: 'mbti_enfp' };
  const postId = world.posts.add({
    ...written,
    categoryId: 1,
    type: 'hangout',
    title: '산책',
    content: '같이 걸어요',
    images: [],
    viewCount: 0,
  }).id;
  const comment = world.comments.add({ ...written, postId, content: '저요', isDeleted: false });
  world.comments.add({ ...written, postId, parentId: comment.id, content: '답', isDeleted: false });

  const station = await createTestStation(
    '010-0000-2001',
    () => ({
      post: useCommunityPostDetailQuery({ postId }).data,
      comments: useCommunityDetailComments({ postId }),
      requests: useCommunityDetailFriendRequest({ postId, includeRecommended: true }),
    }),
    server,
  );
  const { hooks, settle } = station;
  await waitFor(() => expect(hooks().comments.commentList.data).toHaveLength(1));
  await waitFor(() => expect(hooks().post).toBeDefined());
  const ask = () =>
    settle(() =>
      hooks().requests.handleFriendRequest(
        {
          targetProfileId: author.profileId,
          targetNickname: author.boardName,
          personalityTag: written.tag,
          gender: author.gender,
          sourceType: 'comment',
          sourceId: comment.id,
        },
        comment.id,
      ),
    );
  const canAsk = () => {
    const [top] = hooks().comments.commentList.data;
    return [hooks().post, top, top?.children?.[0]].map((each) => each?.canSendLike);
  };
  return { ...station, server, world, author, postId, comment, ask, canAsk };
}

test('a friend request from a comment reaches its author, who can then not be asked again', async () => {
  const { willPress, ask, canAsk, world, author, comment, toasts } = await openPost();
  expect(canAsk()).toEqual([true, true, true]);
  willPress({ sheet: 'like', action: 'send-like' });
  await ask();
  await waitFor(() => expect(canAsk()).toEqual([false, false, false]));
  expect(toasts()).toEqual(['친구 신청이 완료 되었어요']);
  expect(world.likes.all().at(-1)).toMatchObject({
    targetUserId: author.id,
    source: { type: 'comment', id: comment.id },
  });
  const sent = { source: 'community', content: 'mild_hangout', is_special: false };
  expect(log).toHaveBeenCalledWith('send_like', expect.objectContaining(sent), expect.anything());
});

test.each([
  ['reached the server', { answerLost: true }, ['친구 신청이 완료 되었어요'], true],
  ['never reached it', { status: 502 }, ['일시적인 오류가 발생했어요'], false],
])(
  'a like between the two faces says nothing of a request without an answer that %s',
  async (_, fault, told, isAsked) => {
    const { willPress, ask, canAsk, server, world, person, author, toasts } = await openPost();
    sendLike(world, person, author, { category: 'like', path: 'nearby', tags: [] });
    server.controls.faults = [{ path: '/api/mirvo/relation/v1/like', ...fault, times: 1 }];
    willPress({ sheet: 'like', action: 'send-like' });
    await ask();
    expect(toasts()).toEqual(told);
    const newest = world.likes.all().at(-1);
    expect(newest?.path).toBe(isAsked ? 'community' : 'nearby');
    expect(canAsk()).toEqual(Array(3).fill(!isAsked));
  },
);

test('who may not ask anybody on the board yet is told so', async () => {
  const { willPress, ask, canAsk, server, toasts } = await openPost();
  const path = '/api/mirvo/relation/v1/like';
  server.controls.faults = [{ path, status: 400, type: 'user_state_invalid_error' }];
  willPress({ sheet: 'like', action: 'send-like' });
  await ask();
  expect(toasts()).toEqual(['회원님은 아직 익명커뮤니티를 이용할 수 없습니다']);
  expect(canAsk()).toEqual([true, true, true]);
});

test('a request that the user leaves changes nothing and says nothing', async () => {
  const { ask, canAsk, toasts } = await openPost();
  expect((await ask()).error).toBeUndefined();
  expect(canAsk()).toEqual([true, true, true]);
  expect(toasts()).toEqual([]);
  expect(log).not.toHaveBeenCalled();
});

test('a comment goes under its post; without the post its writer learns why and keeps the text', async () => {
  const { hooks, settle, world, postId, comment, toasts } = await openPost();
  const write = (text: string) =>
    settle(() => hooks().comments.handleCreateComment(text, comment.id));
  expect((await write('저도요')).error).toBeUndefined();
  expect(world.comments.find(({ content }) => content === '저도요')).toMatchObject({
    parentId: comment.id,
  });
  await waitFor(() => expect(hooks().post?.commentCount).toBe(3));

  world.posts.remove(postId);
  expect((await write('늦었나요')).error).toBeDefined();
  expect(toasts()).toEqual(['댓글이 등록되었습니다', '삭제된 게시글입니다']);
});
