import { waitFor } from '@testing-library/react-native';

import { userEvent } from '@/core/analytics';
import { initI18n } from '@/core/i18n';

import { createTestStation } from '../../__tests__/createTestStation';
import { useReceiveRatingList } from '../../lists/useReceiveRatingList';
import { useStationLockableItem } from './useStationLockableItem';

jest.mock('@/core/sleep', () => ({ sleep: async () => undefined }));
jest.mock('@/platform/billing', () => jest.requireActual('@/features/store/__tests__/testBilling'));

beforeAll(() => initI18n('ko'));

const log = jest.spyOn(userEvent, 'log').mockReturnValue();
beforeEach(() => log.mockClear());
/** The event tells nothing of what the person has answered. */
const logProfile = { userId: 1, property: { syncAnswers: { touch: { rating: 'good' as const } } } };
const confirm = { sheet: 'points', action: 'primary' } as const;

async function open(phone: string) {
  const onOpenProfile = jest.fn();
  const onSendLike = jest.fn();
  const station = await createTestStation(phone, () => {
    const { items } = useReceiveRatingList();
    const rating = items[0]?.originData.ratings?.[0];
    const { profileId = 0, feature = '', featureId = 0 } = rating ?? {};
    const row = useStationLockableItem({
      isUnlockedProfile: rating?.isProfileUnlock !== false,
      unlockContext: 'received_up',
      purchaseContext: 'unlock_profile_received_up',
      feature,
      invalidateQueryKeys: ['StationReceiveRating'],
      getOpenParams: () => ({ profileId, feature, featureId, logProfile }),
      onOpenProfile,
      onSendLike,
    });
    return { ...row, isLoaded: rating !== undefined };
  });
  return { ...station, onOpenProfile, onSendLike };
}

test('a locked row asks for its price, and then opens the profile', async () => {
  const { hooks, settle, willPress, shown, onOpenProfile, onSendLike } =
    await open('010-0000-1001');
  await waitFor(() => expect(hooks().primaryButtonLabel).toBe('프로필 보기'));
  await settle(async () => hooks().handlePress());
  await waitFor(() => expect(shown).toHaveLength(1));
  expect(onOpenProfile).not.toHaveBeenCalled();
  expect(log).not.toHaveBeenCalledWith('unlock_profile', expect.anything());

  willPress(confirm);
  await settle(async () => hooks().handlePressPrimaryButton());
  await waitFor(() => expect(onOpenProfile).toHaveBeenCalledTimes(1));
  expect(log).toHaveBeenCalledWith('unlock_profile', {
    context: 'received_up',
    target_user_id: '1',
  });
  await waitFor(() => expect(hooks().primaryButtonLabel).toBe('친구 신청'));
  await settle(async () => hooks().handlePressPrimaryButton());
  expect(onSendLike).toHaveBeenCalledTimes(1);
});

test('under the basic plan a profile opens without a question', async () => {
  const { hooks, cache, settle, shown, onOpenProfile } = await open('080-0000-1010');
  await waitFor(() => expect(hooks().primaryButtonLabel).toBe('프로필 보기'));
  await waitFor(() => expect(cache.isFetching()).toBe(0));
  await settle(async () => hooks().handlePress());
  await waitFor(() => expect(onOpenProfile).toHaveBeenCalledTimes(1));
  expect(shown).toEqual([]);
});
