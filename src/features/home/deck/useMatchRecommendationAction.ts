import { useRef } from 'react';
import type { FlatList } from 'react-native';

import { userEvent } from '@/core/analytics';
import { useDataSource } from '@/core/api';
import type { RecommendationCard, RecommendationOrderItem } from '@/core/api/records/match';
import type { IrregularThemeStatus } from '@/core/api/records/recommendation';
import { useCountry } from '@/core/market';
import { isMutualHighRating } from '@/core/match/ratingRules';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { USER_PROFILE_CARD_FUNNEL } from '@/core/profile/userProfileCardFunnel';
import { useSession } from '@/core/session';
import { sleep } from '@/core/sleep';
import { getProfileTag } from '@/people/cards/getProfileTag';
import { useDeed } from '@/people/deeds/useDeed';
import { useLikes } from '@/people/deeds/useLikes';
import { openProfileCard } from '@/people/profile-card/openProfileCard';
import { useLeavingRows } from '@/people/profile-card/useLeavingRows';

import { getCardPlace } from './getCardPlace';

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
  const { country } = useCountry();
  const { apiClient } = useDataSource();
  const carryOut = useDeed();
  const { like, spark } = useLikes();
  const { slideOut, holdRow } = useLeavingRows('MatchRecommendationData');
  const cardListRef = useRef<FlatList<RecommendationOrderItem>>(null);

  const scrollTo = (item: RecommendationOrderItem) =>
    cardListRef.current?.scrollToItem({ item, animated: true });

  const passCard = async ({ data: card }: RecommendationOrderItem) => {
    const { cardIndex, deckId, userId: targetUserId, profileId } = card;
    const passing = carryOut(
      { deed: 'pass-card', profileId, slidesOutOf: 'MatchRecommendationData' },
      () =>
        apiClient.match.postMatchCardPass({
          cardIndex,
          deckId,
          targetUserId,
          targetProfileId: profileId,
        }),
    );
    // The card stays away also when the server refuses.
    slideOut(profileId, 'left', passing);
    await passing;
  };

  const ask = async (item: RecommendationOrderItem, send: typeof like) => {
    const card = item.data;
    scrollTo(item);
    const isLiked = await send({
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
    slideOut(card.profileId, 'right');
  };

  const openCard = async (item: RecommendationOrderItem) => {
    const { profileId, profile: person } = item.data;
    openProfileCard({
      profile: { id: profileId },
      from: USER_PROFILE_CARD_FUNNEL.HOME_TAB_RECOMMENDATION,
      ...getCardPlace(country, person.profile),
    });
    await sleep(PAUSE_BEFORE_SCROLL);
    scrollTo(item);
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
    navigateToIrregularRecommendation,
    openCard,
    passCard,
    likeCard: (item: RecommendationOrderItem) => ask(item, like),
    sparkCard: (item: RecommendationOrderItem) => ask(item, spark),
  };
}
