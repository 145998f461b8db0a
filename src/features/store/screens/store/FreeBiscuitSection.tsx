import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { useFreeBiscuitSheet } from '../../sheets/useFreeBiscuitSheet';
import { StoreItemWrapper } from './StoreItemWrapper';

/** The way to biscuits that cost nothing. */
export function FreeBiscuitSection({ isMan = false }: { isMan?: boolean }) {
  const { t } = useTranslation();
  const { isKorea } = useCountry();
  const { condition, openFreeBiscuitSheet } = useFreeBiscuitSheet({ isMan });

  return (
    <View style={styles.section}>
      <Typography variant="titleB" role="heading">
        {t('무료 비스킷 받기.t')}
      </Typography>
      <StoreItemWrapper
        label={`${condition}, ${t('비스킷 {{value}}개.t', { value: 1 })}`}
        amount={1}
        biscuitColor={MirvoColor.Gray400}
        rightComponent={
          <Typography variant={isKorea ? 'bigBody1B' : 'body1B'} align="right" style={styles.text}>
            {condition}
          </Typography>
        }
        onPress={() => openFreeBiscuitSheet(t('확인.t'))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16, marginTop: 20, marginBottom: 40, marginHorizontal: 16 },
  text: { flexShrink: 1 },
});
