import { initI18n } from '@/core/i18n';
import { useGlobalLoading, useTagNotification } from '@/ui/overlays';
import { MissingChannelError } from '@/platform/chat-service/types';
import { useBottomSheet } from '@/ui/sheets';
import type { BottomSheetOption } from '@/ui/sheets';

import { useChatRoom } from '../room/state/useChatRoom';
import { keptClaimsOf } from './rewardClaims';
import { openTestRoom, refusal } from '../room/__tests__/createTestRoom';
import { useLeaveChannelBottomSheet } from './useLeaveChannelBottomSheet';

jest.mock('@/platform/chat-service', () => ({ createChatService: jest.fn() }));
jest.mock('@/ui/overlays');
jest.mock('@/ui/sheets');

const missing = new MissingChannelError('no member');
const offline = new Error('offline');

const answers = {
  yes: ({ primaryButton }: BottomSheetOption) => primaryButton?.onPress?.(),
  no: ({ secondaryButton }: BottomSheetOption) => secondaryButton?.onPress?.(),
  close: ({ onClose }: BottomSheetOption) => onClose?.(),
};

beforeAll(() => initI18n('ko'));

async function openRoom() {
  let answer: keyof typeof answers = 'yes';
  const toast = jest.fn();
  const sheet = jest.fn((option: BottomSheetOption) => void answers[answer](option));
  const veil = { open: jest.fn(), close: jest.fn() };
  jest.mocked(useBottomSheet).mockReturnValue({ open: sheet } as never);
  jest.mocked(useTagNotification).mockReturnValue({ open: toast });
  jest.mocked(useGlobalLoading).mockReturnValue(veil);

  const room = await openTestRoom(() => ({ ...useChatRoom(), ...useLeaveChannelBottomSheet() }));
  const { channel, connection } = room.now();
  if (!channel || !connection) throw new Error('The room has not been loaded');
  const reward = { type: 'longNoChatReward', isRewardable: false, isRefundable: true } as const;
  room.server.getConnection.mockResolvedValue({ data: { ...connection, reward } });
  const onSuccess = jest.fn();
  return {
    ...room,
    withoutReward: connection,
    sheet,
    toast,
    veil,
    onSuccess,
    answerWith: (given: keyof typeof answers) => (answer = given),
    leave: (skipBottomSheet = false) =>
      room.settle(() => room.now().leaveChannel({ channel, skipBottomSheet, onSuccess })),
    leaveAndClaim: () =>
      room.settle(() =>
        room.now().leaveChannelAndGetReward({ channel, connectionId: 7, onSuccess }),
      ),
  };
}

test('who stays after all leaves everything as it was', async () => {
  const room = await openRoom();
  for (const answer of ['no', 'close'] as const) {
    room.answerWith(answer);
    await room.leave();
    await room.leaveAndClaim();
  }
  expect(room.channel.leave).not.toHaveBeenCalled();
  expect(room.veil.open).not.toHaveBeenCalled();

  await room.leave(true);
  expect(room.sheet).toHaveBeenCalledTimes(4);
  expect(room.onSuccess).toHaveBeenCalledTimes(1);
  room.close();
});

test('a chat that can not be left says so, and lifts the veil', async () => {
  const room = await openRoom();
  room.server.deleteConnection.mockRejectedValue(refusal('server_error'));
  await room.leave();
  room.server.deleteConnection.mockRejectedValue(refusal('already_done_error'));
  room.channel.leave.mockRejectedValue(new Error('offline'));
  await room.leave();
  await room.leaveAndClaim();

  expect(room.onSuccess).not.toHaveBeenCalled();
  expect(room.toast.mock.calls).toEqual(
    Array(3).fill([{ type: 'negative', message: '일시적인 오류가 발생했어요' }]),
  );
  expect(room.veil.close).toHaveBeenCalledTimes(3);
  room.close();
});

test('a reward that could not be claimed can be claimed later', async () => {
  const room = await openRoom();
  room.channel.leave.mockResolvedValueOnce(undefined).mockRejectedValue(missing);
  room.server.postConnectionReward.mockRejectedValueOnce(new Error('offline'));
  await room.leaveAndClaim();
  expect(room.onSuccess).not.toHaveBeenCalled();
  expect(keptClaimsOf(1)).toEqual([{ chatServerUrl: 'c1', connectionId: 7 }]);
  await room.leaveAndClaim();
  expect(keptClaimsOf(1)).toEqual([]);
  expect(room.server.postConnectionReward).toHaveBeenCalledTimes(2);
  expect(room.onSuccess).toHaveBeenCalledTimes(1);
  room.close();
});

test.each([
  ['out', missing, { claims: 1, kept: 0, successes: 1 }],
  ['still in', undefined, { claims: 0, kept: 0, successes: 0 }],
  ['maybe out', offline, { claims: 0, kept: 1, successes: 0 }],
])('a leaving without an answer, after which the user is %s', async (_name, answer, expected) => {
  const room = await openRoom();
  room.channel.leave.mockRejectedValue(offline);
  if (answer) room.service.getChannel = () => Promise.reject(answer);
  await room.leaveAndClaim();
  expect({
    claims: room.server.postConnectionReward.mock.calls.length,
    kept: keptClaimsOf(1).length,
    successes: room.onSuccess.mock.calls.length,
  }).toEqual(expected);
  room.close();
});

test.each([
  ['out', true, [{ chatServerUrl: 'c1', connectionId: 7 }]],
  ['still in, and may want to stay', false, []],
])('a refund waits until it is known that the user is %s', async (_name, isOut, kept) => {
  const room = await openRoom();
  const { getChannel } = room.service;
  room.channel.leave.mockRejectedValue(offline);
  room.service.getChannel = () => Promise.reject(offline);
  await room.leaveAndClaim();
  expect(keptClaimsOf(1)).toMatchObject([{ isLeavingUnclear: true }]);

  room.service.getChannel = isOut ? () => Promise.reject(missing) : getChannel;
  await room.setCovered(true);
  await room.setCovered(false);
  expect(keptClaimsOf(1)).toEqual(kept);
  room.close();
});

test('who is out of a chat already can leave it all the same', async () => {
  const room = await openRoom();
  room.channel.markAsRead.mockRejectedValue(missing);
  room.server.deleteConnection.mockRejectedValue(refusal('already_done_error'));
  room.channel.leave.mockRejectedValue(missing);
  await room.leave();
  expect(room.onSuccess).toHaveBeenCalledTimes(1);
  room.close();
});

test.each([
  ['granted', undefined, 1],
  ['claimed before', refusal('already_done_error'), 1],
  ['refused', refusal('server_error'), 0],
])('a reward that is %s', async (_name, error, successes) => {
  const room = await openRoom();
  if (error) room.server.postConnectionReward.mockRejectedValue(error);
  await room.leaveAndClaim();
  const claims = room.server.postConnectionReward.mock.calls as unknown[][];
  expect(claims.map(([claim]) => claim)).toEqual([{ chatServerUrl: 'c1', connectionId: 7 }]);
  expect(room.server.deleteConnection).not.toHaveBeenCalled();
  expect(room.onSuccess).toHaveBeenCalledTimes(successes);
  expect(room.toast).toHaveBeenCalledTimes(1 - successes);
  expect(room.veil.close).toHaveBeenCalledTimes(1);
  room.close();
});

const noReward = '더 이상 보상을 받을 수 없는 대화예요';

test.each<[string, Error | { isRewarded: boolean }, string | undefined]>([
  ['names no reward any more', { isRewarded: false }, noReward],
  ['is gone', refusal('not_found_error'), noReward],
  ['can not be read', offline, '일시적인 오류가 발생했어요'],
  ['says that it has been granted', { isRewarded: true }, undefined],
])('a yes to a refund whose record %s', async (_name, record, reasonToStay) => {
  const room = await openRoom();
  room.server.getConnection.mockImplementationOnce(async () => {
    if (record instanceof Error) throw record;
    return { data: { ...room.withoutReward, ...record } };
  });
  await room.leaveAndClaim();
  expect(room.toast.mock.calls).toMatchObject(reasonToStay ? [[{ message: reasonToStay }]] : []);
  expect(room.channel.leave).toHaveBeenCalledTimes(reasonToStay ? 0 : 1);
  expect(room.onSuccess).toHaveBeenCalledTimes(reasonToStay ? 0 : 1);
  expect(room.veil.close).toHaveBeenCalledTimes(1);
  room.close();
});
