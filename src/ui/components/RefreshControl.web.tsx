import { cloneElement, useEffect, useEffectEvent, useRef, type ReactElement } from 'react';
import { StyleSheet, View, type RefreshControlProps, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { ActivitySpinner } from './ActivitySpinner';
import { watchPull } from './watchPull';

/** How far the mark comes down before letting go refreshes. */
const ENOUGH = 64;
const SIZE = 36;

/** Around a scroll view, which hands itself over as the only child. */
type BrowserRefreshControlProps = RefreshControlProps & {
  children?: ReactElement<{ style?: unknown }>;
};

/** Browsers have no pull-to-refresh for a part of the page; this one answers a finger and a mouse. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  style,
  children,
}: BrowserRefreshControlProps) {
  const box = useRef<View>(null);
  const pulled = useSharedValue(0);

  const handlePull = useEffectEvent((distance: number) => {
    // The further it comes, the harder it pulls.
    if (!refreshing) pulled.set(ENOUGH * 1.5 * (1 - Math.exp(-distance / ENOUGH / 2)));
  });
  const handleRelease = useEffectEvent(() => {
    if (refreshing) return;
    if (pulled.get() >= ENOUGH) onRefresh?.();
    pulled.set(withTiming(0));
  });

  useEffect(() => {
    const element = box.current as unknown as HTMLElement | null;
    if (!enabled || !element) return undefined;
    return watchPull(element, { onPull: handlePull, onRelease: handleRelease });
  }, [enabled]);

  useEffect(() => pulled.set(withTiming(refreshing ? ENOUGH : 0)), [pulled, refreshing]);

  const markStyle = useAnimatedStyle(() => ({
    opacity: Math.min(1, pulled.get() / SIZE),
    transform: [{ translateY: pulled.get() - SIZE }, { rotate: `${pulled.get() * 3}deg` }],
  }));

  return (
    <View ref={box} style={[style, styles.box]}>
      {children && cloneElement(children, { style: [styles.scroller, contained] })}
      <Animated.View style={[styles.mark, markStyle]} aria-hidden={!refreshing}>
        {refreshing ? (
          <ActivitySpinner />
        ) : (
          <Icon name="ReloadArrow" size={20} color={MirvoColor.Gray600} />
        )}
      </Animated.View>
    </View>
  );
}

/** Keeps the browser from reloading the whole page at the same pull. */
const contained = { overflowY: 'auto', overscrollBehaviorY: 'contain' } as unknown as ViewStyle;

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  scroller: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  mark: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: MirvoColor.White,
    boxShadow: `0px 1px 4px ${MirvoColor.BlackOp20}`,
    pointerEvents: 'none',
  },
});
