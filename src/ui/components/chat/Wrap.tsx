import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

type WrapProps = {
  children?: ReactNode;
  spacingX?: number;
  spacingY?: number;
  /** Takes the height of its content rather than what its parent has left. */
  noFlex?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const Wrap = ({
  children,
  spacingX = 16,
  spacingY = 0,
  noFlex = false,
  style,
}: WrapProps) => (
  <View
    style={[
      { paddingHorizontal: spacingX, paddingVertical: spacingY },
      style,
      !noFlex && { flex: 1 },
    ]}
  >
    {children}
  </View>
);
