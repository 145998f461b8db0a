import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { Typography } from '@/ui/components/Typography';

/** Stands where older messages are gone. */
export function ChatRoomHardDeleteNotice() {
  const { t } = useTranslation();
  return (
    <Typography variant="caption1M" color="black-op-20" align="center" style={styles.text}>
      {t('6개월 이상 지난 대화는 더 이상 확인할 수 없어요.t')}
    </Typography>
  );
}

const styles = StyleSheet.create({ text: { marginBottom: 16 } });
