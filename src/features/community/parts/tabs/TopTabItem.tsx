import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import type { FontWeightName } from '@/ui/tokens/fonts';

export type TabLabelLook = { size: number; lineHeight: number; weight: FontWeightName };

export type TopTabItemProps = {
  index: number;
  label: string;
  isFocused: boolean;
  /** The shown page's place among the tabs, with fractions while it moves. */
  position: Animated.AnimatedInterpolation<number>;
  width: number;
  look: TabLabelLook;
  onPress: () => void;
  /** Drawn over the label's box, which it may overhang. */
  children?: ReactNode;
};

export function TopTabItem({
  index,
  label,
  isFocused,
  position,
  width,
  look,
  onPress,
  children,
}: TopTabItemProps) {
  // Black for as long as the page is the nearest one.
  const opacity = position.interpolate({
    inputRange: [index - 0.51, index - 0.5, index + 0.5, index + 0.51],
    outputRange: [0, 1, 1, 0],
    extrapolate: 'clamp',
  });
  return (
    <Touchable
      role="tab"
      label={label}
      aria-selected={isFocused}
      onPress={onPress}
      style={[styles.item, { width }]}
    >
      <View>
        <Text {...look} color="black-op-20" numberOfLines={1}>
          {label}
        </Text>
        <Animated.View aria-hidden style={[StyleSheet.absoluteFill, { opacity }]}>
          <Text {...look} numberOfLines={1}>
            {label}
          </Text>
        </Animated.View>
        {children}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({ item: { alignItems: 'center', justifyContent: 'center' } });
