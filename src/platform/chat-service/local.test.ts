import { chatAccessTokenOf } from '../../../backend/chat/accessTokens';
import { startTestChat } from '../../../backend/chat/testChat';
import { createChatService } from '.';
import { MissingChannelError } from './types';

type TestChat = Awaited<ReturnType<typeof startTestChat>>;
type Person = ReturnType<TestChat['newcomers']>[number];

let server: TestChat;
let end: () => Promise<void> = async () => undefined;

beforeEach(async () => {
  server = await startTestChat();
});
afterEach(async () => {
  await end();
  await server.close();
});

const chatUserId = ({ id }: Person) => `mirvo_${id}`;

function createService(person: Person) {
  const service = createChatService('', {
    url: server.url,
    calls: server.callsOf(person),
    getAccessToken: async () => chatAccessTokenOf(person),
  });
  end = () => service.disconnect();
  return service;
}

test('nobody sees the chats of others, or connects as somebody else', async () => {
  const [one, other, stranger] = server.newcomers();
  if (!one || !other || !stranger) throw new Error('Everybody has a friend');
  const { channelUrl } = server.befriend(one, other);
  const service = createService(stranger);
  await expect(service.connect(chatUserId(one))).rejects.toThrow('session');
  expect(service.connectionState).toBe('closed');
  await service.connect(chatUserId(stranger));
  await expect(service.getChannel(channelUrl)).rejects.toThrow(MissingChannelError);
});

test('who has missed an answer and asks again has not said it twice, whatever the chat is called', async () => {
  const [one, other] = server.newcomers();
  if (!one || !other) throw new Error('Everybody has a friend');
  const channelUrl = 'a/b:1?c';
  Object.assign(server.befriend(one, other), { channelUrl });
  const service = createService(one);
  await service.connect(chatUserId(one));
  const channel = await service.getChannel(channelUrl);
  const sent = await channel.sendUserMessage('hello', 'first');
  expect(await channel.sendUserMessage('hello', 'first')).toEqual(sent);
});

test('a build without any chat service stays silent', async () => {
  const service = createChatService('');
  await service.connect('mirvo_1');
  expect(service.connectionState).toBe('closed');
  expect(await service.getTotalUnreadMessageCount()).toBe(0);
  expect(await service.loadChannels(20)).toEqual({ items: [] });
});
