import { View, type StyleProp, type ViewStyle } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

type DividerProps = {
  color?: string;
  /** The line's thickness. */
  weight?: number;
  /** Kept free on the left and on the right. */
  margin?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

export const Divider = ({
  color = MirvoColor.BlackOp05,
  weight = 1,
  margin = 0,
  containerStyle,
}: DividerProps) => (
  <View style={[{ paddingHorizontal: margin }, containerStyle]}>
    <View style={{ height: weight, backgroundColor: color }} />
  </View>
);
