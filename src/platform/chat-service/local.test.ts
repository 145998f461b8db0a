import { chatAccessTokenOf } from '../../../backend/chat/accessTokens';
import { startTestChat } from '../../../backend/chat/testChat';
import { createChatService } from '.';
import { MissingChannelError } from './types';
import type { ChannelEvents, ChatService, ConnectionEvents } from './types';

type TestChat = Awaited<ReturnType<typeof startTestChat>>;
type Person = ReturnType<TestChat['newcomers']>[number];

let server: TestChat;
const services: ChatService[] = [];

beforeEach(async () => {
  server = await startTestChat();
});
afterEach(async () => {
  await Promise.all(services.splice(0).map((service) => service.disconnect()));
  await server.close();
});

const chatUserId = ({ id }: Person) => `mirvo_${id}`;

function serviceOf(person: Person) {
  const service = createChatService('', {
    url: server.url,
    calls: server.callsOf(person),
    getAccessToken: async () => chatAccessTokenOf(person),
  });
  services.push(service);
  return service;
}

async function connect(person: Person) {
  const service = serviceOf(person);
  await service.connect(chatUserId(person));
  return service;
}

/** The name of each event that comes in, in order. */
function watch(service: ChatService) {
  const seen: string[] = [];
  const note = (name: string) => () => void seen.push(name);
  service.addConnectionEvents('test', {
    onConnected: note('connected'),
    onDisconnected: note('disconnected'),
    onReconnectStarted: note('reconnecting'),
    onReconnectSucceeded: note('reconnected'),
  } satisfies ConnectionEvents);
  service.addChannelEvents('test', {
    onChannelChanged: note('changed'),
    onMessageReceived: (_, { text }) => void seen.push(`message ${text}`),
    onUserLeft: (_, { userId }) => void seen.push(`left ${userId}`),
  } satisfies ChannelEvents);
  return seen;
}

const until = async (isDone: () => boolean) => {
  while (!isDone()) await new Promise((resolve) => setTimeout(resolve, 5));
};

const pair = () => {
  const [one, other] = server.newcomers();
  if (!one || !other) throw new Error('Everybody has a friend');
  return [one, other] as const;
};

test('what one writes, the other sees at once, and the writer hears that it was read', async () => {
  const [one, other] = pair();
  const connection = server.befriend(one, other);
  const channelUrl = 'a/b:1?c';
  Object.assign(connection, { channelUrl });
  const [mine, theirs] = [await connect(one), await connect(other)];
  const seen = watch(theirs);
  const myChannel = await mine.getChannel(channelUrl);
  const theirChannel = await theirs.getChannel(channelUrl);
  await theirChannel.markAsRead();
  await until(() => theirChannel.unreadMessageCount === 0);
  seen.length = 0;

  const echoes = watch(mine);
  const sent = await myChannel.sendUserMessage('hello', 'first');
  await until(() => seen.length === 2 && echoes.length === 1);
  expect(seen).toEqual(['message hello', 'changed']);
  expect(echoes).toEqual(['changed']);
  // Who has missed the answer and asks again hasn't said it twice.
  expect(await myChannel.sendUserMessage('hello', 'first')).toEqual(sent);
  // The channel that was fetched before has changed in place.
  expect(theirChannel.lastMessage).toEqual(sent);
  expect(theirChannel.unreadMessageCount).toBe(1);
  expect(await theirs.getTotalUnreadMessageCount()).toBe(1);

  await myChannel.leave();
  await until(() => seen.length === 3);
  expect(seen.at(-1)).toBe(`left ${chatUserId(one)}`);
  expect(theirChannel.memberCount).toBe(1);
  await expect(mine.getChannel(channelUrl)).rejects.toThrow(MissingChannelError);
});

test('channels and messages come in batches, the newest first', async () => {
  const [one, ...others] = server.newcomers();
  if (!one) throw new Error('Everybody has a friend');
  const friends = others.slice(0, 5);
  const now = server.world.now();
  const urls = friends.map((friend, index) => {
    return server.befriend(one, friend, now - index * 1000).channelUrl;
  });
  const pages = (await connect(one)).myChannels(2);
  const batches: string[][] = [];
  while (pages.hasMore) batches.push((await pages.next()).map(({ url }) => url));
  expect(batches).toEqual([urls.slice(0, 2), urls.slice(2, 4), urls.slice(4)]);

  const service = await connect(one);
  const channel = await service.getChannel(urls[0] ?? '');
  for (const text of ['a', 'b', 'c']) await channel.sendUserMessage(text, text);
  const messages = channel.previousMessages(2);
  const texts = async () => (await messages.next()).map(({ text }) => text);
  expect(await texts()).toEqual(['b', 'c']);
  expect(messages.hasMore).toBe(true);
  expect((await texts()).at(-1)).toBe('a');
  expect(messages.hasMore).toBe(false);
});

test('nobody enters without the token that only the user gets', async () => {
  const [person] = server.newcomers();
  if (!person) throw new Error('Everybody has a friend');
  const calls = server.callsOf(person);
  for (const token of [undefined, 'guessed']) {
    const getAccessToken = async () => token;
    const service = createChatService('', { url: server.url, calls, getAccessToken });
    await expect(service.connect(chatUserId(person))).rejects.toThrow();
  }
});

test('nobody sees the chats of others, or connects as somebody else', async () => {
  const [one, other, stranger] = server.newcomers();
  if (!one || !other || !stranger) throw new Error('Everybody has a friend');
  const { channelUrl } = server.befriend(one, other);
  const service = serviceOf(stranger);
  await expect(service.connect(chatUserId(one))).rejects.toThrow('session');
  expect(service.connectionState).toBe('closed');

  await service.connect(chatUserId(stranger));
  const seen = watch(service);
  await expect(service.getChannel(channelUrl)).rejects.toThrow(MissingChannelError);
  await (await (await connect(one)).getChannel(channelUrl)).sendUserMessage('secret', 'secret');
  await service.getTotalUnreadMessageCount();
  expect(seen).toEqual([]);
});

test('the connection rests in the background and comes back', async () => {
  const [one] = pair();
  const service = await connect(one);
  const seen = watch(service);
  service.setBackgroundState();
  expect(service.connectionState).toBe('closed');
  expect(service.currentUser?.userId).toBe(chatUserId(one));
  service.setForegroundState();
  expect(service.connectionState).toBe('connecting');
  await until(() => service.connectionState === 'open' && seen.length > 1);
  expect(seen).toEqual(['reconnecting', 'reconnected']);

  await service.disconnect();
  expect(seen.at(-1)).toBe('disconnected');
  expect(service.reconnect()).toBe(false);
  service.setForegroundState();
  expect(service.connectionState).toBe('closed');
});

test('a build without any chat service stays silent', async () => {
  const service = createChatService('');
  await service.connect('mirvo_1');
  expect(service.connectionState).toBe('closed');
  expect(await service.getTotalUnreadMessageCount()).toBe(0);
  expect(service.myChannels(20).hasMore).toBe(false);
});
