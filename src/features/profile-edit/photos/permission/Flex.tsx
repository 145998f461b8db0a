import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

type FlexProps = Omit<ViewStyle, 'children'> & {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A row that takes its layout as properties. */
const Flex = ({ style, children, ...layout }: FlexProps) => (
  <View style={[{ flexDirection: 'row' }, layout, style]}>{children}</View>
);

export const Center = (props: Pick<FlexProps, 'style' | 'children'>) => (
  <Flex justifyContent="center" alignItems="center" {...props} />
);
