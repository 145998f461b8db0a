import { StyleSheet } from 'react-native';

import { StatusView } from '@/ui/components/StatusView';
import { Mascot } from '@/ui/illustrations';

/** Says what an empty list means. */
export const HistoryPlaceholder = ({ text }: { text: string }) => (
  <StatusView bottomOffset={3} containerStyle={styles.view}>
    <StatusView.Icon icon={<Mascot mood="sleepy" tone="grey" size={100} />} />
    <StatusView.Description text={text} />
  </StatusView>
);

const styles = StyleSheet.create({ view: { paddingVertical: 40 } });
