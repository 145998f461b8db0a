import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { createQueryKey, DataSourceContext } from '@/core/api';
import { getAuthData } from '@/core/api/groups/auth';
import { getConnectionData } from '@/core/api/groups/connection';
import { useChatSession } from '@/core/chat/useChatSession';
import { envConfig } from '@/core/config/envConfig';
import { sleep } from '@/core/sleep';

import { endChatAccessToken } from '../../../../backend/chat/accessTokens';
import { startTestChat } from '../../../../backend/chat/testChat';
import type { TestChat } from '../../../../backend/chat/testChat';
import { entryText, leaveRoom, openRoom, say } from '../../../../backend/chat/rooms';
import { useChatConnection } from '../connection/useChatConnection';
import { ChatProvider } from '../connection/ChatProvider';
import { useChat } from '../connection/useChat';
import { forgetMessage } from './knownMessages';
import { useChannelListEvents } from './useChannelListEvents';
import { useChatChannels } from './useChatChannels';
import { useChatProfiles } from './useChatProfiles';
import { useChatUnreadCount } from './useChatUnreadCount';

let server: TestChat;
let end: () => Promise<void> = async () => undefined;

beforeEach(async () => {
  server = await startTestChat();
  Object.assign(envConfig, { CHAT_SERVICE_URL: server.url });
});
afterEach(async () => {
  await end();
  // The next test has a world of its own, whose chats are called the same.
  for (const { channelUrl } of server.world.connections.all()) forgetMessage(channelUrl);
  await server.close();
});

/** Opens the chat tab as somebody with this many friends, the newest first. */
async function open(friendCount: number, answers: object = {}) {
  const [me, ...others] = server.newcomers();
  if (!me) throw new Error('Everybody has a friend');
  const now = server.world.now();
  const chats = others.slice(0, friendCount).map((friend, index) => ({
    friend,
    connection: server.befriend(me, friend, now - (index + 1) * 60_000),
  }));
  const cache = new QueryClient({ defaultOptions: { queries: { retry: 1, retryDelay: 0 } } });
  const calls = server.callsOf(me);
  /** Pages of the list come once this has ended. */
  const delay = { until: Promise.resolve() };
  const get: typeof calls.get = async (path, options) => {
    const answer = await calls.get(path, options);
    if (path.includes('/channels?')) await delay.until;
    return answer as never;
  };
  const connection = { ...getConnectionData(calls), ...answers };
  const auth = getAuthData(calls);
  const postGateway = jest.spyOn(auth, 'postGateway');
  const dataSource = { apiClient: { ...calls, get, connection, auth } } as never;
  const { result, unmount } = renderHook(
    () => {
      const { chatConnectionState } = useChatConnection(true);
      useChannelListEvents(true);
      return {
        ...useChatChannels(chatConnectionState === 'connected'),
        unread: useChatUnreadCount(),
        profiles: useChatProfiles(),
        client: useChat().chatClient,
        session: useChatSession(),
      };
    },
    {
      wrapper: ({ children }) => (
        <QueryClientProvider client={cache}>
          <DataSourceContext value={dataSource}>
            <ChatProvider>{children}</ChatProvider>
          </DataSourceContext>
        </QueryClientProvider>
      ),
    },
  );
  end = async () => {
    await act(() => result.current.session.disconnectChat());
    unmount();
    cache.clear();
  };
  await act(async () => result.current.session.setChatUserId(`mirvo_${me.id}`));
  await waitFor(() => expect(result.current.channels).toHaveLength(Math.min(friendCount, 20)));
  const urls = () => result.current.channels.map(({ url }) => url);
  const [first, second, third] = chats;
  if (!first || !second || !third) throw new Error('Too few friends');
  return { me, chats, first, second, third, result, urls, cache, delay, postGateway };
}

const word = (text: string) => entryText('Body', text);

test('a chat moves up when its friend writes, and goes when I leave it', async () => {
  const { me, chats, first, third, result, urls } = await open(3);
  const [a, b, c] = chats.map(({ connection: { channelUrl } }) => channelUrl);
  expect(urls()).toEqual([a, b, c]);

  openRoom(server.world, third.connection, third.friend.id, 'free');
  for (const text of ['저기', '안녕'].map(word)) {
    say(server.world, third.connection, { userId: third.friend.id, text });
  }
  await waitFor(() => expect(urls()).toEqual([c, a, b]));
  await waitFor(() => expect(result.current.channels[0]?.lastMessage?.content).toBe('안녕'));
  expect(result.current.channels[0]?.state).toBe('open');
  // Two new friends and two words.
  await waitFor(() => expect(result.current.unread.unreadCount).toBe(4));

  // Reading changes a chat but doesn't move it.
  await act(() => result.current.channels[1]?.markAsRead());
  await waitFor(() => expect(result.current.unread.unreadCount).toBe(3));
  expect(urls()).toEqual([c, a, b]);

  leaveRoom(server.world, first.connection, first.friend.id);
  await waitFor(() => expect(result.current.channels[1]?.memberCount).toBe(1));
  expect(urls()).toEqual([c, a, b]);
  leaveRoom(server.world, first.connection, me.id);
  await waitFor(() => expect(urls()).toEqual([c, b]));
});

test('a friend who has just come stands first', async () => {
  const { me, result, urls } = await open(3);
  const newcomer = server.newcomers().find(({ id }) => id !== me.id);
  if (!newcomer) throw new Error('Everybody has a friend');
  const { channelUrl } = server.befriend(newcomer, me);
  await waitFor(() => expect(urls()[0]).toBe(channelUrl));
  expect(urls()).toHaveLength(4);
  await waitFor(() =>
    expect(result.current.profiles.findProfileById(newcomer.profileId)).toBeTruthy(),
  );
});

test('further pages come once, and a reload begins again with the first', async () => {
  const { result, urls, cache, me } = await open(23);
  expect(result.current.hasMoreChannelList).toBe(true);
  await act(async () => {
    await Promise.all([
      result.current.fetchNextChannelList(),
      result.current.fetchNextChannelList(),
    ]);
  });
  await waitFor(() => expect(new Set(urls()).size).toBe(23));
  expect(urls()).toHaveLength(23);
  await act(() => result.current.fetchNextChannelList());
  await act(() => result.current.resetAndRefetchFirstPage());
  await waitFor(() => expect(urls()).toHaveLength(20));
  expect(cache.getQueryData(createQueryKey('ChatChannels', `mirvo_${me.id}`))).toMatchObject({
    pageParams: [undefined],
  });
});

test('a list that has rested in the background is up to date again', async () => {
  const { third, result, urls } = await open(3);
  act(() => result.current.client.setBackgroundState());
  // Nothing reaches the list any more.
  await act(() => sleep(50));
  for (const text of ['저예요', '어디예요?'].map(word)) {
    say(server.world, third.connection, { userId: third.friend.id, text });
  }
  act(() => result.current.client.setForegroundState());
  await waitFor(() => expect(urls()[0]).toBe(third.connection.channelUrl));
  await waitFor(() => expect(result.current.unread.unreadCount).toBe(4));
});

test('a chat that rises while the user pulls the list down stays up', async () => {
  const { third, result, urls, delay } = await open(3);
  let goOn: () => void = () => undefined;
  delay.until = new Promise((resolve) => (goOn = resolve));
  let refreshing = Promise.resolve();
  await act(async () => {
    refreshing = result.current.resetAndRefetchFirstPage();
    await sleep(50);
  });
  say(server.world, third.connection, { userId: third.friend.id, text: word('저예요') });
  await waitFor(() => expect(urls()[0]).toBe(third.connection.channelUrl));
  await act(async () => {
    goOn();
    await refreshing;
    await sleep(0);
  });
  expect(urls()[0]).toBe(third.connection.channelUrl);
});

test('an access token that has run out is replaced, but not at every attempt', async () => {
  const { me, result, cache, postGateway } = await open(3);
  const reconnect = async () => {
    endChatAccessToken(me);
    await act(() => result.current.session.disconnectChat());
    await act(() => result.current.client.connect({ userId: `mirvo_${me.id}` }));
  };
  const queryKey = createQueryKey('AuthGateway');
  cache.setQueryData(queryKey, cache.getQueryData(queryKey), { updatedAt: 1 });
  postGateway.mockClear();
  await reconnect();
  expect(result.current.client.connectionState).toBe('connected');
  await expect(reconnect()).rejects.toThrow('not_authorized_error');
  expect(postGateway).toHaveBeenCalledTimes(1);
});

test('a list whose next page was under way when the line broke is up to date again', async () => {
  const { third, result, urls, delay } = await open(23);
  let goOn: () => void = () => undefined;
  delay.until = new Promise((resolve) => (goOn = resolve));
  await act(async () => void result.current.fetchNextChannelList());
  act(() => result.current.client.setBackgroundState());
  await act(() => sleep(50));
  say(server.world, third.connection, { userId: third.friend.id, text: word('저예요') });
  act(() => result.current.client.setForegroundState());
  await waitFor(() => expect(result.current.client.connectionState).toBe('connected'));
  await act(() => sleep(50));
  await act(async () => goOn());
  await waitFor(() => expect(urls()).toHaveLength(23));
  await waitFor(() => expect(urls()[0]).toBe(third.connection.channelUrl));
});

test('partners come with the second try where the first call is lost', async () => {
  const answer = { data: [{ id: 1, images: [{ path: 'photo' }] }] };
  const getConnectionProfiles = jest.fn().mockResolvedValue(answer);
  getConnectionProfiles.mockRejectedValueOnce(new Error('lost'));
  const { result } = await open(3, { getConnectionProfiles });
  await waitFor(() =>
    expect(result.current.profiles.findProfileById(1)?.thumbnailUrl).toBe('photo'),
  );
});

test('each partner is asked for once', async () => {
  const { first, result } = await open(3);
  const { profileId } = first.friend;
  await waitFor(() =>
    expect(result.current.profiles.findProfileById(String(profileId))?.thumbnailUrl).toBeTruthy(),
  );
  expect(result.current.profiles.profiles).toHaveLength(3);
  await act(() => result.current.profiles.addProfileIds([profileId]));
  expect(result.current.profiles.profiles).toHaveLength(3);
});

test('the unread total keeps to what is known when the server fails', async () => {
  let isDown = false;
  const getUnreadMessages = jest.fn(async () => {
    if (isDown) throw new Error('down');
    return { data: { count: 7 } };
  });
  const { result } = await open(3, { getUnreadMessages });
  const unread = () => result.current.unread;
  getUnreadMessages.mockRejectedValueOnce(new Error('signed out'));
  await act(() => unread().initializeUnreadCount());
  await act(() => unread().initializeUnreadCount());
  await waitFor(() => expect(unread().unreadCount).toBe(7));
  getUnreadMessages.mockClear();
  await act(() => unread().initializeUnreadCount());
  expect(getUnreadMessages).not.toHaveBeenCalled();

  isDown = true;
  act(() => unread().setUnreadCount((count) => count + 2));
  act(() => unread().incrementUnreadCount());
  await act(() => unread().updateUnreadCount({ context: 'interval', skipCache: true }));
  await waitFor(() => expect(unread().unreadCount).toBe(10));
  await act(() => unread().updateUnreadCount({ context: 'appActive' }));
  await waitFor(() => expect(unread().unreadCount).toBe(0));
});
