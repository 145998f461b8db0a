import { useQuery, useQueryClient } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';
import { useCountry } from '@/core/market';
import type { EventProfile } from '@/core/match/createProfileEventProperties';
import { useSession } from '@/core/session';
import { subscriptionQuery } from '@/features/store/core/storeQueries';
import { useSubscriptionStatus } from '@/features/store/core/useSubscriptionStatus';
import { useUnlockProfileAction } from '@/people/deeds/useUnlockProfileAction';
import type { PaidUnlock, UnlockProfileParams } from '@/people/deeds/useUnlockProfileAction';

/** The plan under which profiles open without points. */
const UNLOCKING_PLAN = 'tolvane_chatplan_basic';

/** Gives whether such a plan runs, and a way to ask the server whether it still does. */
function useUnlockingPlan() {
  const { apiClient } = useDataSource();
  const queryClient = useQueryClient();
  const { isJapan } = useCountry();
  const { gender } = useSession();
  const enabled = isJapan && gender === 'M';
  const { isSubscribed, subscriptionInfo, refetchSubscriptionStatus } = useSubscriptionStatus({
    enabled,
  });
  const { data: plans } = useQuery({
    queryKey: createQueryKey('StoreSubscriptionPlan'),
    queryFn: async () => (await apiClient.store.getStoreSubscriptionPlan()).data,
    enabled,
  });
  const unlocks = (planId?: number) =>
    plans?.find(({ id }) => id === planId)?.productId === UNLOCKING_PLAN;
  const getLatestPlanId = () =>
    queryClient.getQueryData(subscriptionQuery(apiClient).queryKey)?.subscription?.planId;
  return {
    isFree: enabled && isSubscribed && unlocks(subscriptionInfo?.planId),
    isStillFree: async () => (await refetchSubscriptionStatus()) && unlocks(getLatestPlanId()),
  };
}

export type StationUnlockOptions = Pick<PaidUnlock, 'purchaseContext'> & {
  /** The list, as analytics know it. */
  unlockContext: string;
  /** The list, as the server names it. */
  feature?: string;
};

export type LockedProfile = UnlockProfileParams & { logProfile: EventProfile };

/** Opens a profile that a list keeps locked, for points or by the user's plan. */
export function useStationProfileUnlock({
  unlockContext,
  purchaseContext,
  feature,
  onUnlockProfile,
}: StationUnlockOptions & { onUnlockProfile: () => void }) {
  const { isFree, isStillFree } = useUnlockingPlan();
  const { unlockProfile, openUnlockProfileWithBottomSheet, logProfileUnlock, isInFront } =
    useUnlockProfileAction({ feature });

  /** Fails when the profile stays locked. */
  const openLockedProfile = async ({ logProfile, ...params }: LockedProfile): Promise<void> => {
    await (isFree && (await isStillFree())
      ? unlockProfile(params)
      : openUnlockProfileWithBottomSheet({ params, purchaseContext }));
    logProfileUnlock({ context: unlockContext, profile: logProfile });
    onUnlockProfile();
  };

  return { openLockedProfile, isInFront };
}
