import { useDeferredValue, useEffect, useEffectEvent, useRef } from 'react';

import { useBadge } from '@/core/badges/useBadge';
import { parseServerTime } from '@/core/dates/serverTime';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import type { MyProfileRecord } from '@/core/api/records/profile';
import { useMyProfile } from '@/core/session';
import { useIsFocused } from '@/ui/hooks/useIsFocused';

import { SlideRatingCardItem } from './card/SlideRatingCardItem';
import { RatingCardRenderer } from './frame/RatingCardRenderer';
import { RatingNightAndDayPromptQnaCard } from './frame/RatingNightAndDayPromptQnaCard';
import { SlideRatingCardContainer } from './frame/SlideRatingCardContainer';
import type { SlideHandle } from './frame/SlideRatingCardContainer';
import { MutualHighRatingOverlay } from './MutualHighRatingOverlay';
import type { OverlayHandle } from './MutualHighRatingOverlay';
import { useBonusBiscuitBottomSheet } from './useBonusBiscuitBottomSheet';
import { useRatingController } from './useRatingController';
import { useRatingTabTheme } from './useRatingTabTheme';

/** After so long elsewhere, the cards that were waiting are no longer worth showing. */
const ABSENCE_MS = 3_600_000;

const openOwnAnswers = () =>
  safeRouter.navigate({
    pathname: ScreenName.ProfilePromptQnaScreen,
    // Misspelt since the first version; reports know the source by this name.
    params: { eventLogSource: 'click_rating_prompt_btton' },
  });

const isPast = (time: string) => parseServerTime(time).valueOf() <= Date.now();

/** Calls back when the app returns from a long absence. */
function useLongAbsence(onReturn: () => void) {
  const leftAt = useRef<number>(undefined);
  useAppForegroundBackground({
    onBackground: () => {
      leftAt.current = Date.now();
    },
    onForeground: () => {
      const wasLong = leftAt.current !== undefined && Date.now() - leftAt.current >= ABSENCE_MS;
      leftAt.current = undefined;
      if (wasLong) onReturn();
    },
  });
}

/** The deck of people to rate, once it is known who rates. */
export function RatingCardSlide() {
  const { data: me } = useMyProfile();
  return me ? <Deck my={me.data.profile} /> : null;
}

function Deck({ my }: { my: MyProfileRecord }) {
  const slide = useRef<SlideHandle>(null);
  const overlay = useRef<OverlayHandle>(null);
  const { ratingCardLimitExpiredAt: limit, removeRatingTabBadge } = useBadge();
  const isMan = my.gender === 'M';
  const { cards, ...deck } = useRatingController({ my, slide, overlay });
  const { firstRatingCard, firstSlideRatingCard, isRatingFetching, ratingCardsLength } = cards;
  // Nobody sees the copy before the card leaves: the card itself answers the finger first.
  const copy = useDeferredValue(firstSlideRatingCard);
  const reset = () => void cards.resetRatingCards();

  const isFocused = useIsFocused();
  useBonusBiscuitBottomSheet({ isMan, enabled: isFocused && !cards.isRatingLoading });
  useLongAbsence(reset);

  const { setTheme } = useRatingTabTheme();
  const changeTheme = useEffectEvent(setTheme);
  const hasCard = firstSlideRatingCard !== undefined;
  useEffect(() => changeTheme(hasCard ? 'light' : 'dark'), [hasCard]);

  const removeBadge = useEffectEvent(removeRatingTabBadge);
  useEffect(() => {
    if (!isRatingFetching) removeBadge();
  }, [isRatingFetching]);

  const beginNextRound = useEffectEvent(() => {
    if (isMan && !isRatingFetching && ratingCardsLength === 0 && limit !== null && isPast(limit))
      reset();
  });
  useEffect(() => {
    if (isFocused) beginNextRound();
  }, [isFocused, ratingCardsLength, limit]);

  return (
    <>
      <RatingCardRenderer
        myProfile={my}
        firstRatingCard={firstRatingCard}
        ratingCardLimitExpiredAt={limit}
        isLoadingPostRating={deck.isLoadingPostRating}
        isLoadingRatingCards={cards.isRatingLoading}
        isFetchingRatingCards={isRatingFetching}
        errorRatingCards={cards.ratingError}
        isAnimating={deck.isAnimating}
        selectedAnswer={deck.selectedAnswer}
        onResetRatingCards={reset}
        onChangeCardIndex={cards.increaseIndex}
        onTogglePromptAnswer={cards.togglePromptAnswer}
        onToggleSyncTag={cards.toggleSyncTag}
        onRating={deck.handleRating}
        onProfileView={deck.handleProfileView}
        onBlock={deck.handleBlock}
        onSubmitAnswer={(answer) => void deck.handleSubmitAnswer(answer)}
        onOpenProfilePromptQnaScreen={openOwnAnswers}
      />
      <SlideRatingCardContainer ref={slide} isAnimating={deck.isAnimating}>
        {copy?.type === 'rating' && (
          <SlideRatingCardItem
            item={copy.data}
            my={my}
            defaultScore={deck.defaultScore}
            onTogglePromptAnswer={cards.togglePromptAnswer}
          />
        )}
        {copy?.type === 'prompt' && (
          <RatingNightAndDayPromptQnaCard
            data={copy.data}
            selectedAnswer={deck.selectedAnswer}
            isDisabled
          />
        )}
      </SlideRatingCardContainer>
      <MutualHighRatingOverlay
        ref={overlay}
        item={firstSlideRatingCard?.type === 'rating' ? firstSlideRatingCard.data : undefined}
        myGender={my.gender}
        onMoveRatingCard={deck.handleMoveRatingCard}
      />
    </>
  );
}
