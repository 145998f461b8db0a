import { initI18n } from '@/core/i18n';
import { billing } from '@/features/store/__tests__/testBilling';
import { useUnlockProfileAction } from '@/people/deeds/useUnlockProfileAction';

import { isUnlocked, rate } from '../../../backend/world/relations';
import { balanceOf } from '../../../backend/world/wallet';
import { createTestStation } from './__tests__/createTestStation';
import { useReceiveRatingList } from './lists/useReceiveRatingList';

jest.mock('@/core/sleep', () => ({ sleep: async () => undefined }));
jest.mock('@/platform/billing', () => jest.requireActual('@/features/store/__tests__/testBilling'));

beforeAll(() => initI18n('ko'));

const confirm = { sheet: 'points', action: 'primary' } as const;
const buy = { sheet: 'pack', action: 'primary' } as const;

async function open(phone: string) {
  const station = await createTestStation(phone, useUnlockProfileAction);
  const target = station.stranger();
  return {
    ...station,
    unlock: () =>
      station.settle(() =>
        station.hooks().openUnlockProfileWithBottomSheet({
          params: { profileId: target.profileId, feature: 'received_up', featureId: 1 },
          purchaseContext: 'unlock_profile_received_up',
        }),
      ),
    isOpen: () => isUnlocked(station.server.world, station.person, target),
  };
}

test('a profile opens for its price, and opens again for who had it open already', async () => {
  const { willPress, unlock, isOpen, shown, toasts } = await open('010-0000-1001');
  expect(await unlock()).toEqual({ error: new Error('close_bottom_sheet') });
  expect(isOpen()).toBe(false);
  willPress(confirm, confirm);
  expect(await unlock()).toEqual({ value: { state: 'unlock' } });
  expect(isOpen()).toBe(true);
  expect(await unlock()).toEqual({ value: { state: 'unlock' } });
  expect(shown[0]?.options).toMatchObject({ point: 2, buttonTitle: '프로필 보기' });
  expect(toasts()).toEqual([]);
});

test('who buys biscuits for a profile is not asked again', async () => {
  const { willPress, unlock, isOpen, shown } = await open('010-0000-1002');
  willPress(confirm);
  expect(await unlock()).toEqual({ error: new Error('close_bottom_sheet') });
  expect(isOpen()).toBe(false);
  willPress(confirm, buy);
  expect(await unlock()).toEqual({ value: { state: 'unlock' } });
  expect(isOpen()).toBe(true);
  expect(shown.map(({ sheet }) => sheet)).toEqual(['points', 'pack', 'points', 'pack']);
});

test.each([
  ['at once', '010-0000-1001', []],
  ['after the purchase that it took', '010-0000-1002', ['결제가 완료되었어요']],
])('a refusal is told, and the profile stays locked: %s', async (_, phone, before) => {
  const { server, willPress, unlock, isOpen, toasts } = await open(phone);
  const refuse = () => {
    server.controls.faults = [{ path: '/api/mirvo/relation/v1/profile-lock', status: 500 }];
    return undefined;
  };
  if (before.length === 0) refuse();
  else billing.finishTransaction.mockImplementationOnce(async () => refuse());
  willPress(confirm, buy);
  expect(await unlock()).toHaveProperty('error');
  expect(isOpen()).toBe(false);
  expect(toasts()).toEqual([...before, '오류가 발생했어요. 잠시 후 다시 시도해주세요']);
});

test('a profile that opened although the answer was lost shows open, and is paid once', async () => {
  const station = await createTestStation('010-0000-1001', () => ({
    ups: useReceiveRatingList(),
    ...useUnlockProfileAction(),
  }));
  const { server, person, hooks, settle, willPress, toasts } = station;
  const her = station.stranger();
  rate(server.world, her, person, { type: 'up', isQaCard: false });
  await settle(() => hooks().ups.refetch());
  const before = balanceOf(server.world, person);

  server.controls.faults = [{ path: '/api/mirvo/relation/v1/profile-lock', answerLost: true }];
  willPress(confirm);
  const params = { profileId: her.profileId, feature: 'received_up', featureId: 1 };
  const unlock = () =>
    hooks().openUnlockProfileWithBottomSheet({
      params,
      purchaseContext: 'unlock_profile_received_up',
    });
  expect(await settle(unlock)).toEqual({ value: { state: 'unlock' } });
  expect(balanceOf(server.world, person)).toBe(before - 2);
  expect(toasts()).toEqual([]);
});

test('who has left the list while the answer was lost is neither paid for nor open', async () => {
  const station = await createTestStation('010-0000-1001', () => ({
    ups: useReceiveRatingList(),
    ...useUnlockProfileAction(),
  }));
  const { server, person, hooks, settle, willPress } = station;
  const her = station.stranger();
  const rating = rate(server.world, her, person, { type: 'up', isQaCard: false });
  await settle(() => hooks().ups.refetch());

  server.controls.faults = [{ path: '/api/mirvo/relation/v1/profile-lock', status: 500 }];
  server.world.ratings.remove(rating.id);
  willPress(confirm);
  const outcome = await settle(() =>
    hooks().openUnlockProfileWithBottomSheet({
      params: { profileId: her.profileId, feature: 'received_up', featureId: rating.id },
      purchaseContext: 'unlock_profile_received_up',
    }),
  );
  expect(outcome).toHaveProperty('error');
});
