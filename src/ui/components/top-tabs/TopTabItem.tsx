import type { ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { ColorInput } from '@/ui/tokens/colorToken';

import type { MaterialTopTabBarProps } from '../MaterialTopTabs';
import { Text, type TextProps } from '../Text';
import { Touchable } from '../Touchable';

export type TopTabItemProps = Pick<MaterialTopTabBarProps, 'position'> & {
  index: number;
  label: string;
  isFocused: boolean;
  look: Pick<TextProps, 'size' | 'lineHeight' | 'weight' | 'letterSpacing'>;
  /** Of the label while another tab is shown. */
  restColor?: ColorInput;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
  /** Drawn over the label's box, which it may overhang. */
  children?: ReactNode;
};

export function TopTabItem({
  index,
  label,
  isFocused,
  position,
  look,
  restColor = 'black-op-20',
  style,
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
      style={[styles.item, style]}
    >
      <View>
        <Text {...look} color={restColor} numberOfLines={1}>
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
