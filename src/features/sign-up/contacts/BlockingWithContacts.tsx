import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { MirvoButton } from '@/ui/components/MirvoButton';
import { Typography } from '@/ui/components/Typography';

type BlockingWithContactsProps = {
  blockedContactsCount: number;
  onPress: () => Promise<unknown>;
};

export function BlockingWithContacts({ blockedContactsCount, onPress }: BlockingWithContactsProps) {
  const { t } = useTranslation();
  const hasBlocked = blockedContactsCount > 0;
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Typography variant="bigBody2Sb">{t('휴대전화번호로 차단하기.t')}</Typography>
        {hasBlocked && (
          <Typography variant="caption1M" color="black-op-40">
            {t('{{blockedContactsCount}}개의 연락처 등록됨.t', { blockedContactsCount })}
          </Typography>
        )}
      </View>
      <MirvoButton size="small" style={styles.button} onPress={() => void onPress()}>
        {hasBlocked ? t('업데이트.t') : t('차단하기.t')}
      </MirvoButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    height: 72,
    paddingHorizontal: 16,
  },
  texts: { flex: 1, gap: 4 },
  button: { minWidth: 88 },
});
