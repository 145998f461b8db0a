import { act, waitFor } from '@testing-library/react-native';

import { QueryKey } from '@/core/api';
import { initI18n } from '@/core/i18n';
import { followStoredUser, resetAllPersistedAtoms } from '@/core/session';
import type { ServiceMessage } from '@/platform/chat-service/types';

import { me, openTestRoom, partner, refusal, write } from './__tests__/createTestRoom';
import { useChatChannelLeave } from '../leaving/useChatChannelLeave';
import { useRewardType } from './notices/useRewardType';
import { useChatRoom } from './state/useChatRoom';
import { useConnectionNews } from './state/useConnectionNews';
import { useMarkAsRead } from './state/useMarkAsRead';
import { useRoomMessages } from './messages/useRoomMessages';
import { useUnsentMessages } from './writing/unsentMessages';
import { useSendMessage } from './writing/useSendMessage';

jest.mock('@/platform/chat-service', () => ({ createChatService: jest.fn() }));

jest.mock('@/core/session', () => ({
  ...jest.requireActual<object>('@/core/session'),
  followStoredUser: jest.fn(async () => undefined),
}));

beforeAll(() => initI18n('ko'));

const useRoom = () => {
  useConnectionNews();
  useMarkAsRead();
  return { ...useChatRoom(), list: useRoomMessages(), ...useSendMessage() };
};

const history = (length: number) => Array.from({ length }, (_, index) => write(index + 1));

const newestOf = (total: number, length: number) =>
  Array.from({ length }, (_, index) => total - index);

test('older messages follow page by page, also when the channel has been fetched anew', async () => {
  const room = await openTestRoom(useRoom, history(120));
  const ids = () => room.now().list.messages.map(({ id }) => Number(id));
  await waitFor(() => expect(ids()).toEqual(newestOf(120, 50)));

  await room.settle(() => room.cache.refetchQueries({ queryKey: QueryKey.ChatRoomChannel }));
  const { loadMoreMessages } = room.now().list;
  await room.settle(() => Promise.all([loadMoreMessages(), loadMoreMessages()]));
  expect(ids()).toEqual(newestOf(120, 100));
  expect(room.now().list.isAllMessagesLoaded).toBe(false);

  await room.settle(() => room.now().list.loadMoreMessages());
  expect(ids()).toEqual(newestOf(120, 120));
  expect(room.now().list.isAllMessagesLoaded).toBe(true);
  room.close();
});

test('pages that hold nothing but announcements of the service end no history', async () => {
  const announcements = history(120).map((message) => ({ ...message, kind: 'other' as const }));
  const room = await openTestRoom(useRoom, [write(1000), ...announcements, write(2000)]);
  const ids = () => room.now().list.messages.map(({ id }) => id);
  await waitFor(() => expect(ids()).toEqual(['2000']));
  await room.settle(() => room.now().list.loadMoreMessages());
  expect(ids()).toEqual(['2000', '1000']);
  room.close();
});

test('a room knows its partner before their profile has come', async () => {
  const room = await openTestRoom(useRoom);
  expect(room.now().chatProfile).toBeUndefined();
  expect(room.now().partner).toEqual({ userId: 2, profileId: 22, nickname: 'partner' });
  room.close();
});

test('messages that arrive while others load are there afterwards, as are those of a lost connection', async () => {
  const messages = history(60);
  const room = await openTestRoom(useRoom, messages);
  const ids = () => room.now().list.messages.map(({ id }) => Number(id));

  let goOn: () => void = () => undefined;
  room.delay.until = new Promise((resolve) => (goOn = resolve));
  await act(async () => void room.now().list.loadMoreMessages());
  messages.push(write(61));
  await act(async () => room.tellChannel((on) => on.onMessageReceived?.(room.channel, write(61))));
  await room.settle(() => goOn());
  await waitFor(() => expect(ids()).toEqual(newestOf(61, 61)));

  messages.push(write(62));
  await room.settle(() => room.tellConnection((on) => on.onConnected?.()));
  await waitFor(() => expect(ids()).toEqual(newestOf(62, 62)));
  room.close();
});

test('messages that could not be refreshed stay, and the new ones come by themselves', async () => {
  const messages = history(3);
  const room = await openTestRoom(useRoom, messages);
  messages.push(write(4));
  room.delay.until = Promise.reject(new Error('offline'));
  await room.settle(() => room.now().list.refetch());
  expect(room.now().list).toMatchObject({ isError: false, messages: { length: 3 } });
  room.delay.until = Promise.resolve();
  await waitFor(() => expect(room.now().list.messages).toHaveLength(4), { timeout: 4500 });
  room.close();
});

test('a reconnection on a bad line loses neither the new message nor the way to the older ones', async () => {
  const messages = history(120);
  const room = await openTestRoom(useRoom, messages);
  const ids = () => room.now().list.messages.map(({ id }) => Number(id));
  await room.settle(() => room.now().list.loadMoreMessages());

  messages.push(write(121));
  const { loadMessages } = room.channel;
  room.channel.loadMessages = async (size) => ({
    ...(await loadMessages(size)),
    loadNext: () => Promise.reject(new Error('offline')),
  });
  await room.settle(() => room.tellConnection((on) => on.onReconnectSucceeded?.()));
  expect(ids()).toEqual(newestOf(121, 101));
  await room.settle(() => room.now().list.loadMoreMessages());
  expect(ids()).toEqual(newestOf(121, 121));
  room.close();
});

test('live messages enter the open room once and in order, and are marked read', async () => {
  const room = await openTestRoom(useRoom, history(1));
  const arrive = (id: number, type?: string, url = 'c1') =>
    room.settle(() =>
      room.tellChannel((on) =>
        on.onMessageReceived?.(
          { ...room.channel, url, unreadMessageCount: 1 },
          write(id, { type }),
        ),
      ),
    );
  for (const id of [2, 2, 4, 3]) await arrive(id);
  await arrive(5, undefined, 'c2');
  expect(room.now().list.messages.map(({ id }) => id)).toEqual(['4', '3', '2', '1']);
  expect(room.channel.markAsRead).toHaveBeenCalled();

  expect(room.server.getConnection).toHaveBeenCalledTimes(1);
  await arrive(6, 'Open');
  expect(room.server.getConnection).toHaveBeenCalledTimes(2);
  await arrive(7, 'disconnected');
  expect(room.server.getConnection).toHaveBeenCalledTimes(3);
  room.close();
});

describe('messages that the user writes', () => {
  const useWriting = () => {
    const room = useRoom();
    return { ...room, unsent: useUnsentMessages('c1', room.list.messages) };
  };
  const openRoom = async () => {
    const messages = history(1);
    const room = await openTestRoom(useWriting, messages);
    /** What the room shows below its oldest message, from the top. */
    const shown = () => {
      const { unsent, list } = room.now();
      return [...unsent, ...list.messages]
        .reverse()
        .slice(1)
        .map(({ content, state }) => `${content} ${state}`);
    };
    return { ...room, messages, shown };
  };
  const sent = (id: number, body: string) => write(id, { body, sender: me });

  test('show at once, and go out one after another', async () => {
    const room = await openRoom();
    let takeFirst: (message: ServiceMessage) => void = () => undefined;
    const { sendUserMessage } = room.channel;
    sendUserMessage.mockReturnValueOnce(new Promise((resolve) => (takeFirst = resolve)));
    sendUserMessage.mockResolvedValueOnce(sent(3, 'b'));
    await act(async () => {
      void room.now().sendMessage(' a ');
      void room.now().sendMessage('b');
    });
    expect(room.shown()).toEqual([' a  pending', 'b pending']);
    expect(sendUserMessage).toHaveBeenCalledTimes(1);
    expect(sendUserMessage.mock.calls[0]?.[0]).toBe('{"body":" a ","type":"Body"}');
    await room.settle(() => takeFirst(sent(2, ' a ')));
    expect(room.shown()).toEqual([' a  delivered', 'b delivered']);
    room.close();
  });

  test('stay in order when they are refused, to be sent again or thrown away', async () => {
    const room = await openRoom();
    const { messages } = room;
    room.channel.sendUserMessage.mockRejectedValue(new Error('offline'));
    await room.settle(() => Promise.all(['a', 'b', 'c'].map(room.now().sendMessage)));
    expect(room.shown()).toEqual(['a failed', 'b failed', 'c failed']);

    const [, b, a] = room.now().unsent;
    await room.settle(() => room.now().throwAway(b?.requestId ?? ''));
    room.channel.sendUserMessage.mockResolvedValue(sent(2, 'a'));
    await room.settle(() => room.now().sendAgain(a?.requestId ?? ''));
    expect(room.shown()).toEqual(['a delivered', 'c failed']);

    // Only the answer was lost: the service has the message, and the user asks for it again.
    room.channel.sendUserMessage.mockClear();
    const lost = { ...sent(4, 'd'), requestId: '' };
    room.channel.sendUserMessage.mockImplementationOnce(async (_text, requestId) => {
      messages.push({ ...lost, requestId });
      throw new Error('offline');
    });
    await room.settle(() => room.now().sendMessage('d'));
    await room.settle(() => room.now().sendAgain(messages.at(-1)?.requestId ?? ''));
    expect(room.shown()).toEqual(['a delivered', 'd delivered', 'c failed']);
    expect(room.channel.sendUserMessage).toHaveBeenCalledTimes(1);

    // The history knows better.
    const requestId = room.now().unsent[0]?.requestId;
    await room.settle(() =>
      room.tellChannel((on) =>
        on.onMessageReceived?.(room.channel, { ...sent(3, 'c'), requestId }),
      ),
    );
    expect(room.shown()).toEqual(['a delivered', 'c delivered', 'd delivered']);
    room.close();
  });
});

test('a message goes out once however often the user asks, and none after signing out', async () => {
  const room = await openTestRoom(() => ({ ...useRoom(), unsent: useUnsentMessages('c1', []) }));
  const { sendUserMessage } = room.channel;
  sendUserMessage.mockRejectedValueOnce(new Error('offline'));
  await room.settle(() => room.now().sendMessage('a'));
  const { requestId = '' } = room.now().unsent[0] ?? {};
  let fail: (error: Error) => void = () => undefined;
  sendUserMessage.mockClear();
  sendUserMessage.mockReturnValue(new Promise((_, reject) => (fail = reject)));
  await act(async () => {
    void room.now().sendAgain(requestId);
    void room.now().sendAgain(requestId);
    void room.now().sendMessage('b');
  });
  await act(async () => resetAllPersistedAtoms());
  await room.settle(() => fail(new Error('disconnected')));
  expect(sendUserMessage).toHaveBeenCalledTimes(1);
  room.close();
});

test('an older page that a reconnection interrupts comes all the same', async () => {
  const room = await openTestRoom(useRoom, history(120));
  let goOn: () => void = () => undefined;
  room.delay.until = new Promise((resolve) => (goOn = resolve));
  await act(async () => void room.now().list.loadMoreMessages());
  await act(async () => room.tellConnection((on) => on.onReconnectSucceeded?.()));
  await room.settle(() => goOn());
  await waitFor(() => expect(room.now().list.messages).toHaveLength(100));
  room.close();
});

test('a window whose user has signed out elsewhere writes nothing to the device', async () => {
  const room = await openTestRoom(() => ({ ...useRoom(), unsent: useUnsentMessages('c1', []) }));
  const before = room.now().unsent.length;
  jest.mocked(followStoredUser).mockReturnValueOnce(new Promise(() => undefined));
  await room.settle(() => void room.now().sendMessage('not mine'));
  expect(room.now().unsent).toHaveLength(before);
  room.close();
});

test('a message that was sent is found again behind all that has been written since', async () => {
  const messages: ServiceMessage[] = [];
  const room = await openTestRoom(useRoom, messages);
  room.channel.sendUserMessage.mockImplementationOnce(async (_text, requestId) => {
    const later = Array.from({ length: 120 }, (_, index) => write(index + 2));
    messages.push({ ...write(1, { sender: me }), requestId }, ...later);
    messages.forEach((message, index) => Object.assign(message, { createdAt: Date.now() + index }));
    throw new Error('offline');
  });
  await room.settle(() => room.now().sendMessage('once'));
  await room.settle(() => room.now().list.refetch());
  await room.settle(() => room.now().sendAgain(messages[0]?.requestId ?? ''));
  expect(room.channel.sendUserMessage).toHaveBeenCalledTimes(1);

  await room.settle(() => room.now().list.loadMoreMessages());
  await room.settle(() => room.now().list.loadMoreMessages());
  expect(room.now().list.messages.map(({ id }) => Number(id))).toEqual(newestOf(121, 121));
  room.close();
});

test('messages of a chat that lies under another screen stay unread until the user is back', async () => {
  const room = await openTestRoom(useRoom);
  await room.setCovered(true);
  Object.assign(room.channel, { unreadMessageCount: 1 });
  await room.settle(() => room.tellChannel((on) => on.onMessageReceived?.(room.channel, write(1))));
  expect(room.channel.markAsRead).not.toHaveBeenCalled();
  await room.setCovered(false);
  expect(room.channel.markAsRead).toHaveBeenCalled();
  room.close();
});

test('a room whose partner has left is over, and stays so while the server is asked again', async () => {
  const states: boolean[] = [];
  const room = await openTestRoom(() => {
    const state = useRoom();
    states.push(state.isChatRoomLoading);
    return state;
  });
  expect(room.now()).toMatchObject({ isDisconnected: false, isChatRoomLoading: false });

  room.server.getConnection.mockRejectedValue(refusal('not_found_error'));
  room.members.splice(1);
  await room.settle(() => room.tellChannel((on) => on.onUserLeft?.(room.channel, partner)));
  expect(room.now()).toMatchObject({
    isDisconnected: true,
    isNotFound: true,
    isConnectionError: false,
    connection: { id: 7 },
  });

  states.length = 0;
  await room.settle(() => room.now().refetchConnection());
  expect(states).not.toContain(true);
  expect(room.now().isNotFound).toBe(true);
  room.close();
});

test('a refund for want of an answer is off once the answer comes', async () => {
  const room = await openTestRoom(() => ({ ...useRoom(), rewardType: useRewardType() }));
  const { data } = await room.server.getConnection();
  const reward = { type: 'longNoChatReward', isRewardable: false, isRefundable: true };
  room.server.getConnection.mockResolvedValueOnce({ data: { ...data, reward } });
  await room.settle(() => room.now().refetchConnection());
  expect(room.now().rewardType).toBe('longNoChatReward');
  await room.settle(() => room.tellChannel((on) => on.onMessageReceived?.(room.channel, write(1))));
  expect(room.now().rewardType).toBeUndefined();
  room.close();
});

test('a refund whose answer was lost can be asked for again though the server has granted it', async () => {
  const room = await openTestRoom(() => ({ ...useRoom(), rewardType: useRewardType() }));
  const { data } = await room.server.getConnection();
  const tell = (isRewarded: boolean, type?: string) => {
    const reward = { type, isRewardable: type !== undefined, isRefundable: false };
    room.server.getConnection.mockResolvedValue({ data: { ...data, isRewarded, reward } });
    return room.settle(() => room.now().refetchConnection());
  };
  await tell(false, 'leaveWithoutChatReward');
  await tell(true);
  expect(room.now().rewardType).toBe('leaveWithoutChatReward');
  await tell(false);
  expect(room.now().rewardType).toBeUndefined();
  room.close();
});

test.each([
  ['accepted', undefined, { leaves: 1, successes: 1, failures: [] }],
  ['ended before', refusal('already_done_error'), { leaves: 1, successes: 1, failures: [] }],
  ['unknown', refusal('not_found_error'), { leaves: 1, successes: 1, failures: [] }],
  ['refused', refusal('server_error'), { leaves: 0, successes: 0, failures: [{}] }],
])('leaving a chat that the server has %s', async (_name, error, expected) => {
  const onError = jest.fn();
  const onSuccess = jest.fn();
  const room = await openTestRoom(() => ({
    ...useChatRoom(),
    ...useChatChannelLeave({ onError }),
  }));
  if (error) room.server.deleteConnection.mockRejectedValue(error);
  const { channel, leaveMutation } = room.now();
  if (!channel) throw new Error('The room has no channel');
  await room.settle(() => leaveMutation.mutateAsync({ channel, onSuccess }));

  expect(room.server.deleteConnection).toHaveBeenCalledWith('c1', { targetProfileId: 22 });
  expect({
    leaves: room.channel.leave.mock.calls.length,
    successes: onSuccess.mock.calls.length,
    failures: onError.mock.calls.flat(),
  }).toEqual(expected);
  room.close();
});
