import { StyleSheet, View } from 'react-native';

import { ProgressFill } from '@/ui/components/ProgressFill';
import { MirvoColor } from '@/ui/tokens/colors';

export const MbtiTestProgressBar = ({ current, total }: { current: number; total: number }) => (
  <View
    role="progressbar"
    aria-valuemin={0}
    aria-valuenow={current}
    aria-valuemax={total}
    style={styles.strip}
  >
    <View style={styles.track}>
      <ProgressFill value={total && current / total} style={styles.fill} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  strip: { height: 32, justifyContent: 'center', paddingHorizontal: 16 },
  track: { borderRadius: 3, backgroundColor: MirvoColor.Gray200 },
  fill: { borderRadius: 3 },
});
