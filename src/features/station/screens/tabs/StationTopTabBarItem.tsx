import { Animated, StyleSheet, View } from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';
import type { ColorInput } from '@/ui/tokens/colorToken';

type StationTopTabBarItemProps = {
  index: number;
  label?: string;
  isFocused: boolean;
  onPress: () => void;
  /** The shown page's place among the tabs, with fractions while it moves. */
  position: Animated.AnimatedInterpolation<number>;
};

const Title = ({ color, children }: { color: ColorInput; children: string }) => (
  <Typography variant="titleB" fontSize={24} letterSpacing={-0.25} color={color} numberOfLines={1}>
    {children}
  </Typography>
);

export function StationTopTabBarItem({
  index,
  label = '',
  isFocused,
  onPress,
  position,
}: StationTopTabBarItemProps) {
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
      style={styles.item}
    >
      <View>
        <Title color="gray-400">{label}</Title>
        <Animated.View aria-hidden style={[StyleSheet.absoluteFill, { opacity }]}>
          <Title color={MirvoColor.Black}>{label}</Title>
        </Animated.View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8 },
});
