import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';

import { userEvent } from '@/core/analytics';
import { useDataSource } from '@/core/api';
import type { UnlockOutcome } from '@/core/api/records/relation';
import { getCommonI18nTexts } from '@/core/i18n/getCommonI18nTexts';
import { createProfileEventProperties } from '@/core/match/createProfileEventProperties';
import type { EventProfile } from '@/core/match/createProfileEventProperties';
import { useTagNotification } from '@/ui/overlays';
import { useBottomSheet } from '@/ui/sheets';

import { isProfileOpen } from '../lists/isProfileOpen';
import type { PurchaseSheetContext } from '../points/pointSale';
import { usePaidAction } from '../points/usePaidAction';
import { isDuplicateError, isPointNotEnoughError } from '../refusals';
import { recordDeed } from './recordDeed';
import { renewIfGone } from './renewIfGone';

export type UnlockProfileParams = {
  profileId: number;
  /** The list that locked the profile, as the server names it. */
  feature: string;
  featureId: number;
};

export type PaidUnlock = {
  params: UnlockProfileParams;
  purchaseContext: Extract<PurchaseSheetContext, `unlock_profile_${string}`>;
};

type UnlockEvent = { context: string; profile: EventProfile };

const logProfileUnlock = ({
  context,
  profile: { userId, age, attractiveScore, gender, distance },
}: UnlockEvent) =>
  userEvent.log('unlock_profile', {
    context,
    ...createProfileEventProperties({ userId, age, attractiveScore, gender, distance }),
  });

/** Opens profiles that lists show only in part. Every failure means that the profile stays locked. */
export function useUnlockProfileAction(list?: { feature?: string }) {
  const { t } = useTranslation();
  const sheets = useBottomSheet();
  const { open: openToast } = useTagNotification();
  const { apiClient } = useDataSource();
  const queryClient = useQueryClient();
  const pay = usePaidAction('profile_unlock', list);

  /** Tells of each refusal that no purchase can mend. */
  const unlockProfile = async (params: UnlockProfileParams): Promise<UnlockOutcome> => {
    const isOpen = () => isProfileOpen(queryClient, params.profileId);
    const { data } = await apiClient.relation
      .deleteProfileLock(params, isOpen)
      .catch((error: unknown) => {
        if (isDuplicateError(error)) return { data: { state: 'unlock' } as const };
        if (!isPointNotEnoughError(error)) {
          openToast({ type: 'negative', message: getCommonI18nTexts().fallbackErrorText });
          renewIfGone(queryClient, error);
        }
        throw error;
      });
    void recordDeed(queryClient, { deed: 'unlock', profileId: params.profileId });
    return data;
  };

  const openUnlockProfileWithBottomSheet = ({ params, purchaseContext }: PaidUnlock) =>
    pay({
      question: { title: t('프로필을 확인할까요?.t'), buttonTitle: t('프로필 보기.t') },
      carryOut: () => unlockProfile(params),
      sale: { title: t('비스킷으로 프로필을 확인할까요?.t'), context: purchaseContext },
    });

  return {
    openUnlockProfileWithBottomSheet,
    unlockProfile,
    logProfileUnlock,
    /** Who has gone elsewhere meanwhile finds the profile open in its list. */
    isInFront: sheets.isInFront,
  };
}
