import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useUrl } from '@/core/config/useUrl';
import { useCountry } from '@/core/market';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';

export function PhotoStepTitle() {
  const { t } = useTranslation();
  const { isJapan } = useCountry();
  return (
    <View style={styles.title}>
      <Typography variant="titleB" role="heading">
        {t('프로필 사진을 올려주세요.t')}
      </Typography>
      {isJapan && (
        <Typography variant="body3M" color="black-op-40">
          {t('셀카가 아닌 사진은 승인되지 않습니다.t')}
        </Typography>
      )}
    </View>
  );
}

export function PhotoGuidelineLink() {
  const { t } = useTranslation();
  const { external } = useUrl();
  const openGuideline = () =>
    safeRouter.push({
      pathname: ScreenName.ModalCommonWebViewScreen,
      params: { uri: external.profileGuideline, showProgress: 'true' },
    });
  return (
    <Touchable
      role="link"
      label={t('프로필 가이드라인.t')}
      hitSlop={8}
      style={styles.link}
      onPress={openGuideline}
    >
      <Typography variant="buttonSb" color="black-op-40" align="center">
        {t('프로필 가이드라인.t')}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  title: { gap: 8, paddingHorizontal: 16, paddingTop: 16 },
  link: { alignSelf: 'center' },
});
