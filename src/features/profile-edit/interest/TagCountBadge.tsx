import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

type TagCountBadgeProps = {
  count: number;
  /** Whether it stands on purple ground. */
  isInverted: boolean;
};

/** How many of a chip's words are chosen. */
export const TagCountBadge = ({ count, isInverted }: TagCountBadgeProps) => (
  <View style={[styles.circle, isInverted && styles.inverted]}>
    <Typography variant="caption2LinkSb" color={isInverted ? 'mirvo-purple' : 'white'}>
      {count}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  circle: {
    width: 16,
    height: 16,
    marginLeft: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: MirvoColor.MirvoPurple,
  },
  inverted: { backgroundColor: MirvoColor.White },
});
