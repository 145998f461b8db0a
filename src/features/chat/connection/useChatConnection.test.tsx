import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { DataSourceContext } from '@/core/api';
import { useChatSession } from '@/core/chat/useChatSession';
import { createChatService } from '@/platform/chat-service';
import type { ChatService, ConnectionEvents } from '@/platform/chat-service/types';

import { ChatProvider } from './ChatProvider';
import { useChatConnection } from './useChatConnection';

jest.mock('@/platform/chat-service', () => ({ createChatService: jest.fn() }));

type Settle = { succeed: () => void; fail: () => void };

/** A service whose connects end when the test says so. */
function createService() {
  const events = new Set<ConnectionEvents>();
  const connects: (Settle & { userId: string })[] = [];
  const tell = (call: (on: ConnectionEvents) => void) => act(async () => [...events].forEach(call));
  const service = {
    currentUser: undefined as ChatService['currentUser'],
    connectionState: 'closed' as ChatService['connectionState'],
    connect: (userId: string) =>
      new Promise<void>((resolve, reject) => {
        connects.push({ userId, succeed: resolve, fail: () => reject(new Error('unreachable')) });
      }),
    disconnect: jest.fn(async () => {
      Object.assign(service, { currentUser: undefined, connectionState: 'closed' });
    }),
    watchConnection: (on: ConnectionEvents) => {
      events.add(on);
      return () => void events.delete(on);
    },
    setForegroundState: jest.fn(),
    setBackgroundState: jest.fn(),
  };
  /** Lets the last connect succeed, and tells of it as the service does. */
  async function open() {
    const { userId, succeed } = connects.at(-1) ?? {};
    const user = { userId: userId ?? '', nickname: '', profileUrl: '' };
    Object.assign(service, { currentUser: user, connectionState: 'open' });
    await tell((on) => on.onConnected?.());
    await act(async () => succeed?.());
  }
  return { ...service, service, events, connects, tell, open };
}

let chat: ReturnType<typeof createService>;
let changeAppState: (state: AppStateStatus) => void;

beforeEach(() => {
  jest.useFakeTimers();
  chat = createService();
  jest.mocked(createChatService).mockReturnValue(chat.service as unknown as ChatService);
  AppState.currentState = 'active';
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  });
  changeAppState = (state) => {
    AppState.currentState = state;
    for (const listener of [...listeners]) listener(state);
  };
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const dataSource = {
  apiClient: { connection: { getUnreadMessages: async () => ({ data: { count: 0 } }) } },
} as never;

type Focus = { tab: boolean; room: boolean };

/** The chat tab and a chat room, one of which can have the focus. */
async function open(focus: Focus, userId?: string) {
  const cache = new QueryClient();
  const view = renderHook(
    ({ tab, room }: Focus) => ({
      tab: useChatConnection(tab),
      room: useChatConnection(room),
      session: useChatSession(),
    }),
    {
      initialProps: focus,
      wrapper: ({ children }) => (
        <QueryClientProvider client={cache}>
          <DataSourceContext value={dataSource}>
            <ChatProvider>{children}</ChatProvider>
          </DataSourceContext>
        </QueryClientProvider>
      ),
    },
  );
  if (userId) await act(async () => view.result.current.session.setChatUserId(userId));
  const states = () => {
    const { tab, room } = view.result.current;
    return [tab.chatConnectionState, room.chatConnectionState];
  };
  return { ...view, states };
}

const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

test('however many screens ask, one connect runs, and all hear of it', async () => {
  const { states } = await open({ tab: true, room: true }, 'mirvo_1');
  await pass(1000);
  expect(chat.connects.map(({ userId }) => userId)).toEqual(['mirvo_1']);
  expect(states()).toEqual(['disconnected', 'disconnected']);
  await chat.open();
  expect(states()).toEqual(['connected', 'connected']);
  await chat.tell((on) => on.onReconnectStarted?.());
  expect(states()).toEqual(['connecting', 'connecting']);
  await chat.tell((on) => on.onReconnectFailed?.());
  expect(states()).toEqual(['disconnected', 'disconnected']);
});

test('nobody connects without a focused screen, or without a user', async () => {
  const { result } = await open({ tab: false, room: false }, 'mirvo_1');
  await pass(1000);
  const guest = await open({ tab: true, room: false });
  await pass(1000);
  expect(chat.connects).toEqual([]);
  await expect(guest.result.current.tab.connectChat()).rejects.toThrow(
    '[💬 Chat] userId is required',
  );
  act(() => result.current.tab.disconnectChat());
  expect(chat.service.disconnect).not.toHaveBeenCalled();
});

test('the service rests once the last chat screen has gone, and not between two of them', async () => {
  const { rerender } = await open({ tab: true, room: false }, 'mirvo_1');
  await chat.open();
  rerender({ tab: false, room: false });
  await pass(40);
  rerender({ tab: false, room: true });
  await pass(1000);
  expect(chat.service.setBackgroundState).not.toHaveBeenCalled();
  rerender({ tab: false, room: false });
  await pass(49);
  expect(chat.service.setBackgroundState).not.toHaveBeenCalled();
  await pass(1);
  expect(chat.service.setBackgroundState).toHaveBeenCalled();
});

test('the app going away and coming back', async () => {
  await open({ tab: true, room: false }, 'mirvo_1');
  await chat.open();
  await pass(1000);
  await act(async () => changeAppState('background'));
  expect(chat.service.setBackgroundState).toHaveBeenCalled();
  await chat.tell((on) => on.onReconnectFailed?.());
  Object.assign(chat.service, { connectionState: 'closed' });
  chat.service.setForegroundState.mockClear();
  await act(async () => changeAppState('active'));
  expect(chat.service.setForegroundState).toHaveBeenCalledTimes(1);
  expect(chat.connects).toHaveLength(2);
});

test('a failed connect reaches who waits for it and can be tried again', async () => {
  const { result } = await open({ tab: true, room: false }, 'mirvo_1');
  await pass(1000);
  const waiting = expect(result.current.tab.connectChat()).rejects.toThrow('unreachable');
  await act(async () => chat.connects[0]?.fail());
  await waiting;
  await act(async () => void result.current.tab.connectChat());
  expect(chat.connects).toHaveLength(2);
});

test('a chat screen that stays open goes on trying', async () => {
  const { rerender } = await open({ tab: true, room: false }, 'mirvo_1');
  await pass(1000);
  await act(async () => chat.connects[0]?.fail());
  await pass(5000);
  expect(chat.connects).toHaveLength(2);
  await act(async () => chat.connects[1]?.fail());
  rerender({ tab: false, room: false });
  await pass(20_000);
  expect(chat.connects).toHaveLength(2);
});

test('an app in the background leaves the chat alone until it is back', async () => {
  await open({ tab: true, room: false }, 'mirvo_1');
  await pass(1000);
  await act(async () => chat.connects[0]?.fail());
  act(() => changeAppState('background'));
  await pass(20_000);
  expect(chat.connects).toHaveLength(1);
  await act(async () => changeAppState('active'));
  expect(chat.connects).toHaveLength(2);
});

test('signing out ends the connection, also one that is only under way', async () => {
  const { result, states } = await open({ tab: true, room: false }, 'mirvo_1');
  await act(async () => result.current.session.disconnectChat());
  expect(chat.service.disconnect).toHaveBeenCalledTimes(1);
  await act(async () => chat.connects[0]?.succeed());
  expect(states()).toEqual(['disconnected', 'disconnected']);

  await act(async () => result.current.session.setChatUserId('mirvo_2'));
  await chat.open();
  expect(chat.connects.at(-1)?.userId).toBe('mirvo_2');
  expect(states()).toEqual(['connected', 'connected']);
  await act(async () => result.current.session.disconnectChat());
});

test('whoever comes in after having signed out is sent away, and only then the next user let in', async () => {
  const { result, states } = await open({ tab: true, room: false }, 'mirvo_1');
  await act(async () => result.current.session.disconnectChat());
  await act(async () => result.current.session.setChatUserId('mirvo_2'));
  await pass(1000);
  expect(chat.connects).toHaveLength(1);

  await chat.open();
  expect(chat.service.disconnect).toHaveBeenCalledTimes(2);
  expect(chat.connects.map(({ userId }) => userId)).toEqual(['mirvo_1', 'mirvo_2']);
  expect(states()).toEqual(['disconnected', 'disconnected']);
  await chat.open();
  expect(states()).toEqual(['connected', 'connected']);
});

test('a user who signs out while the one before still leaves does not come in', async () => {
  const { result } = await open({ tab: true, room: false }, 'mirvo_1');
  const { disconnectChat, setChatUserId } = result.current.session;
  await act(async () => disconnectChat());
  await act(async () => setChatUserId('mirvo_2'));
  await act(async () => disconnectChat());
  await act(async () => chat.connects[0]?.succeed());
  expect(chat.connects).toHaveLength(1);
});

test.each([
  ['connected', true],
  ['connecting', false],
])('another user is connected in place of one who is %s', async (_name, isConnected) => {
  const { result } = await open({ tab: true, room: false }, 'mirvo_1');
  if (isConnected) await chat.open();
  await act(async () => result.current.session.setChatUserId('mirvo_2'));
  await act(async () => chat.connects[0]?.fail());
  await pass(0);
  expect(chat.service.disconnect).toHaveBeenCalledTimes(1);
  expect(chat.connects.map(({ userId }) => userId)).toEqual(['mirvo_1', 'mirvo_2']);
});
