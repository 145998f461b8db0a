import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import type { MyProfileRecord } from '@/core/api/records/profile';
import type { RatingItem } from '@/core/match/convertCardToRatingItem';
import { storeKey } from '@/core/storage';
import type { StarRatingSelectorHandle } from '@/ui/components/StarRatingSelector';
import { Tooltip } from '@/ui/components/Tooltip';
import { Touchable } from '@/ui/components/Touchable';
import { haptic } from '@/ui/haptics';
import { useTooltipVisibility } from '@/ui/hooks/useTooltipVisibility';

import type { PromptAnswerToggle } from '../deck/ratingDeck';
import type { RatingContext } from '../useRatingController';
import { getLookupContext, getLookupOfScore, NEUTRAL_SCORE } from './lookupContext';
import type { LookupContext, PageTurns } from './lookupContext';
import { RatingCardAction } from './RatingCardAction';
import { RatingCardPage } from './RatingCardPage';
import { RatingCardStarRatingSelector } from './RatingCardStarRatingSelector';
import { useReportOrBlock } from './useReportOrBlock';

export type RatingCardCallbacks = {
  /** The deck ignores a step past either end. */
  onChangeCardIndex: (delta: 1 | -1) => void;
  onRating: (item: RatingItem, context: RatingContext, score?: number) => void;
  onProfileView: (item: RatingItem, context: LookupContext) => void;
  onBlock: (item: RatingItem) => void;
  onTogglePromptAnswer: (answer: PromptAnswerToggle) => void;
  onOpenProfilePromptQnaScreen: () => void;
  onToggleSyncTag: () => void;
};

type RatingCardItemProps = RatingCardCallbacks & {
  item: RatingItem;
  my: MyProfileRecord;
  isAnimating?: boolean;
};

const unturned: PageTurns = { hasTurnedBack: false, hasSeenLast: false };

/** The card on the screen. It stays the same one while people come and go on it. */
export function RatingCardItem({
  item,
  my,
  isAnimating = false,
  onChangeCardIndex,
  onRating,
  onProfileView,
  onBlock,
  onTogglePromptAnswer,
  onOpenProfilePromptQnaScreen,
  onToggleSyncTag,
}: RatingCardItemProps) {
  const turns = useRef(unturned);
  const stars = useRef<StarRatingSelectorHandle>(null);
  const openReportOrBlock = useReportOrBlock(onBlock);

  useEffect(() => {
    if (!isAnimating) turns.current = unturned;
  }, [isAnimating]);

  const turnPage = (delta: 1 | -1) => {
    const { currentIndex, ratingCardItems } = item;
    const isAtStart = currentIndex === 0;
    turns.current = {
      hasTurnedBack: turns.current.hasTurnedBack || (delta === -1 && !isAtStart),
      hasSeenLast:
        turns.current.hasSeenLast ||
        (delta === 1 && currentIndex + 1 === ratingCardItems.length - 1),
    };
    onChangeCardIndex(delta);
    haptic();
  };

  const rateDown = () => {
    const context = getLookupContext(turns.current);
    onRating(item, 'down');
    if (context) onProfileView(item, context);
  };

  const rateWithStars = (score: number) => {
    const context = getLookupOfScore(score, turns.current);
    onRating(item, score > NEUTRAL_SCORE ? 'up' : 'down', score);
    if (context) onProfileView(item, context);
    stars.current?.resetRating();
  };

  const textOpacity = useSharedValue(1);
  const textStyle = useAnimatedStyle(() => ({ opacity: textOpacity.get() }));

  return (
    <RatingCardPage
      item={item}
      my={my}
      textStyle={textStyle}
      onTogglePromptAnswer={onTogglePromptAnswer}
      onOpenProfilePromptQnaScreen={onOpenProfilePromptQnaScreen}
      onToggleSyncTag={onToggleSyncTag}
      onPressReport={isAnimating ? undefined : () => openReportOrBlock(item)}
      touchAreas={
        <PageTurner
          disabled={isAnimating}
          onTurn={turnPage}
          onHold={() => textOpacity.set(0)}
          onLetGo={() => textOpacity.set(withTiming(1, { duration: 200 }))}
        />
      }
      controls={
        my.gender === 'M' ? (
          <RatingCardAction
            disabled={isAnimating}
            onClickDown={rateDown}
            onClickUp={() => onRating(item, 'up')}
            onClickDoubleUp={() => onRating(item, 'double_up')}
          />
        ) : (
          <View style={styles.stars}>
            <RatingCardStarRatingSelector
              ref={stars}
              disabled={isAnimating}
              onSubmit={rateWithStars}
            />
            <StarTooltip />
          </View>
        )
      }
    />
  );
}

type PageTurnerProps = {
  disabled: boolean;
  onTurn: (delta: 1 | -1) => void;
  onHold: () => void;
  onLetGo: () => void;
};

/** The card's halves lead to the page before and after. A finger that stays uncovers the photo. */
function PageTurner({ disabled, onTurn, onHold, onLetGo }: PageTurnerProps) {
  const { t } = useTranslation();
  const halves = [
    { delta: -1, label: t('이전 사진.t') },
    { delta: 1, label: t('다음 사진.t') },
  ] as const;
  return (
    <View style={styles.halves}>
      {halves.map(({ delta, label }) => (
        <Touchable
          key={delta}
          label={label}
          disabled={disabled}
          onPress={() => onTurn(delta)}
          onLongPress={onHold}
          onPressOut={onLetGo}
          style={styles.half}
        />
      ))}
    </View>
  );
}

/** Tells women once a day what their stars are good for. */
function StarTooltip() {
  const { t } = useTranslation();
  const { isShowTooltip, handleShowTooltip, handleHideTooltip } = useTooltipVisibility({
    tooltipStoreKey: storeKey.ratingBasedMatchRecommendationTooltipShown,
    resetHour: 6,
  });
  const show = useEffectEvent(handleShowTooltip);
  useEffect(() => {
    // Without its memory the hint would show each time: better none.
    show().catch(() => undefined);
  }, []);
  return (
    <Tooltip
      visible={isShowTooltip}
      message={t('취향대로 별점주면, 잘 맞는 상대 추천해 드려요.t')}
      direction="down"
      duration={500}
      onPress={handleHideTooltip}
      style={styles.tooltip}
    />
  );
}

const styles = StyleSheet.create({
  halves: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  half: { flex: 1 },
  stars: { alignItems: 'center', pointerEvents: 'box-none' },
  tooltip: { bottom: '100%' },
});
