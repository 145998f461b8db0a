import { StyleSheet, View, type ViewProps } from 'react-native';

export const SkeletonRow = ({ style, ...props }: ViewProps) => (
  <View style={[styles.row, style]} {...props} />
);

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
