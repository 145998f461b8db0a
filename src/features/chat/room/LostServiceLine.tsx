import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { useChatRoom } from './state/useChatRoom';

/** Tells who reads an open chat that nothing new can come at the moment. */
export function LostServiceLine() {
  const { t } = useTranslation();
  if (!useChatRoom().hasLostService) return null;
  return (
    <View role="status" style={styles.line}>
      <Typography variant="caption1M" color="black-op-40" align="center">
        {t('채팅 서버가 원활하지 않아요\n잠시 후 다시 시도해주세요.t')}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { padding: 8, backgroundColor: MirvoColor.Gray200 },
});
