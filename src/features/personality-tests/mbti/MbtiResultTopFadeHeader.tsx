import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';
import { Size } from '@/ui/tokens/sizes';

import { useBarTop } from './useBarTop';

type MbtiResultTopFadeHeaderProps = {
  icon?: ReactNode;
  title: string;
  /** The card's. Under a bar of it nothing shows through the header. */
  groundColor: string;
  groundStyle: StyleProp<AnimatedStyle<ViewStyle>>;
  headerStyle: StyleProp<AnimatedStyle<ViewStyle>>;
};

/** Repeats the card's title once the card has scrolled away. */
export function MbtiResultTopFadeHeader({
  icon,
  title,
  groundColor,
  groundStyle,
  headerStyle,
}: MbtiResultTopFadeHeaderProps) {
  const top = useBarTop();
  return (
    <View aria-hidden style={styles.header}>
      <Animated.View
        style={[StyleSheet.absoluteFill, { backgroundColor: groundColor }, groundStyle]}
      />
      <Animated.View style={[styles.page, { paddingTop: top }, headerStyle]}>
        <View style={styles.bar}>
          <View style={styles.icon}>{icon}</View>
          <Typography variant="bigBody2Sb" numberOfLines={1} style={styles.title}>
            {title}
          </Typography>
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  page: {
    backgroundColor: MirvoColor.White,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: MirvoColor.Gray300,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: Size.Navigation.HeaderHeight,
    paddingHorizontal: Size.Navigation.HeaderHeight,
  },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1 },
});
