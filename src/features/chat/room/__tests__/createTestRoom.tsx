import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AxiosError, AxiosHeaders } from 'axios';
import { useEffect, type PropsWithChildren } from 'react';

import { ApiError, createQueryKey, DataSourceContext } from '@/core/api';
import type { ConnectionRecord } from '@/core/api/records/relation';
import { useChatSession } from '@/core/chat/useChatSession';
import { SessionContext } from '@/core/session';
import { createChatService } from '@/platform/chat-service';
import { createEventHandlers } from '@/platform/chat-service/eventHandlers';
import type {
  ChatService,
  ServiceChannel,
  ServiceMessage,
  ServicePage,
} from '@/platform/chat-service/types';

import { ChatProvider } from '../../connection/ChatProvider';
import { ChatRoomProvider } from '../state/ChatRoomProvider';

export const me = { userId: 'mirvo_1', nickname: 'me', profileUrl: '' };
export const partner = { userId: 'mirvo_2', nickname: 'partner', profileUrl: '' };

export const write = (
  messageId: number,
  { sender = partner, type = 'Body', body = `text ${messageId}` } = {},
): ServiceMessage => ({
  messageId,
  createdAt: messageId * 60_000,
  kind: 'user',
  text: JSON.stringify({ body, type }),
  sender,
  sendingStatus: 'succeeded',
});

export const refusal = (type: string) => {
  const response = {
    status: 400,
    data: { status_code: 400, content: { type } },
    statusText: '',
    headers: {},
    config: { headers: new AxiosHeaders() },
  };
  return new ApiError(new AxiosError('refused', undefined, undefined, {}, response));
};

const openConnection: ConnectionRecord = {
  id: 7,
  state: 'open',
  isRewarded: false,
  reward: { isRewardable: false, isRefundable: false },
  userType: 'un_consumed',
  targetUserType: 'un_consumed',
  channelUrl: 'c1',
};

const data = JSON.stringify({
  state: 'open',
  users: [
    { id: '1', userId: me.userId, profileId: 11 },
    { id: '2', userId: partner.userId, profileId: 22 },
  ],
});

function createService(history: ServiceMessage[]) {
  const { tellOfChannel, tellOfConnection, ...watching } = createEventHandlers();
  const members = [me, partner];
  /** Pages of messages come once this has ended. */
  const delay = { until: Promise.resolve() };
  const loadMessages = async (size: number, end?: number): Promise<ServicePage<ServiceMessage>> => {
    await delay.until;
    const start = Math.max(0, (end ?? history.length) - size);
    return {
      items: history.slice(start, end),
      loadNext: start > 0 ? () => loadMessages(size, start) : undefined,
    };
  };
  const channel = {
    url: 'c1',
    data,
    members,
    createdAt: 0,
    unreadMessageCount: 0,
    get memberCount() {
      return members.length;
    },
    loadMessages: (size: number) => loadMessages(size),
    sendUserMessage: jest.fn<Promise<ServiceMessage>, [string, string]>(),
    markAsRead: jest.fn(async () => undefined),
    leave: jest.fn(async () => undefined),
    refresh: jest.fn(async () => undefined),
  } satisfies ServiceChannel;

  let connectionState: ChatService['connectionState'] = 'closed';
  const service: Partial<ChatService> = {
    get currentUser() {
      return connectionState === 'open' ? me : undefined;
    },
    get connectionState() {
      return connectionState;
    },
    connect: async () => {
      connectionState = 'open';
      tellOfConnection((on) => on.onConnected?.());
    },
    disconnect: async () => undefined,
    getChannel: async () => channel,
    getTotalUnreadMessageCount: async () => 0,
    ...watching,
    setForegroundState: () => undefined,
    setBackgroundState: () => undefined,
  };
  return {
    service: service as ChatService,
    channel,
    members,
    delay,
    tellChannel: tellOfChannel,
    tellConnection: tellOfConnection,
  };
}

const SignIn = ({ children }: PropsWithChildren) => {
  const { setChatUserId } = useChatSession();
  useEffect(() => setChatUserId(me.userId), [setChatUserId]);
  return children;
};

/** Opens a room of two people and runs a hook in it. The test file mocks `@/platform/chat-service`. */
export async function openTestRoom<Result>(hook: () => Result, history: ServiceMessage[] = []) {
  const { service, ...chat } = createService(history);
  jest.mocked(createChatService).mockReturnValue(service);
  const server = {
    getConnection: jest.fn(async () => ({ data: openConnection })),
    deleteConnection: jest.fn(async () => ({ data: {} })),
    postConnectionReward: jest.fn(async () => ({ data: {} })),
    getConnectionProfiles: jest.fn(async () => ({ data: [] })),
    getUnreadMessages: jest.fn(async () => ({ data: { count: 0 } })),
  };
  const cache = new QueryClient({ defaultOptions: { queries: { retry: false } } });

  let isFocused = true;
  const { result, rerender, unmount } = renderHook(hook, {
    wrapper: ({ children }: PropsWithChildren) => (
      <QueryClientProvider client={cache}>
        <DataSourceContext value={{ apiClient: { connection: server } } as never}>
          <SessionContext value={{ userId: 1 } as never}>
            <ChatProvider>
              <SignIn>
                <ChatRoomProvider isFocused={isFocused} channelUrl="c1">
                  {() => children}
                </ChatRoomProvider>
              </SignIn>
            </ChatProvider>
          </SessionContext>
        </DataSourceContext>
      </QueryClientProvider>
    ),
  });
  /** Makes a change and waits until nothing more follows from it. */
  const settle = async (change: () => unknown = () => undefined) => {
    await act(async () => {
      await change();
      // What one answer leads to begins with the next drawing.
      await new Promise((resolve) => setTimeout(resolve, 0));
    });
    await waitFor(() => expect(cache.isFetching()).toBe(0));
  };
  await waitFor(() =>
    expect(cache.getQueryData(createQueryKey('ChatRoomChannel', 'c1'))).toBeDefined(),
  );
  await settle();
  // On a busy machine the messages are only asked for now.
  await settle();
  /** Another screen comes over the room, or goes. */
  const setCovered = (isCovered: boolean) =>
    settle(() => {
      isFocused = !isCovered;
      rerender({});
    });
  const close = () => {
    unmount();
    cache.clear();
  };
  return { ...chat, service, server, cache, settle, setCovered, close, now: () => result.current };
}
