import { chatAccessTokenOf, endChatAccessToken } from '../../../backend/chat/accessTokens';
import { leaveRoom, say } from '../../../backend/chat/rooms';
import { startTestChat } from '../../../backend/chat/testChat';
import type { TestChat } from '../../../backend/chat/testChat';
import { createLine } from './__tests__/line';
import type { Line } from './__tests__/line';
import { versions } from './__tests__/versions';
import { MissingChannelError } from './types';
import type { ChatService, ServicePage } from './types';

const until = async (isDone: () => boolean) => {
  const end = Date.now() + 4000;
  while (!isDone()) {
    if (Date.now() > end) throw new Error(`It never came to ${String(isDone)}`);
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
};

/** The name of each event that comes in, in order. */
function watch(service: ChatService) {
  const seen: string[] = [];
  const note = (name: string) => () => void seen.push(name);
  service.watchConnection({
    onConnected: note('connected'),
    onDisconnected: note('disconnected'),
    onReconnectStarted: note('reconnecting'),
    onReconnectSucceeded: note('reconnected'),
    onReconnectFailed: note('given up'),
  });
  service.watchChannels({
    onChannelChanged: ({ unreadMessageCount }) => void seen.push(`${unreadMessageCount} unread`),
    onMessageReceived: (_, { text }) => void seen.push(`message ${text}`),
    onUserLeft: (_, { userId }) => void seen.push(`left ${userId}`),
  });
  return seen;
}

/** All that a list holds, batch by batch. */
async function readAll<Item, Key>(first: ServicePage<Item>, pick: (item: Item) => Key) {
  const batches = [first.items.map(pick)];
  for (let page = first; page.loadNext;) {
    page = await page.loadNext();
    batches.push(page.items.map(pick));
  }
  return batches;
}

describe.each(versions)('%s', (_, create) => {
  let server: TestChat;
  let line: Line;
  let service: ChatService;

  beforeEach(async () => {
    // The SDK writes of logins that are refused.
    jest.spyOn(console, 'warn').mockReturnValue();
    server = await startTestChat();
    line = createLine();
  });
  afterEach(async () => {
    await service.disconnect();
    await server.close();
  });

  /** Connects somebody who has this many friends, the newest first. */
  async function connect(friendCount = 1) {
    const [me, ...others] = server.newcomers();
    if (!me) throw new Error('Everybody has a friend');
    const now = server.world.now();
    const chats = others.slice(0, friendCount).map((friend, index) => {
      const room = server.befriend(me, friend, now - (index + 1) * 1000);
      return { room, url: room.channelUrl, friend };
    });
    const [first] = chats;
    if (!first) throw new Error('Nobody is left');
    const userId = `mirvo_${me.id}`;
    service = create(server, line, me);
    await service.connect(userId);
    const hear = (text: string) => say(server.world, first.room, { userId: first.friend.id, text });
    return { ...first, me, userId, chats, hear, seen: watch(service) };
  }

  test('knows who has connected, until they disconnect', async () => {
    const { userId, seen } = await connect();
    expect(service.connectionState).toBe('open');
    expect(service.currentUser?.userId).toBe(userId);
    await service.disconnect();
    expect(service.connectionState).toBe('closed');
    expect(service.currentUser).toBeUndefined();
    expect(service.reconnect()).toBe(false);
    await until(() => seen.includes('disconnected'));
  });

  test('lets nobody in without the token that only the user gets', async () => {
    const [person] = server.newcomers();
    if (!person) throw new Error('Everybody has a friend');
    for (const token of [undefined, 'guessed']) {
      service = create(server, line, person, async () => token);
      await expect(service.connect(`mirvo_${person.id}`)).rejects.toThrow();
      expect(service.connectionState).toBe('closed');
    }
  });

  test('whose token has run out comes in with a new one', async () => {
    const [person] = server.newcomers();
    if (!person) throw new Error('Everybody has a friend');
    const old = chatAccessTokenOf(person);
    endChatAccessToken(person);
    service = create(server, line, person, async ({ isRefused }) =>
      isRefused ? chatAccessTokenOf(person) : old,
    );
    await service.connect(`mirvo_${person.id}`);
    expect(service.connectionState).toBe('open');
  });

  test('whose session is ended comes in anew, as soon as a chat screen asks', async () => {
    const { me, userId, seen } = await connect();
    endChatAccessToken(me);
    line.cut();
    await until(() => seen.includes('reconnecting'));
    line.mend();
    await until(() => {
      service.setForegroundState();
      if (service.connectionState === 'closed') service.connect(userId).catch(() => undefined);
      return service.connectionState === 'open';
    });
  });

  test('what is being sent arrives, though the user leaves', async () => {
    const { url } = await connect();
    const channel = await service.getChannel(url);
    const sending = channel.sendUserMessage('bye', 'last');
    service.setBackgroundState();
    expect(await sending).toMatchObject({ text: 'bye' });
    await until(() => service.connectionState === 'closed');
  });

  test('tells at once what the other one writes, and when they leave', async () => {
    const { url, room, friend, hear, seen } = await connect();
    const channel = await service.getChannel(url);
    await channel.markAsRead();
    hear('hello');
    await until(() => seen.includes('message hello') && seen.includes('1 unread'));
    expect(channel).toMatchObject({ unreadMessageCount: 1, lastMessage: { text: 'hello' } });
    leaveRoom(server.world, room, friend.id);
    await until(() => seen.includes(`left mirvo_${friend.id}`));
    expect(channel.memberCount).toBe(1);
  });

  test('a chat that is read says so', async () => {
    const { url, seen, hear } = await connect();
    hear('hello');
    const channel = await service.getChannel(url);
    expect(await service.getTotalUnreadMessageCount()).toBe(1);
    await channel.markAsRead();
    await until(() => seen.includes('0 unread'));
    expect(channel.unreadMessageCount).toBe(0);
    expect(await service.getTotalUnreadMessageCount()).toBe(0);
  });

  test('a message keeps the name that its sender has given it', async () => {
    const { url, userId } = await connect();
    const channel = await service.getChannel(url);
    const sent = await channel.sendUserMessage('hello', 'first');
    expect(sent).toMatchObject({ text: 'hello', requestId: 'first', sender: { userId } });
    expect((await channel.loadMessages(1)).items[0]).toMatchObject({ requestId: 'first' });
  });

  test('a chat that the user is out of is missing, whatever is done to it', async () => {
    const { url, room, me, seen } = await connect();
    const [channel] = (await service.loadChannels(1)).items;
    if (!channel) throw new Error('The chat is not listed');
    leaveRoom(server.world, room, me.id);
    await until(() => seen.includes(`left mirvo_${me.id}`));
    for (const call of [
      () => service.getChannel(url),
      () => service.getChannel('nobody'),
      () => channel.markAsRead(),
      () => channel.leave(),
      () => channel.sendUserMessage('hello', 'first'),
      () => channel.loadMessages(1),
    ]) {
      await expect(call()).rejects.toThrow(MissingChannelError);
    }
  });

  test('channels come in batches, and again after a failure, none twice', async () => {
    const { chats } = await connect(5);
    const urls = chats.map(({ url }) => url);
    line.loseCall();
    await expect(service.loadChannels(2)).rejects.toThrow();
    const first = await service.loadChannels(2);
    line.loseCall();
    await expect(first.loadNext?.()).rejects.toThrow();
    const batches = [urls.slice(0, 2), urls.slice(2, 4), urls.slice(4)];
    expect(await readAll(first, ({ url }) => url)).toEqual(batches);
    // Whoever has dropped an answer asks for the same batch again.
    expect((await first.loadNext?.())?.items.map(({ url }) => url)).toEqual(batches[1]);
  });

  test('older messages come in batches, and again after a failure, none twice', async () => {
    const { url, hear } = await connect();
    for (const text of ['a', 'b', 'c', 'd']) hear(text);
    const channel = await service.getChannel(url);
    const first = await channel.loadMessages(2);
    line.loseCall();
    await expect(first.loadNext?.()).rejects.toThrow();
    const batches = await readAll(first, ({ text }) => text);
    expect(batches.slice(0, 2)).toEqual([
      ['c', 'd'],
      ['a', 'b'],
    ]);
    expect(batches.flat()).toHaveLength(5);
  });

  test('after a rest, a chat is as the service has it by then', async () => {
    const { url, room, friend, hear, seen } = await connect();
    await (await service.getChannel(url)).markAsRead();
    service.setBackgroundState();
    await until(() => service.connectionState === 'closed');
    hear('where are you?');
    leaveRoom(server.world, room, friend.id);
    service.setForegroundState();
    expect(service.connectionState).toBe('connecting');
    await until(() => seen.includes('reconnected'));
    expect(await service.getChannel(url)).toMatchObject({ unreadMessageCount: 1, memberCount: 1 });
    expect(seen).not.toContain('given up');
  });

  test('a line that is cut for a moment comes back by itself', async () => {
    const { hear, seen } = await connect();
    line.cut();
    await until(() => seen.includes('reconnecting'));
    expect(service.connectionState).toBe('connecting');
    line.mend();
    await until(() => seen.includes('reconnected'));
    hear('hello');
    await until(() => seen.includes('message hello'));
  });

  test('after a long outage the service gives up, and connects again when asked to', async () => {
    const { userId, hear, seen } = await connect();
    line.cut();
    await until(() => seen.includes('given up'));
    expect(service.connectionState).toBe('closed');
    await expect(service.connect(userId)).rejects.toThrow();
    expect(service.connectionState).toBe('closed');
    line.mend();
    await service.connect(userId);
    await until(() => seen.includes('connected'));
    hear('hello');
    await until(() => seen.includes('message hello'));
  });

  test('whoever leaves while it reconnects finds it connected', async () => {
    const { seen } = await connect();
    line.cut();
    await until(() => seen.includes('reconnecting'));
    service.setBackgroundState();
    line.mend();
    await until(() => service.connectionState === 'closed');
    service.setForegroundState();
    await until(() => service.connectionState === 'open');
    expect(seen).not.toContain('given up');
  });

  test('whoever leaves while it connects finds it connected', async () => {
    const { userId, seen } = await connect();
    await service.disconnect();
    const connecting = service.connect(userId);
    service.setBackgroundState();
    await connecting;
    await until(() => service.connectionState === 'closed');
    service.setForegroundState();
    await until(() => service.connectionState === 'open');
    expect(seen).not.toContain('given up');
  });
});
