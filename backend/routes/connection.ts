import { Hono, type Context } from 'hono';
import * as v from 'valibot';
import type { ConnectionRecord, UnreadMessages } from '../../src/core/api/records/relation';
import { endConnection, openRoom, totalUnread } from '../chat/rooms';
import { alreadyDone, notFound } from '../refusal';
import { origin, readBody, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import type { Person } from '../world/people';
import { imagesOf, userData } from '../world/profiles';
import type { Connection } from '../world/rows';
import { hour, serverTime } from '../world/time';
import { charge, credit, prices } from '../world/wallet';
import { personByProfile } from '../world/world';

const waitsForReply = 48 * hour;

const opening = v.object({ chatServerUrl: v.string(), connectionId: v.number() });

export function connectionRoutes({ world }: Services) {
  const routes = new Hono<SignedIn>();

  const connectionOf = (person: Person, channelUrl: string): Connection => {
    const connection = world.connections.find((each) => each.channelUrl === channelUrl);
    if (!connection?.userIds.includes(person.id)) throw notFound();
    return connection;
  };

  /** What the person who opened a chat gets back when nobody answered or the other one left. */
  const refundFor = (person: Person, connection: Connection) => {
    const hasPaid =
      connection.openedBy === person.id &&
      connection.openedFor === 'point' &&
      !connection.isRewarded;
    const isLeft = connection.endedBy !== undefined && connection.endedBy !== person.id;
    const isSilent =
      connection.openedAt !== undefined && connection.openedAt + waitsForReply <= world.now();
    const hasNoReply = connection.repliedAt === undefined;
    if (!hasPaid || !hasNoReply || (!isLeft && !isSilent)) return undefined;
    return isLeft ? ('leaveWithoutChatReward' as const) : ('longNoChatReward' as const);
  };

  const userType = (userId: number, { openedBy, openedFor }: Connection) =>
    openedBy !== userId
      ? 'un_consumed'
      : openedFor === 'free'
        ? 'free_open_connection'
        : 'paid_point';

  routes.get('/unread-messages', (c) => {
    const count = totalUnread(world, c.get('person').id);
    return c.json({ data: { count } satisfies UnreadMessages });
  });

  routes.get('/profiles', (c) => {
    const ids = (c.req.query('profileIds') ?? '').split(',').filter(Boolean).map(Number);
    const person = c.get('person');
    return c.json({
      data: ids.flatMap((id) => {
        const other = personByProfile(world, id);
        if (!other?.hasProfile) return [];
        const { profile } = userData(world, person, other, origin(c));
        // Chats read the likes of the other one under this name.
        const property = { ...profile.property, interest: profile.property.interests };
        return { ...profile, images: imagesOf(other, origin(c)), property };
      }),
    });
  });

  routes.put('/', async (c) => {
    const { chatServerUrl } = await readBody(c, opening);
    const person = c.get('person');
    const connection = connectionOf(person, chatServerUrl);
    if (connection.endedBy !== undefined) throw notFound();
    if (connection.openedBy !== undefined) throw alreadyDone();
    const useType = charge(world, person, 'open_connection');
    openRoom(world, connection, person.id, useType);
    return c.json({ data: { useType } });
  });

  routes.post('/reward', async (c) => {
    const { chatServerUrl } = await readBody(c, opening);
    const person = c.get('person');
    const connection = connectionOf(person, chatServerUrl);
    if (connection.isRewarded) throw alreadyDone();
    if (refundFor(person, connection) === undefined) throw notFound();
    connection.isRewarded = true;
    connection.endedBy ??= person.id;
    credit(world, person, prices.open_connection, 'connection_refund');
    return c.json({ data: {} });
  });

  const status = (c: Context<SignedIn>) => {
    const { openedBy } = connectionOf(c.get('person'), c.req.param('channelUrl') ?? '');
    return c.json({ data: { status: openedBy === undefined ? 'empty' : 'active' } });
  };
  routes.get('/:channelUrl/chat-status', status);

  routes.get('/:channelUrl', (c) => {
    const person = c.get('person');
    const connection = connectionOf(person, c.req.param('channelUrl'));
    // What a false profile has cost was given back when it was found out.
    const type = connection.isMalicious ? 'maliceUserReward' : refundFor(person, connection);
    if (connection.endedBy !== undefined && type === undefined && !connection.isRewarded)
      throw notFound();
    const [one, other] = connection.userIds;
    const state =
      connection.endedBy !== undefined
        ? 'disconnected'
        : connection.openedBy
          ? 'open'
          : 'connected';
    return c.json({
      data: {
        id: connection.id,
        state,
        isRewarded: connection.isRewarded,
        reward: {
          type,
          isRewardable: type === 'leaveWithoutChatReward',
          isRefundable: type === 'longNoChatReward',
        },
        userType: userType(person.id, connection),
        targetUserType: userType(one === person.id ? other : one, connection),
        channelUrl: connection.channelUrl,
        expiredAt: serverTime(connection.expiresAt),
      } satisfies ConnectionRecord,
    });
  });

  routes.delete('/:channelUrl', async (c) => {
    await readBody(c, v.object({ leaveReason: v.optional(v.string()) }));
    const person = c.get('person');
    const connection = connectionOf(person, c.req.param('channelUrl'));
    if (connection.endedBy !== undefined) throw alreadyDone();
    endConnection(world, connection, person.id);
    return c.json({ data: {} });
  });

  return routes;
}
