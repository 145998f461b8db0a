import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState, type RefObject } from 'react';
import { useTranslation } from 'react-i18next';

import { userEvent, UserEventTarget } from '@/core/analytics';
import type { MyProfileRecord } from '@/core/api/records/profile';
import type { AnswerItem } from '@/core/api/records/question';
import type { EarnedPoints } from '@/core/api/records/relation';
import { useCountry } from '@/core/market';
import type { RatingItem } from '@/core/match/convertCardToRatingItem';
import { isHighlyRatedByUser, RATING_TYPE_MAP } from '@/core/match/ratingRules';
import { useMatchFunnelLog } from '@/core/match/useMatchFunnelLog';
import { useAnswerMutation } from '@/features/personality-tests/catalog/useAnswerMutation';
import { syncStationCachesOnInteraction } from '@/features/station/sync/syncStationCachesOnInteraction';
import { useUpdateProfileViewMutation } from '@/features/station/unlock/useUpdateProfileViewMutation';
import { useTagNotification } from '@/ui/overlays';

import { isDuplicatedRatingRequest, isTooManyRequestAttemptError } from './deck/ratingErrors';
import { useCreateRatingMutation } from './deck/useCreateRatingMutation';
import { useRatingCards } from './deck/useRatingCards';
import type { SlideHandle } from './frame/SlideRatingCardContainer';
import type { OverlayHandle } from './MutualHighRatingOverlay';
import { checkThresholdPercentage, isEmptyNextCard, isRefillDue } from './ratingRules';

export type RatingContext = keyof typeof RATING_TYPE_MAP;

export type PromptCardAnswer = {
  /** The place of the chosen answer. */
  answerValue: number;
  answerPrams: Required<Pick<AnswerItem, 'questionId' | 'questionType' | 'answer' | 'priority'>>;
};

/** The question of a card that only holds a place. */
const DUMMY_CARD_ID = -1;

type Options = {
  my: MyProfileRecord;
  slide: RefObject<SlideHandle | null>;
  overlay: RefObject<OverlayHandle | null>;
};

/** Runs what the cards of the deck are pressed for. The screen moves on at once; the server answers later. */
export function useRatingController({ my, slide, overlay }: Options) {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const { isJapan } = useCountry();
  const { open: openToast } = useTagNotification();
  const { logGiveRating, logLookupProfile } = useMatchFunnelLog();
  const { mutateAsync: postRating, isPending: isLoadingPostRating } = useCreateRatingMutation();
  const { createRatingAnswer } = useAnswerMutation();
  const { mutate: putProfileView } = useUpdateProfileViewMutation();
  const cards = useRatingCards(my.gender);
  const { ratingCardsLength, popRatingCards, popSlideRatingCards, refetchRatingCards } = cards;
  const isMan = my.gender === 'M';

  const [isAnimating, setIsAnimating] = useState(false);
  const [defaultScore, setDefaultScore] = useState<number>();
  const [selectedAnswer, setSelectedAnswer] = useState<number | null>(null);
  /** What remains to be done when the overlay of a mutual high rating ends. */
  const afterOverlay = useRef<() => void>(undefined);

  const slideOut = (direction: 'left' | 'right') =>
    slide.current?.moveCard({
      direction,
      callbackEndAnimation: () => {
        popSlideRatingCards();
        setIsAnimating(false);
        setDefaultScore(undefined);
        setSelectedAnswer(null);
      },
    });

  const sync = (type: 'send-rating' | 'block', { profileId }: RatingItem) =>
    syncStationCachesOnInteraction(queryClient, { type, profileId });

  const tellBonus = (earned?: EarnedPoints) => {
    if (earned?.amount) {
      openToast({ type: 'accent', message: t('보너스 비스킷 1개를 받았어요.t') });
      return;
    }
    const { isShow, currentPercentage } = checkThresholdPercentage({
      currentCount: earned?.currentRatingCount ?? 0,
      standardCount: earned?.standardRatingCount ?? 0,
    });
    if (!isShow) return;
    const message = t('무료 비스킷까지 {{value}}% 달성!.t', { value: currentPercentage });
    openToast({ type: 'accent', message });
  };

  const tellFailure = (error: unknown) =>
    isTooManyRequestAttemptError(error)
      ? openToast({
          type: 'accent',
          message: t('24시간 동안 추천된 프로필을 모두 확인했어요.t'),
        })
      : openToast({ type: 'negative', message: t('일시적인 오류가 발생했어요.t') });

  /** Never fails: a card that was rated doesn't come back. */
  const sendRating = async (
    item: RatingItem,
    { context, score, isBothUp }: { context: RatingContext; score?: number; isBothUp: boolean },
  ) => {
    const { card, profileId, nightAndDayQnaAnswer } = item;
    const ratingType = RATING_TYPE_MAP[context];
    const isQaCard = card.isQaCard || nightAndDayQnaAnswer !== undefined;
    try {
      const { data } = await postRating({
        path: 'rating_tab',
        ratingType,
        targetProfileId: profileId,
        score,
        isQaCard,
      });
      logGiveRating({
        source: 'rating',
        context,
        score,
        is_shortform_recommendation: isQaCard,
        is_both_up: isBothUp,
        profile: card.profile,
      });
      tellBonus(data.earnedPoints[0]);
    } catch (error) {
      if (!isDuplicatedRatingRequest(error)) {
        cards.forgetRating(profileId);
        return tellFailure(error);
      }
    }
    if (ratingType === 'up') sync('send-rating', item);
  };

  const handleRating = (item: RatingItem, context: RatingContext, score?: number): void => {
    const isUp = RATING_TYPE_MAP[context] === 'up';
    const isBothUp =
      isUp &&
      isHighlyRatedByUser({
        targetUserRatingList: item.card.profile.relation?.data?.ratings,
        userId: my.userId,
      });
    const isLast = isEmptyNextCard(ratingCardsLength);
    const settled = sendRating(item, { context, score, isBothUp });

    popRatingCards();
    setIsAnimating(true);
    setDefaultScore(score);
    if (isBothUp) {
      slide.current?.resetPosition();
      slide.current?.fadeOverlay(1, 200);
      // The server would offer the person again if it were asked before it knows of the rating.
      afterOverlay.current = () => {
        if (isLast) void settled.then(refetchRatingCards);
      };
      overlay.current?.startAnimation();
    } else {
      slideOut(isUp ? 'right' : 'left');
    }
    if (isRefillDue(ratingCardsLength, isMan) && !(isBothUp && isLast))
      void settled.then(refetchRatingCards);
  };

  const handleMoveRatingCard = ({ direction }: { direction: 'right' }) => {
    slideOut(direction);
    afterOverlay.current?.();
  };

  /** Gives how many cards the answer has brought. */
  const sendAnswer = async (answerPrams: PromptCardAnswer['answerPrams']): Promise<number> => {
    const { questionId, answer } = answerPrams;
    const [sent, matches] = await Promise.allSettled([
      createRatingAnswer.mutateAsync(answerPrams),
      isJapan ? undefined : cards.insertNightAndDayQnaRatingCard({ questionId, answer }),
    ]);
    if (sent.status === 'fulfilled') {
      userEvent.log('complete_shortform_rating_page', { question_id: questionId }, [
        UserEventTarget.AMPLITUDE,
        UserEventTarget.BRAZE,
      ]);
    }
    return matches.status === 'fulfilled' ? (matches.value?.data.cards.length ?? 0) : 0;
  };

  const handleSubmitAnswer = async ({ answerValue, answerPrams }: PromptCardAnswer) => {
    setSelectedAnswer(answerValue);
    const isDummy = answerPrams.questionId === DUMMY_CARD_ID;
    const newCards = isDummy ? 0 : await sendAnswer(answerPrams);
    popRatingCards();
    setIsAnimating(true);
    slideOut('right');
    if (isRefillDue(ratingCardsLength + newCards, isMan)) void refetchRatingCards();
  };

  const handleProfileView = (item: RatingItem, context: string): void => {
    putProfileView({ targetProfileId: item.profileId });
    logLookupProfile({ context, profile: item.card.profile });
  };

  const handleBlock = (item: RatingItem): void => {
    handleRating(item, 'down');
    sync('block', item);
  };

  return {
    cards,
    isLoadingPostRating,
    isAnimating,
    defaultScore,
    selectedAnswer,
    handleRating,
    handleMoveRatingCard,
    handleSubmitAnswer,
    handleProfileView,
    handleBlock,
  };
}
