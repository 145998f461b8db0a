import { StyleSheet } from 'react-native';

import { Chip } from '@/ui/components/Chip';
import { Icon } from '@/ui/icons/Icon';

import { formatWeekDeadlineMessage } from './formatWeekDeadlineMessage';

/** How long a received like can still be accepted, over the sender's photo. */
export const ProfileCardTimerChip = ({ createdAt }: { createdAt: string }) => (
  <Chip
    label={formatWeekDeadlineMessage(createdAt)}
    leftIcon={<Icon name="TimeWhite" size={12} />}
    containerStyle={styles.chip}
  />
);

const styles = StyleSheet.create({
  chip: { alignSelf: 'flex-start', gap: 2, height: 24, paddingHorizontal: 6, borderRadius: 6 },
});
