import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

/** A scrolling page of specimens. */
export function Sheet({ children }: PropsWithChildren) {
  return <ScrollView contentContainerStyle={styles.sheet}>{children}</ScrollView>;
}

type SpecimenProps = PropsWithChildren<{ name: string; style?: StyleProp<ViewStyle> }>;

/** One state of a component under its name. */
export function Specimen({ name, style, children }: SpecimenProps) {
  return (
    <View style={styles.specimen}>
      <Typography variant="caption2R" color="gray-500">
        {name}
      </Typography>
      <View style={style}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 16, gap: 20, paddingBottom: 80 },
  specimen: { gap: 8, paddingBottom: 12, borderBottomWidth: 1, borderColor: MirvoColor.Gray200 },
});
