import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { TopHeader } from '@/ui/components/TopHeader';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';

export function ChatTabHeader({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <TopHeader
      style={styles.header}
      left={
        <Touchable label={t('내 친구.t')} hitSlop={10} onPress={onPress}>
          <Typography variant="subtitleSb">{t('내 친구.t')}</Typography>
        </Touchable>
      }
    />
  );
}

const styles = StyleSheet.create({ header: { paddingHorizontal: 16 } });
