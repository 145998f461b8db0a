import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

/** Tells in advance that old messages will go. */
export function ChatListCaption() {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Icon name="InfoOutlined" size={16} color={MirvoColor.BlackOp40} />
      <Typography variant="caption1M" color="black-op-40" style={styles.text}>
        {t('6개월 경과한 대화 내용은 자동으로 삭제될 예정이에요.t')}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: MirvoColor.White,
  },
  text: { flexShrink: 1 },
});
