import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';
import { SheetAvatar } from '@/ui/sheets/bodies/SheetAvatar';

import type { Person } from './personHeader';

/** Says above a sheet's title whom the question is about. */
export const PersonLine = ({ nickname, imageUrl }: Person) => (
  <View style={styles.line}>
    {imageUrl !== undefined && <SheetAvatar imageUrl={imageUrl} size={32} />}
    <Typography variant="bigBody2Sb" color="mirvo-purple" numberOfLines={1} style={styles.name}>
      {nickname}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingBottom: 8,
  },
  name: { flexShrink: 1 },
});
