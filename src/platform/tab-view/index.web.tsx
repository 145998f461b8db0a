import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import type { Route, TabViewProps } from 'react-native-tab-view';

import { onSeenLayout } from '../seenLayout';

const SLIDE_MS = 250;
/** How far a released page runs on, in seconds of its speed. */
const RUN_ON = 0.2;
/** The part of a page's width beyond which a swipe turns it. */
const ENOUGH = 1 / 3;

/**
 * The pages under top tabs. The package's own browser form lays them out by their measured width, which
 * is 0 while another screen covers the tabs, and then drops every page but one with all its state. This
 * one moves them by whole pages and needs no measure.
 */
export function TabView<T extends Route>({
  navigationState,
  onIndexChange,
  renderScene,
  renderTabBar,
  renderLazyPlaceholder,
  lazy = false,
  lazyPreloadDistance = 0,
  swipeEnabled = true,
  animationEnabled = true,
  onSwipeStart,
  onSwipeEnd,
  options,
  style,
  pagerStyle,
}: TabViewProps<T>) {
  const { index, routes } = navigationState;
  const [position] = useState(() => new Animated.Value(index));
  const [seen, setSeen] = useState<ReadonlySet<string>>(new Set());
  const [isSwiping, setIsSwiping] = useState(false);
  const [layout, setLayout] = useState({ width: 0, height: 0 });

  const needed = routes.filter((route, page) => {
    const reach = isSwiping ? 1 : lazyPreloadDistance;
    const waits = typeof lazy === 'function' ? lazy({ route }) : lazy;
    return !waits || Math.abs(page - index) <= reach;
  });
  if (needed.some(({ key }) => !seen.has(key))) {
    setSeen(new Set([...seen, ...needed.map(({ key }) => key)]));
  }

  useEffect(() => {
    if (isSwiping) return;
    Animated.timing(position, {
      toValue: index,
      duration: animationEnabled ? SLIDE_MS : 0,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    }).start();
  }, [position, index, isSwiping, animationEnabled]);

  const clampPage = (page: number) => Math.min(Math.max(page, 0), routes.length - 1);

  const swipe = Gesture.Pan()
    .runOnJS(true)
    .enabled(swipeEnabled && layout.width > 0)
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onStart(() => {
      setIsSwiping(true);
      onSwipeStart?.();
    })
    .onUpdate(({ translationX }) =>
      position.setValue(clampPage(index - translationX / layout.width)),
    )
    .onEnd(({ translationX, velocityX }) => {
      const turned = -(translationX + velocityX * RUN_ON) / layout.width;
      const page = clampPage(Math.abs(turned) > ENOUGH ? index + Math.sign(turned) : index);
      if (page !== index) onIndexChange(page);
    })
    .onFinalize((_event, hasSwiped) => {
      if (!hasSwiped && !isSwiping) return;
      setIsSwiping(false);
      onSwipeEnd?.();
    });

  const jumpTo = (key: string) => {
    const page = routes.findIndex((route) => route.key === key);
    if (page !== -1 && page !== index) onIndexChange(page);
  };
  const shared = { position, layout, jumpTo };

  return (
    <View style={[styles.frame, style]} onLayout={onSeenLayout(setLayout)}>
      {renderTabBar?.({ ...shared, navigationState, options })}
      <GestureDetector gesture={swipe} touchAction={swipeEnabled ? 'pan-y' : 'auto'}>
        <View style={[styles.pager, clipped, pagerStyle]}>
          <Animated.View style={[styles.pager, { transform: [{ translateX: shiftOf(position) }] }]}>
            {routes.map((route, page) => {
              const isBeside = page !== index;
              return (
                <View
                  key={route.key}
                  aria-hidden={isBeside}
                  style={[
                    styles.page,
                    { left: `${page * 100}%` },
                    options?.[route.key]?.sceneStyle,
                    isBeside && !isSwiping && leaving,
                  ]}
                >
                  {seen.has(route.key)
                    ? renderScene({ ...shared, route })
                    : renderLazyPlaceholder?.({ route })}
                </View>
              );
            })}
          </Animated.View>
        </View>
      </GestureDetector>
    </View>
  );
}

const shiftOf = (position: Animated.Value) =>
  position.interpolate({ inputRange: [0, 1], outputRange: ['0%', '-100%'] });

/** A browser scrolls a merely hidden overflow to whatever takes the focus there. */
const clipped = { overflow: 'clip' } as unknown as ViewStyle;

/** Takes a page from the tab key and from searches, once it has slid out of sight. */
const leaving = {
  visibility: 'hidden',
  transitionProperty: 'visibility',
  transitionDuration: `${SLIDE_MS}ms`,
} as ViewStyle;

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  pager: { flex: 1 },
  page: { position: 'absolute', top: 0, bottom: 0, width: '100%' },
});
