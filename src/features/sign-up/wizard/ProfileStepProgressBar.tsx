import { StyleSheet, View } from 'react-native';

import { ProgressFill } from '@/ui/components/ProgressFill';
import { MirvoColor } from '@/ui/tokens/colors';

/** How far the wizard has come, from 0 to 1. */
export const ProfileStepProgressBar = ({ value }: { value: number }) => (
  <View role="progressbar" aria-valuenow={Math.round(value * 100)} style={styles.track}>
    <ProgressFill value={value} />
  </View>
);

const styles = StyleSheet.create({
  track: { width: '100%', backgroundColor: MirvoColor.BlackOp10 },
});
