import { StyleSheet, View } from 'react-native';

import type { MyProfileRecord } from '@/core/api/records/profile';
import { UserCard } from '@/people/cards/UserCard';

import { RatingCardItem } from '../card/RatingCardItem';
import type { RatingCardCallbacks } from '../card/RatingCardItem';
import type { DeckEntry } from '../deck/ratingDeck';
import type { PromptCardAnswer } from '../useRatingController';
import { EmptyRatingCard } from './EmptyRatingCard';
import { RatingLoadingView } from './RatingLoadingView';
import { RatingNightAndDayPromptQnaCard } from './RatingNightAndDayPromptQnaCard';

type RatingCardRendererProps = RatingCardCallbacks & {
  myProfile: MyProfileRecord;
  /** Nothing when the deck is empty. */
  firstRatingCard?: DeckEntry;
  ratingCardLimitExpiredAt: string | null;
  isLoadingPostRating: boolean;
  /** The first load of all. */
  isLoadingRatingCards: boolean;
  isFetchingRatingCards: boolean;
  errorRatingCards: Error | null;
  isAnimating: boolean;
  selectedAnswer: number | null;
  onResetRatingCards: () => void;
  onSubmitAnswer: (answer: PromptCardAnswer) => void;
};

/** The deck's present card, or what there is to say while there is none. */
export function RatingCardRenderer({
  myProfile,
  firstRatingCard,
  ratingCardLimitExpiredAt,
  isLoadingPostRating,
  isLoadingRatingCards,
  isFetchingRatingCards,
  errorRatingCards,
  isAnimating,
  selectedAnswer,
  onResetRatingCards,
  onSubmitAnswer,
  ...callbacks
}: RatingCardRendererProps) {
  const draw = () => {
    if (isLoadingRatingCards) return <UserCard.Skeleton />;
    if (firstRatingCard?.type === 'rating') {
      return (
        <RatingCardItem
          item={firstRatingCard.data}
          my={myProfile}
          isAnimating={isAnimating}
          {...callbacks}
        />
      );
    }
    if (firstRatingCard?.type === 'prompt') {
      return (
        <RatingNightAndDayPromptQnaCard
          data={firstRatingCard.data}
          // While a card leaves, the answer is that of its copy.
          selectedAnswer={isAnimating ? null : selectedAnswer}
          isDisabled={isAnimating}
          onSubmitAnswer={onSubmitAnswer}
        />
      );
    }
    return isFetchingRatingCards || isLoadingPostRating ? (
      <RatingLoadingView profileImageUrl={myProfile.images[0]?.path} />
    ) : (
      <EmptyRatingCard
        date={ratingCardLimitExpiredAt}
        ratingError={errorRatingCards}
        onResetRatingCards={onResetRatingCards}
      />
    );
  };
  return <View style={styles.layer}>{draw()}</View>;
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, zIndex: 1 } });
