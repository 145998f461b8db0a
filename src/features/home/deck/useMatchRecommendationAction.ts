import { useRef } from 'react';
import type { FlatList } from 'react-native';

import { userEvent } from '@/core/analytics';
import { useDataSource } from '@/core/api';
import type { RecommendationCard, RecommendationOrderItem } from '@/core/api/records/match';
import type { IrregularThemeStatus } from '@/core/api/records/recommendation';
import { isMutualHighRating } from '@/core/match/ratingRules';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { USER_PROFILE_CARD_FUNNEL } from '@/core/profile/userProfileCardFunnel';
import { useSession } from '@/core/session';
import { sleep } from '@/core/sleep';
import { getProfileTag } from '@/people/cards/getProfileTag';
import { useLikes } from '@/people/deeds/useLikes';
import { useTellRefusal } from '@/people/deeds/useTellRefusal';
import { openProfileCard } from '@/people/profile-card/openProfileCard';
import { useLeavingRows } from '@/people/profile-card/useLeavingRows';
import { safeScrollToIndex } from '@/ui/components/safeScrollToIndex';

import { getRecommendationCardData } from './recommendationDeck';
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
  const { userId } = useSession();
  const { apiClient } = useDataSource();
  const tellRefusal = useTellRefusal();
  const { like, spark } = useLikes();
  const { getCachedRecommendationCardList } = useMatchRecommendationData();
  const { slideOut, holdRow } = useLeavingRows('MatchRecommendationData');
  const cardListRef = useRef<FlatList<RecommendationOrderItem>>(null);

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

  const passUserCard = async (profileId: number) => {
    const card = findCard(profileId);
    slideOut(profileId, 'left');
    if (!card) return;
    const { cardIndex, deckId, userId: targetUserId } = card;
    // The card stays away all the same.
    await apiClient.match
      .postMatchCardPass({ cardIndex, deckId, targetUserId, targetProfileId: profileId })
      .catch(tellRefusal);
  };

  const likeAndSparkUserCard = async ({
    action,
    cardItemIndex,
    profileId,
  }: CardPosition & { action: LikeAction }) => {
    scrollToCard(cardItemIndex);
    const card = findCard(profileId);
    if (!card) return;
    const isLiked = await (action === 'send-like' ? like : spark)({
      ...likeRequestOf(card),
      slidesOutOf: 'MatchRecommendationData',
      event: {
        source: 'main_page',
        profile: card.profile,
        isBothUp: isMutualHighRating({
          targetUserRatingList: card.profile.relation?.data?.ratings,
          myUserId: userId,
          targetUserId: card.userId,
        }),
      },
    });
    if (!isLiked) return;
    await sleep(PAUSE_BEFORE_REMOVAL);
    slideOut(profileId, 'right');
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
    holdRow,
    slideOut,
    navigateToUserProfile,
    navigateToIrregularRecommendation,
    passUserCard,
    likeAndSparkUserCard,
  };
}
