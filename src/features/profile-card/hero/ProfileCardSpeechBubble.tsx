import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

/** What came with a spark, said by the photo above. */
export const ProfileCardSpeechBubble = ({ children }: { children: string }) => (
  <View style={styles.band}>
    <View style={styles.bubble}>
      <Typography variant="body3M">{children}</Typography>
    </View>
  </View>
);

const styles = StyleSheet.create({
  band: {
    alignItems: 'flex-start',
    paddingHorizontal: 16,
    paddingBottom: 16,
    backgroundColor: MirvoColor.MirvoDeepPurple,
  },
  bubble: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderTopLeftRadius: 2,
    borderColor: MirvoColor.Gray200,
    backgroundColor: MirvoColor.PureWhite,
  },
});
