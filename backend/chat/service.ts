import { randomBytes } from 'node:crypto';
import type { Server } from 'node:http';
import { Hono, type Context } from 'hono';
import * as v from 'valibot';
import { WebSocketServer, type WebSocket } from 'ws';
import type {
  LocalChannel,
  LocalEvent,
  LocalMessage,
  LocalPage,
  LocalTicket,
} from '../../src/platform/chat-service/localRecords';
import { origin, queryNumber, readBody, readQuery, type SignedIn } from '../http/requests';
import { Refusal, notFound } from '../refusal';
import type { Services } from '../services';
import type { RoomEvent } from './roomNews';
import type { Connection } from '../world/rows';
import { second } from '../world/time';
import { chatAccessTokenOf } from './accessTokens';
import {
  keptEntries,
  lastActivityAt,
  leaveRoom,
  markAsRead,
  roomsOf,
  say,
  totalUnread,
} from './rooms';
import { createWire } from './wire';

const ticketLife = 30 * second;

const page = v.object({ before: v.optional(queryNumber), size: v.optional(queryNumber, '20') });
const newMessage = v.object({ text: v.string(), requestId: v.optional(v.string()) });

/** Stands in for the hosted chat service: calls, and a socket for what happens meanwhile. */
export function chatService({ world }: Services) {
  const routes = new Hono<SignedIn>();
  const tickets = new Map<string, { userId: number; origin: string; expiresAt: number }>();

  const roomOf = (c: Context<SignedIn>): Connection => {
    const url = c.req.param('url');
    const connection = world.connections.find(({ channelUrl }) => channelUrl === url);
    if (!connection?.room.memberIds.includes(c.get('person').id)) throw notFound();
    return connection;
  };

  const wireOf = (c: Context) => createWire(world, origin(c));

  routes.post('/session', async (c) => {
    const person = c.get('person');
    const { accessToken } = await readBody(c, v.object({ accessToken: v.string() }));
    if (accessToken !== chatAccessTokenOf(person)) throw new Refusal(403, 'not_authorized_error');
    const userId = person.id;
    const ticket = randomBytes(24).toString('base64url');
    tickets.set(ticket, { userId, origin: origin(c), expiresAt: world.now() + ticketLife });
    return c.json({ data: { ticket, user: wireOf(c).userOf(userId) } satisfies LocalTicket });
  });

  routes.get('/channels', (c) => {
    const { before = Infinity, size } = readQuery(c, page);
    const userId = c.get('person').id;
    const rest = roomsOf(world, userId).filter((each) => lastActivityAt(world, each) < before);
    const { channelOf } = wireOf(c);
    const items = rest.slice(0, size).map((each) => channelOf(each, userId));
    return c.json({
      data: { items, hasMore: rest.length > size } satisfies LocalPage<LocalChannel>,
    });
  });

  routes.get('/unread-count', (c) =>
    c.json({ data: { count: totalUnread(world, c.get('person').id) } }),
  );

  routes.get('/channels/:url', (c) =>
    c.json({ data: wireOf(c).channelOf(roomOf(c), c.get('person').id) satisfies LocalChannel }),
  );

  routes.get('/channels/:url/messages', (c) => {
    const { before = Infinity, size } = readQuery(c, page);
    const rest = keptEntries(world, roomOf(c)).filter(({ id }) => id < before);
    const items = rest.slice(-size).map(wireOf(c).messageOf);
    return c.json({
      data: { items, hasMore: rest.length > size } satisfies LocalPage<LocalMessage>,
    });
  });

  routes.post('/channels/:url/messages', async (c) => {
    const { text, requestId } = await readBody(c, newMessage);
    const connection = roomOf(c);
    if (connection.endedBy !== undefined) throw notFound();
    const userId = c.get('person').id;
    // Who has missed the answer asks again, and hasn't said it twice.
    const known = connection.room.entries.find(
      (each) => requestId && each.requestId === requestId && each.userId === userId,
    );
    const entry = known ?? say(world, connection, { userId, text, requestId });
    return c.json({ data: wireOf(c).messageOf(entry) satisfies LocalMessage });
  });

  routes.post('/channels/:url/read', (c) => {
    markAsRead(world, roomOf(c), c.get('person').id);
    return c.json({ data: {} });
  });

  routes.post('/channels/:url/leave', (c) => {
    leaveRoom(world, roomOf(c), c.get('person').id);
    return c.json({ data: {} });
  });

  /** Each event as one of the two sees it. */
  function describe(event: RoomEvent, viewerId: number, at: string): LocalEvent {
    const { userOf, messageOf, channelOf } = createWire(world, at);
    const channel = channelOf(event.connection, viewerId);
    if (event.type === 'left') return { type: 'left', channel, user: userOf(event.userId) };
    if (event.type === 'changed') return { type: 'changed', channel };
    return { type: 'message', channel, message: messageOf(event.entry) };
  }

  function serve(socket: WebSocket, userId: number, at: string) {
    const send = (event: RoomEvent) => socket.send(JSON.stringify(describe(event, userId, at)));
    const unwatch = world.roomNews.watch((event) => {
      const { connection } = event;
      const isLeaving = event.type === 'left' && event.userId === userId;
      if (!connection.room.memberIds.includes(userId) && !isLeaving) return;
      send(event);
      if (event.type === 'message') send({ type: 'changed', connection });
    });
    socket.once('close', unwatch);
    socket.on('error', () => socket.terminate());
  }

  /** Lets in who holds a fresh ticket; answers the step that closes every socket. */
  function listen(server: Server): () => void {
    const sockets = new WebSocketServer({ noServer: true });
    server.on('upgrade', (request, socket, head) => {
      const { pathname, searchParams } = new URL(request.url ?? '/', 'http://localhost');
      const key = searchParams.get('ticket') ?? '';
      const ticket = tickets.get(key);
      tickets.delete(key);
      if (!pathname.endsWith('/chat/v1/events') || !ticket || ticket.expiresAt <= world.now()) {
        socket.end('HTTP/1.1 401 Unauthorized\r\n\r\n');
        return;
      }
      sockets.handleUpgrade(request, socket, head, (open) =>
        serve(open, ticket.userId, ticket.origin),
      );
    });
    return () => sockets.clients.forEach((socket) => socket.terminate());
  }

  return { routes, listen };
}
