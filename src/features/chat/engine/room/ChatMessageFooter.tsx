import { StyleSheet, View } from 'react-native';

import { LoadingIndicatorPure } from '@/ui/components/chat';

/** Older messages are on their way. */
export const ChatMessageFooter = () => (
  <View style={styles.row}>
    <LoadingIndicatorPure />
  </View>
);

const styles = StyleSheet.create({ row: { alignItems: 'center', paddingVertical: 8 } });
