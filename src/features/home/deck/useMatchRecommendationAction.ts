import { useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';
import type { FlatList } from 'react-native';
import { useTranslation } from 'react-i18next';

import { userEvent } from '@/core/analytics';
import { ApiError } from '@/core/api';
import type { RecommendationCard, RecommendationOrderItem } from '@/core/api/records/match';
import type { IrregularThemeStatus } from '@/core/api/records/recommendation';
import { isMutualHighRating } from '@/core/match/ratingRules';
import { useMatchFunnelLog } from '@/core/match/useMatchFunnelLog';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { USER_PROFILE_CARD_FUNNEL } from '@/core/profile/userProfileCardFunnel';
import { useSession } from '@/core/session';
import { sleep } from '@/core/sleep';
import { getProfileTag } from '@/people/cards/getProfileTag';
import type { RemovableHandle } from '@/people/cards/UserCardRemovableWrapper';
import { openProfileCard } from '@/people/profile-card/openProfileCard';
import { clearProfileCardOutcome } from '@/people/profile-card/profileCardReturn';
import { isAlreadyDoneError } from '@/people/refusals';
import { useSendLikeAction } from '@/features/station/likes/useSendLikeAction';
import { syncStationCachesOnInteraction } from '@/features/station/sync/syncStationCachesOnInteraction';
import { safeScrollToIndex } from '@/ui/components/safeScrollToIndex';
import { haptic } from '@/ui/haptics';
import { useTagNotification } from '@/ui/overlays';

import { getRecommendationCardData } from './recommendationDeck';
import { useCreateMatchPassMutation } from './useCreateMatchPassMutation';
import { useMatchRecommendationData } from './useMatchRecommendationData';

export type CardPosition = { cardItemIndex: number; profileId: number };
export type LikeAction = 'send-like' | 'send-special-like';

/** Lets the like's toast and sheet go before the card does. */
const PAUSE_BEFORE_REMOVAL = 300;
/** The list scrolls under the profile card that slides over it. */
const PAUSE_BEFORE_SCROLL = 100;

const likeRequestOf = ({ profileId, profile: person }: RecommendationCard) => {
  const { user, profile, relation } = person;
  return {
    path: 'recommendation',
    targetProfileId: profileId,
    profile: { imageUrl: profile.images[0]?.path ?? '', nickname: profile.nickname },
    tags: getProfileTag({
      relation: relation?.relation,
      lastActivityAt: user.lastActivityAt,
      tagStandards: profile.tagStandards,
    }),
  };
};

/** What the user can do with a card of the day. None of it fails towards the caller. */
export function useMatchRecommendationAction() {
  const { t } = useTranslation();
  const { userId } = useSession();
  const queryClient = useQueryClient();
  const { open: openToast } = useTagNotification();
  const { sendLike, sendSpecialLike } = useSendLikeAction();
  const { logSendLike } = useMatchFunnelLog();
  const { mutateAsync: postPass } = useCreateMatchPassMutation();
  const { removeRecommendationCard, getCachedRecommendationCardList } =
    useMatchRecommendationData();
  const cardListRef = useRef<FlatList<RecommendationOrderItem>>(null);
  const cardItemsRef = useRef<(RemovableHandle | null)[]>([]);

  const findCard = (profileId: number) =>
    getRecommendationCardData({
      recommendationCardList: getCachedRecommendationCardList(),
      profileId,
    })?.data;

  const scrollToCard = (index: number) =>
    safeScrollToIndex({
      listRef: cardListRef,
      params: { index, animated: true },
      dataLength: getCachedRecommendationCardList().length,
    });

  const showFailure = () =>
    openToast({ type: 'negative', message: t('일시적인 오류가 발생했어요.t') });

  const removeCardDataWithAnimation = ({
    direction,
    cardItemIndex,
    profileId,
  }: CardPosition & { direction: 'left' | 'right' }) => {
    haptic('impactLight');
    cardItemsRef.current[cardItemIndex]?.triggerRemove({
      direction,
      onRemoveComplete: () => {
        clearProfileCardOutcome();
        removeRecommendationCard({ profileId });
      },
    });
  };

  const passUserCard = async ({ cardItemIndex, profileId }: CardPosition) => {
    const card = findCard(profileId);
    removeCardDataWithAnimation({ direction: 'left', cardItemIndex, profileId });
    if (!card) return;
    const { cardIndex, deckId, userId: targetUserId } = card;
    try {
      await postPass({ cardIndex, deckId, targetUserId, targetProfileId: profileId });
    } catch {
      showFailure();
    }
  };

  /** Whether the person has the user's like now. */
  const sendTo = async (card: RecommendationCard, action: LikeAction): Promise<boolean> => {
    const send = action === 'send-like' ? sendLike : sendSpecialLike;
    try {
      const likeResponse = await send(likeRequestOf(card));
      logSendLike({
        source: 'main_page',
        profile: card.profile,
        likeResponse,
        isBothUp: isMutualHighRating({
          targetUserRatingList: card.profile.relation?.data?.ratings,
          myUserId: userId,
          targetUserId: card.userId,
        }),
      });
      return true;
    } catch (error) {
      if (isAlreadyDoneError(error)) return true;
      // Any other failure is the user's own leaving.
      if (error instanceof ApiError) showFailure();
      return false;
    }
  };

  const likeAndSparkUserCard = async ({
    action,
    cardItemIndex,
    profileId,
  }: CardPosition & { action: LikeAction }) => {
    scrollToCard(cardItemIndex);
    const card = findCard(profileId);
    if (!card || !(await sendTo(card, action))) return;
    await sleep(PAUSE_BEFORE_REMOVAL);
    removeCardDataWithAnimation({
      direction: 'right',
      // Other cards may have left meanwhile.
      cardItemIndex: getCachedRecommendationCardList().findIndex(
        ({ data }) => data.profileId === profileId,
      ),
      profileId,
    });
    syncStationCachesOnInteraction(queryClient, { type: action, profileId });
  };

  const navigateToUserProfile = async ({ cardItemIndex, profileId }: CardPosition) => {
    const card = findCard(profileId);
    if (!card) return;
    const { distance, property } = card.profile.profile;
    openProfileCard({
      profile: { id: profileId },
      from: USER_PROFILE_CARD_FUNNEL.HOME_TAB_RECOMMENDATION,
      distance,
      address: property.geolocation?.join(' '),
    });
    await sleep(PAUSE_BEFORE_SCROLL);
    scrollToCard(cardItemIndex);
  };

  const navigateToIrregularRecommendation = ({
    category,
    isNew,
  }: Pick<IrregularThemeStatus, 'category' | 'isNew'>) => {
    userEvent.log('click_irregular_recommendation_menu', {
      recommendation_theme: `irregular_recommendation_${category}`,
      is_new_recommendation: isNew,
    });
    safeRouter.navigate({
      pathname: ScreenName.IrregularRecommendationScreen,
      params: { theme: category },
    });
  };

  return {
    cardListRef,
    cardItemsRef,
    navigateToUserProfile,
    navigateToIrregularRecommendation,
    removeCardDataWithAnimation,
    passUserCard,
    likeAndSparkUserCard,
  };
}
