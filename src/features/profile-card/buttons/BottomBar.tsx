import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { onSeenLayout } from '@/platform/seenLayout';

export type BottomBarProps = PropsWithChildren<{
  /** Told the bar's height, which the card's content has to stay clear of. */
  onLayout: (height: number) => void;
}>;

/** Lies over the card's lower edge; beside its buttons the card can be touched. */
export function BottomBar({ onLayout, children }: BottomBarProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      onLayout={onSeenLayout(({ height }) => onLayout(height))}
      style={[styles.bar, { paddingBottom: 8 + bottom }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 8,
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
});
