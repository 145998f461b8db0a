import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Size } from '@/ui/tokens/sizes';

type TopHeaderProps = {
  left?: ReactNode;
  right?: ReactNode;
  height?: number;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A bare row at the top of a screen, with something at either end. */
export function TopHeader({
  left,
  right,
  height = Size.Navigation.HeaderHeight,
  style,
  containerStyle,
}: TopHeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[{ paddingTop: top }, containerStyle]}>
      <View style={[styles.row, { height }, style]}>
        {left}
        {right}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
