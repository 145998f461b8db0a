import { StyleSheet } from 'react-native';

import { ActivitySpinner } from '@/ui/components/ActivitySpinner';
import { StatusView } from '@/ui/components/StatusView';
import { Mascot } from '@/ui/illustrations';

export type HistoryPlaceholderProps = {
  isLoading: boolean;
  isError: boolean;
  /** What an empty list means. */
  emptyText: string;
};

/** Stands where a list has no rows. Of what could not be loaded nobody knows whether it is empty. */
export function HistoryPlaceholder({ isLoading, isError, emptyText }: HistoryPlaceholderProps) {
  if (isError) return null;
  return (
    <StatusView bottomOffset={3} containerStyle={styles.view}>
      {isLoading ? (
        <ActivitySpinner />
      ) : (
        <>
          <StatusView.Icon icon={<Mascot mood="sleepy" tone="grey" size={100} />} />
          <StatusView.Description text={emptyText} />
        </>
      )}
    </StatusView>
  );
}

const styles = StyleSheet.create({ view: { paddingVertical: 40 } });
