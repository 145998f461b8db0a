import { act } from '@testing-library/react-native';

import { createQueryKey } from '@/core/api';
import { initI18n } from '@/core/i18n';
import { deviceContacts, type DeviceContact } from '@/platform/contacts';
import { createTestServices } from '@/ui/hooks/__tests__/createTestServices';
import type { BottomSheetOption } from '@/ui/sheets';

import { useBlockFriendAction } from './useBlockFriendAction';

const mockOpen = jest.fn<boolean, [BottomSheetOption]>(() => true);
jest.mock('@/ui/sheets/useBottomSheet', () => ({ useBottomSheet: () => ({ open: mockOpen }) }));
jest.mock('@/platform/contacts', () => ({
  deviceContacts: { isAllowed: jest.fn(), requestAccess: jest.fn(), readAll: jest.fn() },
}));
const device = jest.mocked(deviceContacts);

const people = (count: number): DeviceContact[] =>
  Array.from({ length: count }, (_, index) => ({ phoneNumbers: [`010-${index}`] }));

const profile = { data: { user: {}, profile: {} } };
const postBlockFriend = jest.fn(async (_: object) => ({ data: {} }));
const eventLogCb = jest.fn();

beforeAll(() => initI18n('ko'));
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  device.isAllowed.mockResolvedValue(true);
  device.readAll.mockResolvedValue(people(2));
});
afterEach(() => jest.useRealTimers());

async function start() {
  const { client, toast, render } = createTestServices({
    block: { postBlockFriend },
    profile: { getProfileMe: async () => profile },
  });
  client.setQueryData(createQueryKey('MyProfile'), profile);
  const { now } = await render(() => useBlockFriendAction());
  let outcome: boolean | undefined;
  await act(async () => {
    void now()
      .block({ eventLogCb })
      .then((isBlocked) => (outcome = isBlocked));
  });
  return {
    toast,
    outcome: () => outcome,
    confirm: () =>
      act(async () => {
        void mockOpen.mock.lastCall?.[0].primaryButton?.onPress();
        await jest.advanceTimersByTimeAsync(500);
      }),
  };
}

const sheet = () => mockOpen.mock.lastCall?.[0];

test.each([
  [
    'nobody has a number',
    async () => [{ phoneNumbers: [undefined] }],
    '연락처에 등록된 지인이 없어요',
  ],
  [
    'the contacts fail',
    async () => Promise.reject(new Error('broken')),
    '연락처에 등록된 지인을 가져오는 중 오류가 발생했어요',
  ],
])('says so when %s', async (_, readAll, message) => {
  device.readAll.mockImplementation(readAll);
  const { toast, outcome } = await start();
  expect(toast.mock.calls).toEqual([[{ type: 'negative', message }]]);
  expect(outcome()).toBe(false);
  expect(mockOpen).not.toHaveBeenCalled();
});

test('leads to the settings when the contacts stay closed', async () => {
  device.isAllowed.mockResolvedValue(false);
  device.requestAccess.mockResolvedValue(false);
  const { outcome } = await start();
  expect(sheet()?.title).toBe('연락처 접근 권한이 필요해요');
  expect(outcome()).toBe(false);
  expect(device.readAll).not.toHaveBeenCalled();
});

test.each([
  [10_000, '연락처에 등록된\n10000명의 지인을 차단할게요', undefined],
  [
    10_001,
    '연락처에 등록된\n지인을 차단할게요',
    '가장 최근 연락처에 등록된 10,000명까지\n차단이 가능해요',
  ],
])('sends all of %i numbers, the last one first', async (count, title, description) => {
  device.readAll.mockResolvedValue(people(count));
  const { toast, outcome, confirm } = await start();
  expect(sheet()).toMatchObject({ title, description });
  await confirm();
  const [{ originalPhoneNumbers }] = postBlockFriend.mock.lastCall as [
    { originalPhoneNumbers: string[] },
  ];
  expect(originalPhoneNumbers).toHaveLength(count);
  expect(originalPhoneNumbers[0]).toBe(`010-${count - 1}`);
  expect(toast.mock.lastCall).toEqual([{ type: 'positive', message: '지인 차단이 완료되었어요' }]);
  expect(outcome()).toBe(true);
});

test('a refused request can be repeated in the open sheet, but has failed for the caller', async () => {
  postBlockFriend.mockRejectedValueOnce(new Error('refused'));
  const { toast, outcome, confirm } = await start();
  await confirm();
  expect(outcome()).toBe(false);
  await confirm();
  expect(toast.mock.calls.map(([{ type }]) => type as string)).toEqual(['negative', 'positive']);
  expect(eventLogCb).toHaveBeenCalledTimes(2);
  expect(outcome()).toBe(false);
});
