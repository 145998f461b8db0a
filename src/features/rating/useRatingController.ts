import { useMutation } from '@tanstack/react-query';
import { useRef, useState, type RefObject } from 'react';
import { useTranslation } from 'react-i18next';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { failureWords } from '@/core/api';
import type { MyProfileRecord } from '@/core/api/records/profile';
import type { AnswerItem } from '@/core/api/records/question';
import type { EarnedPoints } from '@/core/api/records/relation';
import { useCountry } from '@/core/market';
import type { RatingItem } from '@/core/match/convertCardToRatingItem';
import { isHighlyRatedByUser, RATING_TYPE_MAP } from '@/core/match/ratingRules';
import { useMatchFunnelLog } from '@/core/match/useMatchFunnelLog';
import { useAnswerMutation } from '@/features/personality-tests/catalog/useAnswerMutation';
import { useRatePerson } from '@/people/deeds/useRatePerson';
import { useRecordProfileView } from '@/people/deeds/useRecordProfileView';
import { useTagNotification } from '@/ui/overlays';

import { isTooManyRequestAttemptError } from './deck/ratingErrors';
import { useRatingCards } from './deck/useRatingCards';
import type { SlideHandle } from './frame/SlideRatingCardContainer';
import type { OverlayHandle } from './MutualHighRatingOverlay';
import { checkThresholdPercentage, isEmptyNextCard, isRefillDue } from './deckProgress';

export type RatingContext = keyof typeof RATING_TYPE_MAP;

export type PromptCardAnswer = {
  /** The place of the chosen answer. */
  answerValue: number;
  answerParams: Required<Pick<AnswerItem, 'questionId' | 'questionType' | 'answer' | 'priority'>>;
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
  const { isJapan } = useCountry();
  const { open: openToast } = useTagNotification();
  const { logLookupProfile } = useMatchFunnelLog();
  const { mutateAsync: rate, isPending: isLoadingPostRating } = useMutation({
    mutationFn: useRatePerson(),
    meta: failureWords.byCaller,
  });
  const { createRatingAnswer } = useAnswerMutation();
  const recordProfileView = useRecordProfileView();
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
    const isQaCard = card.isQaCard || nightAndDayQnaAnswer !== undefined;
    try {
      const outcome = await rate({
        profileId,
        context,
        score,
        isQaCard,
        isRound: true,
        event: {
          source: 'rating',
          is_shortform_recommendation: isQaCard,
          is_both_up: isBothUp,
          profile: card.profile,
        },
      });
      if (!outcome.isRepeated) tellBonus(outcome.earned);
    } catch (error) {
      cards.forgetRating(profileId);
      tellFailure(error);
    }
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
  const sendAnswer = async (answerParams: PromptCardAnswer['answerParams']): Promise<number> => {
    const { questionId, answer } = answerParams;
    const [sent, matches] = await Promise.allSettled([
      createRatingAnswer.mutateAsync(answerParams),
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

  const handleSubmitAnswer = async ({ answerValue, answerParams }: PromptCardAnswer) => {
    setSelectedAnswer(answerValue);
    const isDummy = answerParams.questionId === DUMMY_CARD_ID;
    const newCards = isDummy ? 0 : await sendAnswer(answerParams);
    popRatingCards();
    setIsAnimating(true);
    slideOut('right');
    if (isRefillDue(ratingCardsLength + newCards, isMan)) void refetchRatingCards();
  };

  const handleProfileView = (item: RatingItem, context: string): void => {
    recordProfileView({ targetProfileId: item.profileId });
    logLookupProfile({ context, profile: item.card.profile });
  };

  /** Whoever has been blocked leaves the deck like somebody rated down. */
  const handleBlock = (item: RatingItem): void => handleRating(item, 'down');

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
