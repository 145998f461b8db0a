import { useTranslation } from 'react-i18next';

import { getErrorType } from '@/core/api';
import type { IrregularCardItem } from '@/core/api/records/recommendation';
import { openProfileCard } from '@/people/profile-card/openProfileCard';
import { isPointNotEnoughError } from '@/people/refusals';
import { usePaidAction } from '@/people/points/usePaidAction';
import { useUnlockProfileAction } from '@/people/deeds/useUnlockProfileAction';
import { useTagNotification } from '@/ui/overlays';
import { pauseBetweenSheets, useBottomSheet } from '@/ui/sheets';

import { useCreateRecommendationIrregularMoreMutation } from './useCreateRecommendationIrregularMoreMutation';
import type { MoreCards } from './useCreateRecommendationIrregularMoreMutation';
import { useIrregularRecommendationData } from './useIrregularRecommendationData';

const MORE = 'more_irregular_recommendation';
const NOBODY_LEFT = 'no_more_recommendation';
/** As many as the server adds for the price. */
const PEOPLE_PER_PURCHASE = 2;

const isNobodyLeft = (error: unknown) => error instanceof Error && error.message === NOBODY_LEFT;

/** What costs points on a theme's screen. */
export function useIrregularRecommendationAction({ theme }: { theme: string }) {
  const { t } = useTranslation();
  const sheets = useBottomSheet();
  const { open: openToast } = useTagNotification();
  const pay = usePaidAction(MORE);
  const { openUnlockProfileWithBottomSheet, logProfileUnlock } = useUnlockProfileAction();
  const { query } = useIrregularRecommendationData({ theme });
  const { mutateAsync: postMore } = useCreateRecommendationIrregularMoreMutation();

  const fetchMore = async (): Promise<MoreCards> => {
    const { data } = await postMore({
      theme,
      item: MORE,
      known: query.data?.cards.map(({ id }) => id) ?? [],
    });
    if (data.cards.length === 0) throw new Error(NOBODY_LEFT);
    return data;
  };

  const explain = async (error: unknown) => {
    if (isPointNotEnoughError(error)) return;
    if (!isNobodyLeft(error)) {
      const message =
        getErrorType(error) === 'not_found_error'
          ? t('지금은 더 추천할 친구가 없어요..t')
          : t('일시적인 오류가 발생했어요.t');
      openToast({ type: 'negative', message });
      return;
    }
    await pauseBetweenSheets();
    sheets.open({
      title: t('친구를 더 찾을 수 없어요.t'),
      description: t('추천할 친구가 생기면 알려드릴게요.t'),
      givesWay: true,
      primaryButton: { label: t('닫기.t'), onPress: () => true },
    });
  };

  const fetchMoreOr = (tell: (error: unknown) => void | Promise<void>) => async () => {
    try {
      return await fetchMore();
    } catch (error) {
      await tell(error);
      throw error;
    }
  };

  /** Sells more people of the theme. When it fails, the user has left or has been told why. */
  const consumeItemAndFetchIrregularCards = (): Promise<MoreCards> =>
    pay({
      question: {
        title: query.data?.menuInfo.sheetTitle ?? '',
        description:
          query.data?.menuInfo.sheetSubTitle ??
          t('{{value}}명의 친구를 더 추천해 드려요!.t', { value: PEOPLE_PER_PURCHASE }),
        buttonTitle: t('친구 찾기.t'),
      },
      carryOut: fetchMoreOr(explain),
      sale: { title: t('비스킷으로 더 많은\n친구를 볼까요?.t'), context: MORE },
      carryOutAfterSale: fetchMoreOr(() =>
        openToast({ type: 'warn', message: t('잠시 후 다시 시도해주세요.t') }),
      ),
    });

  const openCard = (profileId: number) =>
    openProfileCard({ profile: { id: profileId }, from: theme });

  /** Opens somebody's profile, after the user has paid for it where it is locked. */
  const unlockUserCard = async (item: IrregularCardItem): Promise<void> => {
    const { id: profileId, isProfileUnlock, feature, featureId } = item;
    if (isProfileUnlock) {
      openCard(profileId);
      return;
    }
    try {
      await openUnlockProfileWithBottomSheet({
        params: { profileId, feature, featureId },
        purchaseContext: 'unlock_profile_irregular_recommendation',
      });
    } catch {
      // The user has left, or has been told why.
      return;
    }
    logProfileUnlock({ context: `irregular_recommendation_${theme}`, profile: item });
    await pauseBetweenSheets();
    if (sheets.isInFront()) openCard(profileId);
  };

  return { consumeItemAndFetchIrregularCards, unlockUserCard };
}
