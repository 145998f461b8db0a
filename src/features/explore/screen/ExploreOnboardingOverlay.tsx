import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { rowsAtHand } from '@/ui/components/queryState';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { ExploreTagList, type ExploreTagListHandle } from '../list/ExploreTagList';
import { ExploreTagListItem } from '../list/ExploreTagListItem';
import { getExploreCategoryList } from '../tags/exploreCategories';
import { ExploreHeader } from './ExploreHeader';
import { getMockData } from './getMockData';

/** The example that stays lit. */
const LIT_ROW = 6;

const SCROLL = { distance: 500, delay: 500, duration: 700 };
const FADE = { duration: 300 };
const TEXT_SHIFT = 20;
/** Of the example, once there is something else to read. */
const FAINT = 0.2;

const nothing = () => undefined;

function useOverlayMotion(onClose: () => void) {
  const scroll = useSharedValue(0);
  const overlay = useSharedValue(1);
  const dim = useSharedValue(0);
  const row = useSharedValue(0);
  const text = useSharedValue(0);
  const shift = useSharedValue(TEXT_SHIFT);

  useEffect(() => {
    scroll.set(
      withDelay(
        SCROLL.delay,
        withTiming(SCROLL.distance, {
          duration: SCROLL.duration,
          easing: Easing.out(Easing.ease),
        }),
      ),
    );
    const dimmedAt = SCROLL.delay + SCROLL.duration + 100;
    const explainedAt = dimmedAt + FADE.duration;
    dim.set(withDelay(dimmedAt, withTiming(1, FADE)));
    row.set(withDelay(explainedAt + 100, withTiming(1, FADE)));
    text.set(withDelay(explainedAt + 200, withTiming(1, FADE)));
    shift.set(withDelay(explainedAt + 200, withTiming(0, FADE)));
  }, [scroll, dim, row, text, shift]);

  const close = () => {
    text.set(withTiming(0, FADE));
    shift.set(withTiming(TEXT_SHIFT, FADE));
    row.set(withTiming(0, FADE));
    dim.set(withDelay(FADE.duration, withTiming(0, FADE)));
    overlay.set(
      withDelay(
        FADE.duration,
        withTiming(0, FADE, (isFinished) => {
          if (isFinished) scheduleOnRN(onClose);
        }),
      ),
    );
  };

  return {
    scroll,
    close,
    overlayStyle: useAnimatedStyle(() => ({ opacity: overlay.get() })),
    dimStyle: useAnimatedStyle(() => ({ opacity: dim.get() })),
    exampleStyle: useAnimatedStyle(() => ({ opacity: 1 - (1 - FAINT) * row.get() })),
    rowStyle: useAnimatedStyle(() => ({ opacity: row.get() })),
    textStyle: useAnimatedStyle(() => ({
      opacity: text.get(),
      transform: [{ translateY: shift.get() }],
    })),
  };
}

/** Explains the screen over an example of it, to those who see it for the first time. */
export function ExploreOnboardingOverlay({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const [tags] = useState(getMockData);
  const [categories] = useState(() =>
    getExploreCategoryList().map((chip) => ({ ...chip, isSelected: chip.id === 'all' })),
  );
  const list = useRef<ExploreTagListHandle>(null);
  const { scroll, close, overlayStyle, exampleStyle, dimStyle, rowStyle, textStyle } =
    useOverlayMotion(onClose);

  const scrollTo = (offset: number) => list.current?.scrollToOffset({ offset });
  useAnimatedReaction(
    () => scroll.get(),
    (offset, previous) => {
      if (previous !== null && offset !== previous) scheduleOnRN(scrollTo, offset);
    },
  );

  const example = tags[LIT_ROW];
  const message = t('특정 성향이나 관심사를\n가진 친구를 찾아보세요.t');
  return (
    <Animated.View style={[styles.screen, overlayStyle]}>
      <Animated.View aria-hidden style={[styles.example, exampleStyle]}>
        <ExploreHeader
          categoryTagData={categories}
          onSearchBarPress={nothing}
          onChipChange={nothing}
        />
        <ExploreTagList ref={list} query={rowsAtHand} data={tags} />
      </Animated.View>
      <Touchable label={message} onPress={close} style={StyleSheet.absoluteFill}>
        <Animated.View style={[styles.dim, dimStyle]}>
          <Animated.View style={[styles.litRow, rowStyle]}>
            {example && <ExploreTagListItem item={example} index={LIT_ROW} />}
          </Animated.View>
          <Animated.View style={textStyle}>
            <Typography variant="subtitleSb" color="white" align="center">
              {message}
            </Typography>
          </Animated.View>
        </Animated.View>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: MirvoColor.White },
  example: { flex: 1, pointerEvents: 'none' },
  dim: {
    flex: 1,
    justifyContent: 'center',
    gap: 18,
    paddingHorizontal: 10,
    backgroundColor: MirvoColor.BlackOp70,
  },
  litRow: {
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: MirvoColor.White,
    pointerEvents: 'none',
  },
});
