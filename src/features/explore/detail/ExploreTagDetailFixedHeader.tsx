import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  interpolateColor,
  useAnimatedReaction,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { useCountry } from '@/core/market';
import { StackNavigationHeader } from '@/ui/components/StackNavigationHeader';
import { Tooltip } from '@/ui/components/Tooltip';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';
import { Size } from '@/ui/tokens/sizes';

import { getTagDisplayName } from '../tags/getTagDisplayName';
import type { ExploreTagDetailParams } from './exploreTagDetailParams';
import { FriendsCount } from './FriendsCount';
import { useExploreTagState } from './useExploreTagState';
import { useTagTooltip } from './useTagTooltip';

type ExploreTagDetailFixedHeaderProps = {
  routeParams: ExploreTagDetailParams;
  myReviewRating: number;
  oppositeGenderCount: number;
  scrollY: SharedValue<number>;
  triggerPoint: number;
  calculateTriggerPoint: number;
  /** Scrolls the list to its top. */
  onPressHeader: () => void;
};

type Motion = Pick<
  ExploreTagDetailFixedHeaderProps,
  'scrollY' | 'triggerPoint' | 'calculateTriggerPoint'
>;

/** In a browser nothing keeps the screen's edge free. */
const LEAST_TOOLTIP_TOP = 4;

const CLEAR_WHITE = 'rgba(255, 255, 255, 0)';
const WHITE = 'rgba(255, 255, 255, 1)';
const CLEAR_BLACK = 'rgba(0, 0, 0, 0)';

function fadeInBefore(point: number, offset: number) {
  'worklet';
  return interpolate(offset, [point - 12, point - 10], [0, 1], Extrapolation.CLAMP);
}

/** Whoever scrolls has turned to the people, and the hint would lie on the tag's name. */
function useIsAtTop(scrollY: SharedValue<number>) {
  const [isAtTop, setIsAtTop] = useState(true);
  useAnimatedReaction(
    () => scrollY.get() < 8,
    (isNow, was) => {
      if (isNow !== was) scheduleOnRN(setIsAtTop, isNow);
    },
  );
  return isAtTop;
}

function useFixedHeaderMotion({ scrollY, triggerPoint, calculateTriggerPoint }: Motion) {
  const [isShowSubTextBox, setIsShowSubTextBox] = useState(false);
  useAnimatedReaction(
    () => scrollY.get() > calculateTriggerPoint - 12,
    (isPast, wasPast) => {
      if (isPast !== wasPast) scheduleOnRN(setIsShowSubTextBox, isPast);
    },
  );
  return {
    isShowSubTextBox,
    background: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(
        scrollY.get(),
        [0, 0.9 * triggerPoint, triggerPoint],
        [CLEAR_WHITE, MirvoColor.WhiteOp10, WHITE],
      ),
    })),
    divider: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(
        scrollY.get(),
        [0, 0.94 * triggerPoint, triggerPoint],
        [CLEAR_BLACK, CLEAR_BLACK, MirvoColor.BlackOp05],
      ),
    })),
    title: useAnimatedStyle(() => ({ opacity: fadeInBefore(triggerPoint, scrollY.get()) })),
    countBar: useAnimatedStyle(() => ({
      opacity: fadeInBefore(calculateTriggerPoint, scrollY.get()),
    })),
  };
}

/** Stays at the top of the screen: at first only a way back, then the tag's name on white. */
export function ExploreTagDetailFixedHeader({
  routeParams,
  myReviewRating,
  oppositeGenderCount,
  onPressHeader,
  ...motion
}: ExploreTagDetailFixedHeaderProps) {
  const { t } = useTranslation();
  const { country } = useCountry();
  const { top } = useSafeAreaInsets();
  const { isMyTag, isMbti } = useExploreTagState({ routeParams, myReviewRating });
  const canBeAdded = !isMyTag && !isMbti;
  const tooltip = useTagTooltip({ canBeAdded });
  const isAtTop = useIsAtTop(motion.scrollY);
  const { isShowSubTextBox, background, divider, title, countBar } = useFixedHeaderMotion(motion);

  const { emoji } = routeParams;
  const displayName = getTagDisplayName({ ...routeParams, country });
  const titleText = emoji ? `${emoji} ${displayName}` : displayName;

  return (
    <>
      <Animated.View style={[styles.header, background]}>
        <StackNavigationHeader
          TitleComponent={
            <Animated.View style={[styles.title, title]}>
              <Touchable
                label={titleText}
                role="heading"
                disabled={!isShowSubTextBox}
                onPress={onPressHeader}
              >
                <Typography variant="bigBody1B" numberOfLines={1}>
                  {titleText}
                </Typography>
              </Touchable>
            </Animated.View>
          }
        />
        {isShowSubTextBox && (
          <Animated.View style={countBar}>
            <FriendsCount count={oppositeGenderCount} />
          </Animated.View>
        )}
        <Animated.View style={[styles.divider, divider]} />
      </Animated.View>
      <Tooltip
        visible={tooltip.isVisible && canBeAdded && isAtTop}
        message={t('프로필에 등록하면\n더 많은 친구를 만날 수 있어요.t')}
        direction="down"
        duration={500}
        style={[styles.tooltip, { top: Math.max(top - 4, LEAST_TOOLTIP_TOP) }]}
        onPress={tooltip.hide}
      />
    </>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  title: { flexShrink: 1, marginHorizontal: Size.Navigation.HeaderHeight + 4 },
  divider: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 1 },
  tooltip: { transform: [{ translateX: 20 }] },
});
