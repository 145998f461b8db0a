import { Hono } from 'hono';
import type {
  NotificationMessageBody,
  ServerBadgeCounts,
} from '../../src/core/api/records/notification';
import { notFound } from '../refusal';
import { readId, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import { isFromBoard } from '../world/relations';
import { messageReasons } from '../world/seed/reasons';

export function notificationRoutes({ world }: Services) {
  const routes = new Hono<SignedIn>();

  routes.get('/badge', (c) => {
    const { id, stationSeenAt } = c.get('person');
    const isNew = ({ targetUserId, at }: { targetUserId: number; at: number }) =>
      targetUserId === id && at > stationSeenAt;
    // Requests from the board have a badge there.
    const likes = world.likes.filter((like) => isNew(like) && !isFromBoard(like));
    const ups = world.ratings.filter((rating) => isNew(rating) && rating.type === 'up');
    return c.json({
      data: { likeFromCount: likes.length, ratedUpCount: ups.length } satisfies ServerBadgeCounts,
    });
  });

  routes.get('/message', (c) => {
    const { id, market } = c.get('person');
    const messages = world.messages.filter((message) => message.userId === id);
    return c.json({
      data: messages.map(({ id: messageId, type, descriptions }) => ({
        id: messageId,
        type,
        data: descriptions.map((description) => ({ description })),
      })),
      meta: messageReasons[market],
    } satisfies NotificationMessageBody);
  });

  routes.put('/message/:id', (c) => {
    const message = world.messages.get(readId(c, 'id'));
    if (message?.userId !== c.get('person').id) throw notFound();
    // A suspension notice stays, because the suspension screen shows it for as long as it lasts.
    if (message.type !== 'service_block') world.messages.remove(message.id);
    return c.json({ data: {} });
  });

  return routes;
}
