import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { Typography } from '@/ui/components/Typography';
import { Illustration } from '@/ui/illustrations';
import { useBottomSheet } from '@/ui/sheets';
import { MirvoColor } from '@/ui/tokens/colors';

import { EARNING_POINT_REQUIREMENTS } from '../../core/biscuitAmount';
import { StoreItemWrapper } from './StoreItemWrapper';

/** Tells how biscuits are earned by rating others. */
export function FreeBiscuitSection({ isMan = false }: { isMan?: boolean }) {
  const { t } = useTranslation();
  const { isKorea } = useCountry();
  const { open } = useBottomSheet();
  const condition = isMan
    ? t('{{value}}명을 업/다운할 때마다.t', { value: EARNING_POINT_REQUIREMENTS.male })
    : t('{{value}}명 별점 줄 때마다.t', { value: EARNING_POINT_REQUIREMENTS.female });

  const explain = () =>
    open({
      title: t('보너스 비스킷 얻기.t'),
      description: t('둘러보기에서 {{value}}\n비스킷 1개를 받을 수 있어요.t', { value: condition }),
      HeaderComponent: (
        <Illustration
          type={isMan ? 'PointEarningIconM' : 'PointEarningIconF'}
          height={200}
          style={styles.picture}
        />
      ),
      primaryButton: { label: t('확인.t'), onPress: () => true },
    });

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
        onPress={explain}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16, marginTop: 20, marginBottom: 40, marginHorizontal: 16 },
  picture: { width: '100%' },
  text: { flexShrink: 1 },
});
