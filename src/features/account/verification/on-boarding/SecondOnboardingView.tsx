import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { TextKey } from '@/core/i18n';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { TextButton } from '@/ui/components/TextButton';
import { Typography } from '@/ui/components/Typography';
import { useChannelTalkChat } from '@/ui/hooks/useChannelTalkChat';
import { Illustration, type IllustrationType } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

import { OnboardingPage } from './OnboardingPage';

type IdentityDocument = { picture: IllustrationType; name: TextKey; limit?: TextKey };

const documents: readonly IdentityDocument[] = [
  { picture: 'IdentityMyNumberCard', name: '마이넘버카드.t' },
  { picture: 'IdentityDriverLicense', name: '운전등록증.t' },
  { picture: 'IdentityResidenceCard', name: '재류카드.t' },
  { picture: 'IdentityPassport', name: '여권.t', limit: '2020년 2월 이전 발급.t' },
];

const WIDTH_BESIDE_PICTURES = 74;
const PICTURE_RATIO = 92 / 150;

/** Which documents count. */
export function SecondOnboardingView() {
  const { t } = useTranslation();
  const { showMessenger } = useChannelTalkChat();
  const [width] = useState(() => (Dimensions.get('window').width - WIDTH_BESIDE_PICTURES) / 2);
  return (
    <OnboardingPage
      title={t('본인의 신분증을 준비해 주세요.t')}
      subtitle={t('얼굴 사진이 포함된 신분증만 가능해요.t')}
      buttons={
        <>
          <MirvoButton
            size="large"
            onPress={() => safeRouter.replace(ScreenName.IdentityVerificationLiquidEkycScreen)}
          >
            {t('시작하기.t')}
          </MirvoButton>
          <TextButton size="large" textStyle={styles.helpText} onPress={showMessenger}>
            {t('문제가 있으신가요?.t')}
          </TextButton>
        </>
      }
    >
      <View style={styles.documents}>
        {documents.map(({ picture, name, limit }) => (
          <View key={name} style={[styles.document, { width }]}>
            <Illustration type={picture} width={width} height={width * PICTURE_RATIO} />
            <Typography variant="body2Sb" align="center">
              {t(name)}
            </Typography>
            {limit !== undefined && (
              <Typography variant="caption1M" color="black-op-40" align="center">
                {t(limit)}
              </Typography>
            )}
          </View>
        ))}
      </View>
    </OnboardingPage>
  );
}

const styles = StyleSheet.create({
  documents: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    rowGap: 24,
    paddingTop: 12,
  },
  document: { gap: 8 },
  helpText: { color: MirvoColor.BlackOp60 },
});
