import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { LoadingIndicatorPure } from '@/ui/components/chat';
import { StatusView } from '@/ui/components/StatusView';

type OlderMessagesProps = {
  isFetchingNextMessage: boolean;
  isNextMessageError: boolean;
  loadMoreMessages: () => Promise<void>;
};

/** Stands above the oldest message: more are on their way, or can be asked for again. */
export function OlderMessages({
  isFetchingNextMessage,
  isNextMessageError,
  loadMoreMessages,
}: OlderMessagesProps) {
  const { t } = useTranslation();
  if (!isFetchingNextMessage && !isNextMessageError) return null;
  return (
    <View style={styles.row}>
      {isFetchingNextMessage ? (
        <LoadingIndicatorPure />
      ) : (
        <StatusView.Button label={t('다시 시도.t')} onPress={() => void loadMoreMessages()} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'center', paddingVertical: 8 } });
