import { act, waitFor } from '@testing-library/react-native';

import { initI18n } from '@/core/i18n';
import type { ConsumableItem } from '@/core/api/records/store';
import { refusal } from '@/features/store/__tests__/createTestStore';
import { createTestServices } from '@/ui/hooks/__tests__/createTestServices';
import type { BottomSheetOption } from '@/ui/sheets/bottomSheetOption';

import { useChangeNickname } from './useChangeNickname';

const mockOpen = jest.fn<boolean, [BottomSheetOption]>(() => true);
const mockSell = jest.fn();
const mockLeave = jest.fn();
jest.mock('@/ui/sheets', () => ({
  useBottomSheet: () => ({ open: mockOpen }),
  pauseBetweenSheets: async () => undefined,
}));
jest.mock('@/people/points/pointSale', () => ({ usePointSale: () => mockSell }));
jest.mock('@/ui/hooks/useLeaveScreen', () => ({ useLeaveScreen: () => mockLeave }));

beforeAll(() => initI18n('ko'));
beforeEach(() => jest.clearAllMocks());

async function open(answer: ConsumableItem | Promise<ConsumableItem> | undefined) {
  const putNickname = jest.fn(async (_: string) => ({ data: {} }));
  const getConsumableItemBy = async () => {
    const price = await answer;
    if (!price) throw new Error('offline');
    return { data: price };
  };
  const getProfileMe = async () => ({ data: { profile: { property: {} } } });
  const { render, toast } = createTestServices({
    profile: { putNickname, getProfileMe },
    store: { getConsumableItemBy },
  });
  const { now } = await render(() => useChangeNickname());
  const end = jest.fn();
  await act(async () => {
    now()
      .changeNickname('새벽별', '도영')
      .then(() => end('done'), end);
  });
  if (!(answer instanceof Promise)) await waitFor(() => expect(mockOpen).toHaveBeenCalled());
  return { now, putNickname, toast, end };
}

/** The sheet closes after a press on its button, or without one. */
const closeSheet = (isConfirmed: boolean) =>
  act(async () => {
    const sheet = mockOpen.mock.lastCall?.[0];
    if (isConfirmed) await sheet?.primaryButton?.onPress();
    sheet?.onClose?.();
  });

const paid: ConsumableItem = { isConsumable: true, itemCategory: 'point', itemAmount: 20 };

test.each<[string, ConsumableItem | undefined, string, string | undefined]>([
  ['biscuits', paid, '20비스킷으로 닉네임을 변경하시겠어요?', undefined],
  [
    'a free change',
    { isConsumable: true, itemCategory: 'goods', itemAmount: 1 },
    '닉네임을 변경하시겠어요?',
    '1회 무료로 할 수 있어요',
  ],
  ['a price that nobody knows', undefined, '12비스킷으로 닉네임을 변경하시겠어요?', undefined],
])(
  'the question names %s, and without a yes nothing is sent',
  async (_, price, title, description) => {
    const { putNickname, end } = await open(price);
    expect(mockOpen.mock.lastCall?.[0]).toMatchObject({ title });
    expect(mockOpen.mock.lastCall?.[0].description).toBe(description);
    await closeSheet(false);
    expect(end).toHaveBeenCalledWith('done');
    expect(putNickname).not.toHaveBeenCalled();
    expect(mockLeave).not.toHaveBeenCalled();
  },
);

test('the change counts as under way until its price is known and the question stands there', async () => {
  let answer = (_: ConsumableItem) => undefined as void;
  const { now } = await open(new Promise((resolve) => (answer = resolve)));
  expect(now().isChanging).toBe(true);
  expect(mockOpen).not.toHaveBeenCalled();
  await act(async () => answer(paid));
  await waitFor(() => expect(mockOpen).toHaveBeenCalledTimes(1));
  expect(now().isChanging).toBe(false);
});

test('who lacks biscuits is sold some and asked again', async () => {
  const { putNickname, toast, end } = await open(paid);
  putNickname.mockRejectedValueOnce(
    refusal('point_not_enough_with_point_store_purchase_pop_up_error'),
  );
  mockSell.mockImplementationOnce(({ onSuccess }: { onSuccess: () => Promise<void> }) =>
    onSuccess(),
  );
  await closeSheet(true);
  await waitFor(() => expect(mockOpen).toHaveBeenCalledTimes(2));
  expect(mockSell).toHaveBeenCalledTimes(1);
  expect(mockLeave).not.toHaveBeenCalled();

  await closeSheet(true);
  expect(putNickname.mock.calls).toEqual([['새벽별'], ['새벽별']]);
  expect(toast).toHaveBeenCalledWith({ type: 'positive', message: '닉네임 변경이 완료되었어요' });
  expect(mockLeave).toHaveBeenCalledTimes(1);
  expect(end).toHaveBeenCalledWith('done');
});

test('another refusal is told, and keeps the editor open', async () => {
  const { putNickname, toast, end } = await open(paid);
  const error = refusal('duplicate_error');
  putNickname.mockRejectedValueOnce(error);
  await closeSheet(true);
  expect(end).toHaveBeenCalledWith(error);
  expect(toast).toHaveBeenCalledTimes(1);
  expect(mockSell).not.toHaveBeenCalled();
  expect(mockLeave).not.toHaveBeenCalled();
});
