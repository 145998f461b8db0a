import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/components/Text';

type CommunityMainSectionTitleProps = { title: string; right?: ReactNode };

export const CommunityMainSectionTitle = ({ title, right }: CommunityMainSectionTitleProps) => (
  <View style={styles.row}>
    <Text size={22} lineHeight={30} weight="semibold" role="heading" style={styles.title}>
      {title}
    </Text>
    {right}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  title: { flex: 1 },
});
