import type { ServiceChannel, ServiceMessage } from '@/platform/chat-service/types';

import { convertChatChannelData } from './channelData';
import { convertChatMessage } from './chatMessage';
import { ChatChannel } from './ChatChannel';
import { extractTrailingNumber } from './text';

const sender = { userId: 'mirvo_46', nickname: '서연', profileUrl: '' };

const message = (text: string, changes: Partial<ServiceMessage> = {}): ServiceMessage => ({
  messageId: 7,
  createdAt: 1000,
  kind: 'user',
  text,
  sender,
  sendingStatus: 'succeeded',
  ...changes,
});

const channel = (data: string, changes: Partial<ServiceChannel> = {}) =>
  ({ url: 'c1', data, members: [sender], ...changes }) as ServiceChannel;

test.each([
  ['{"body":"hi","type":"Body"}', 'body', 'hi'],
  ['{"type":"Open"}', 'open', undefined],
  ['{"body":"ignored","type":"Start"}', 'connected', undefined],
  ['{"body":"x","type":"special"}', 'special', 'x'],
  ['{"body":"bye","type":"disconnected"}', 'disconnected', 'bye'],
  ['{"body":"x","type":"constructor"}', 'body', 'x'],
  ['{"body":{"not":"text"},"type":"Body"}', 'body', undefined],
  ['[1,2]', 'body', undefined],
  ['null', 'body', ''],
  ['42', 'body', '42'],
  ['안녕하세요', 'body', '안녕하세요'],
])('the message %s', (text, type, content) => {
  expect(convertChatMessage(message(text))).toEqual({
    id: '7',
    createdAt: 1000,
    type,
    content,
    state: 'delivered',
    senderUserId: 'mirvo_46',
    senderType: 'user',
  });
});

test('a message that no user has written', () => {
  expect(convertChatMessage(message('{"type":"Open"}', { kind: 'other' }))).toEqual({
    id: '7',
    createdAt: 1000,
    type: 'body',
    content: '',
    state: 'none',
    senderType: 'admin',
  });
});

test.each([
  [
    { state: 'N', is_special: 'Y', users: [{ id: '5', type: 'send_like', userId: 'mirvo_5' }] },
    { state: 'connected', likeCategory: 'special_like', sendLikeUserId: '5', openUserId: '' },
  ],
  [
    { likeCategory: 'like', is_special: 'Y' },
    { state: 'disconnected', likeCategory: 'like' },
  ],
  [
    { state: 'O', expirationDate: '2026-05-01T00:00:00Z', likeMessage: null },
    { state: 'open', expirationDate: '2026-05-01T00:00:00Z', users: undefined, likeMessage: '' },
  ],
  [
    { sendLikeUserId: 45, users: ['broken'] },
    { sendLikeUserId: '45', users: [] },
  ],
])('the channel data %j', (data, expected) => {
  expect(convertChatChannelData(JSON.stringify(data))).toMatchObject(expected);
});

test.each(['', 'no record', '[]', 'null', '3'])('a channel whose data is "%s"', (data) => {
  const chat = new ChatChannel(channel(data), 'mirvo_45');
  expect(chat.data).toBeUndefined();
  expect([chat.state, chat.likeCategory, chat.likeDirection]).toEqual([
    'connected',
    'like',
    'received',
  ]);
  expect(chat.partner).toEqual({ userId: 46, profileId: undefined, nickname: '서연' });
});

test('the partner and the direction of the like depend on who looks', () => {
  const data = JSON.stringify({
    sendLikeUserId: '45',
    users: [
      { id: '9', nickname: '?' },
      { id: '45', userId: 'mirvo_45', nickname: '민준', profileId: 145 },
      { id: '46', userId: 'mirvo_46', nickname: '서연' },
    ],
  });
  const members = [{ ...sender, userId: 'mirvo_45' }, sender];
  const seenBy = (userId: string) => {
    const chat = new ChatChannel(channel(data, { members }), userId);
    const { userId: partnerId, profileId, nickname } = chat.partner;
    return [partnerId, profileId, nickname, chat.likeDirection];
  };
  expect(seenBy('mirvo_45')).toEqual([46, 46, '서연', 'sent']);
  expect(seenBy('mirvo_46')).toEqual([45, 145, '서연', 'received']);
  expect(seenBy('')).toEqual([undefined, undefined, undefined, 'received']);
});

test.each([
  ['123', '123'],
  ['mirvo_45', '45'],
  ['a_1_b', null],
  ['a45', null],
  ['', null],
])('the trailing number of "%s"', (text, number) => {
  expect(extractTrailingNumber(text)).toBe(number);
});
