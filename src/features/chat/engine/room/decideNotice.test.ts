import type { ConnectionRecord } from '@/core/api/records/relation';

import type { ChatMessage, ChatMessageType } from '../client/convertChatMessage';
import { decideNotice, hasHardlyAnswered } from './decideNotice';

const me = 'mirvo_1';
const partner = 'mirvo_2';
const HOUR = 3_600_000;

const say = (senderUserId: string, type: ChatMessageType, atHour: number): ChatMessage => ({
  id: `${senderUserId}${type}${atHour}`,
  type,
  state: 'delivered',
  senderUserId,
  createdAt: atHour * HOUR,
  senderType: 'user',
});

test.each<[string, ChatMessage[], boolean]>([
  ['nobody opened the chat', [say(partner, 'body', 1)], false],
  ['the partner opened it', [say(partner, 'open', 0)], false],
  ['no answer', [say(me, 'body', 50), say(me, 'open', 0)], true],
  ['one answer in time', [say(partner, 'body', 48), say(me, 'open', 0)], true],
  ['one answer too late', [say(partner, 'body', 48.01), say(me, 'open', 0)], false],
  ['two answers', [say(partner, 'body', 2), say(partner, 'body', 1), say(me, 'open', 0)], false],
  ['a spark is no answer', [say(partner, 'special', 60), say(me, 'open', 0)], true],
  [
    'the latest opening counts',
    [say(partner, 'body', 60), say(me, 'open', 50), say(me, 'open', 0)],
    true,
  ],
])('hardly answered: %s', (_name, messages, expected) => {
  expect(hasHardlyAnswered(messages, me)).toBe(expected);
});

const connection = (
  reward: Partial<ConnectionRecord['reward']>,
  other: Partial<ConnectionRecord> = {},
): ConnectionRecord => ({
  id: 1,
  state: 'open',
  isRewarded: false,
  reward: { isRewardable: false, isRefundable: false, ...reward },
  userType: 'paid_point',
  targetUserType: 'un_consumed',
  channelUrl: 'c1',
  ...other,
});

const malice = connection({ type: 'maliceUserReward' }, { isRewarded: true });

test.each<[string, Parameters<typeof decideNotice>[0], string[]]>([
  [
    'an ongoing chat without an answer',
    { ...room({ opened: true }), connection: connection({ isRefundable: true }) },
    ['refundLongNoChat'],
  ],
  ['an ongoing chat', { ...room({ opened: true }), connection: connection({}) }, []],
  ['a chat that ended', { ...room({ ended: true }), connection: connection({}) }, ['leave']],
  ['an ended chat that the server forgot', room({ ended: true, opened: true }), ['leave']],
  [
    'an ended chat that I paid for',
    { ...room({ ended: true, opened: true }), connection: connection({ isRewardable: true }) },
    ['refundNoReply'],
  ],
  [
    'a false profile',
    { ...room({ ended: true, opened: true }), connection: malice },
    ['refundMalicious'],
  ],
  [
    'a false profile that the partner paid for',
    { ...room({ ended: true }), connection: malice },
    ['leave'],
  ],
  [
    'a false profile in a chat that nobody opened',
    { ...room({ ended: true }), connection: { ...malice, userType: 'un_consumed' } },
    ['refundMalicious'],
  ],
  [
    'a connection that is being asked for again',
    { ...room({ ended: true }), isRefetchingConnection: true },
    [],
  ],
])('offers in %s', (_name, input, expected) => {
  const { shouldRender, flags } = decideNotice(input);
  const offered = Object.entries(shouldRender).flatMap(([kind, isOn]) => (isOn ? [kind] : []));
  expect(offered).toEqual(expected);
  expect(flags.isChatRoomDisconnected).toBe(input.isChatRoomDisconnected);
});

function room({ ended = false, opened = false }) {
  return {
    isChatRoomDisconnected: ended,
    isChatRoomOpenedByMe: opened,
    isRefetchingConnection: false,
    messages: [say(me, 'open', 0)],
    userId: me,
  };
}
