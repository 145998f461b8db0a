import type { ApiClient } from '@/core/api';

import { createTestServer } from '../../../backend/testServer';
import { sendLike } from '../../../backend/world/relations';
import { createTestClient } from './createTestClient';

jest.mock('@/core/photo', () => ({}));

/** A signed-in man, a woman whom he doesn't know, and a server that loses the answers below `path`. */
function meet() {
  const server = createTestServer();
  const { world } = server;
  const [me, her] = (['M', 'F'] as const).map((gender) =>
    world.people.find(
      (person) =>
        person.gender === gender && person.market === 'KR' && person.userState === 'active',
    ),
  );
  if (!me || !her) throw new Error('Somebody is missing');
  const isOurs = ({ userId, targetUserId }: { userId: number; targetUserId: number }) =>
    [me.id, her.id].includes(userId) && [me.id, her.id].includes(targetUserId);
  for (const table of [world.likes, world.ratings, world.profileViews, world.blocks] as const)
    for (const { id } of table.filter(isOurs)) table.remove(id);
  for (const { id } of world.connections.all()) world.connections.remove(id);
  const notice = world.messages.add({ userId: me.id, type: 'image_rejection', descriptions: [] });
  const { apiClient } = createTestClient(server, me.id);
  return { ...server, me, her, notice, apiClient };
}

type Meeting = ReturnType<typeof meet>;

type Write = {
  path: string;
  send: (api: ApiClient, meeting: Meeting) => Promise<unknown>;
  /** How many of it the server has. */
  count: (meeting: Meeting) => number;
};

const writes: Record<string, Write> = {
  'a report': {
    path: '/api/mirvo/user/v1/report',
    send: ({ report }, { her }) =>
      report.postReport({
        targetUserId: her.id,
        targetProfileId: her.profileId,
        path: 'profile',
        type: 'user',
        reason: 'spam',
      }),
    count: ({ world, me }) => world.reports.filter(({ userId }) => userId === me.id).length,
  },
  'a profile visit': {
    path: '/api/mirvo/relation/v1/profile-view',
    send: ({ relation }, { her }) =>
      relation.putProfileView({ targetProfileId: her.profileId, path: 'nearby' }),
    count: ({ world, me }) => world.profileViews.filter(({ userId }) => userId === me.id).length,
  },
  'a notice that was read': {
    path: '/api/mirvo/notification/v1/message',
    send: ({ notification }, { notice }) => notification.putMessage(notice.id),
    count: ({ world, notice }) => (world.messages.get(notice.id) ? 0 : 1),
  },
  'a push token': {
    path: '/api/mirvo/user/v1/setting/notification-token',
    send: ({ setting }) => setting.putNotificationToken('token'),
    count: ({ me }) => (me.notificationToken === 'token' ? 1 : 0),
  },
  'a rating': {
    path: '/api/mirvo/relation/v1/rating',
    send: ({ relation }, { her }) =>
      relation.postRating({ targetProfileId: her.profileId, ratingType: 'up', isQaCard: true }),
    count: ({ world, me }) => world.ratings.filter(({ userId }) => userId === me.id).length,
  },
  'an accepted like': {
    path: '/api/mirvo/relation/v1/like',
    send: ({ relation }, { world, me, her }) => {
      sendLike(world, her, me, { category: 'like', path: 'etc', tags: [] });
      return relation.postLikeAccept({
        targetProfileId: her.profileId,
        category: 'like',
        path: 'received_like',
      });
    },
    count: ({ world }) => world.connections.all().length,
  },
  'an account to be deleted': {
    path: '/api/mirvo/user/v1/delete',
    send: ({ deleteAccount }) => deleteAccount.postDeleteAccount({ context: 'bored' }),
    count: ({ me }) => (me.userState === 'delete_pending' ? 1 : 0),
  },
  'somebody who took part in a test': {
    path: '/api/mirvo/question/v1/participants',
    send: ({ prompt }) =>
      prompt
        .postQuestionParticipants({ questionType: 'sync', category: 'a test' })
        // Nobody waits for it.
        .catch(() => undefined),
    count: ({ world }) => world.participants.get('a test') ?? 0,
  },
};

test.each(Object.entries(writes))(
  '%s ends well and is done once though its answer is lost',
  async (_, { path, send, count }) => {
    const meeting = meet();
    const before = count(meeting);
    meeting.controls.faults = [{ path, answerLost: true, times: 1 }];
    await send(meeting.apiClient, meeting);
    expect(count(meeting) - before).toBe(1);
  },
);

test('a like that was taken back before its acceptance arrived makes no friends', async () => {
  const { world, me, her, apiClient, controls } = meet();
  const like = sendLike(world, her, me, { category: 'like', path: 'etc', tags: [] });
  const accept = () =>
    apiClient.relation.postLikeAccept({
      targetProfileId: her.profileId,
      category: 'like',
      path: 'received_like',
    });
  controls.faults = [{ path: '/api/mirvo/relation/v1/like', status: 500, times: 1 }];
  await expect(accept()).rejects.toThrow();
  world.likes.remove(like.id);
  await expect(accept()).rejects.toThrow('not_found_error');
});

test('a name of the board that somebody else has taken meanwhile isn’t the user’s', async () => {
  const { her, apiClient, controls } = meet();
  const rename = () => apiClient.community.updateNickname({ nickname: '새벽별' });
  controls.faults = [{ path: '/api/mirvo/community/v1/user/nickname', status: 500, times: 1 }];
  await expect(rename()).rejects.toThrow();
  her.boardName = '새벽별';
  await expect(rename()).rejects.toThrow('duplicate_error');
});
