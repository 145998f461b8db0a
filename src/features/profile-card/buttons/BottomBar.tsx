import type { PropsWithChildren } from 'react';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { onSeenLayout } from '@/platform/seenLayout';
import { MirvoColor } from '@/ui/tokens/colors';

export type BottomBarProps = PropsWithChildren<{
  /** Told the bar's height, which the card's content has to stay clear of. */
  onLayout: (height: number) => void;
}>;

const FADE = ['rgba(255, 255, 255, 0)', MirvoColor.PureWhite] as const;

/** Lies over the card's lower edge; beside its buttons the card can be touched. */
export function BottomBar({ onLayout, children }: BottomBarProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      onLayout={onSeenLayout(({ height }) => onLayout(height))}
      style={[styles.bar, { paddingBottom: 8 + bottom }]}
    >
      <LinearGradient colors={FADE} style={styles.fade} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  /** The card's texts would show beside the buttons. */
  fade: { position: 'absolute', top: -16, left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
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
