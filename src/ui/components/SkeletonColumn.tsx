import { StyleSheet, View, type ViewProps } from 'react-native';

export const SkeletonColumn = ({ style, ...props }: ViewProps) => (
  <View style={[styles.column, style]} {...props} />
);

const styles = StyleSheet.create({ column: { justifyContent: 'center' } });
