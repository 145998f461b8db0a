import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView, type Edges } from 'react-native-safe-area-context';

type CommonSafeAreaViewProps = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** All four unless given. */
  edges?: Edges;
};

/** Fills its parent and keeps its content clear of notches and system bars. */
export const CommonSafeAreaView = ({ style, ...props }: CommonSafeAreaViewProps) => (
  <SafeAreaView style={[styles.fill, style]} {...props} />
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
