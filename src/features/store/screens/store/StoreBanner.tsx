import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import webPaymentBanner from '@/assets/png/store_web_payment_banner.jpg';
import { useCountry } from '@/core/market';
import { Touchable } from '@/ui/components/Touchable';
import { MirvoColor } from '@/ui/tokens/colors';

import { moveToMirvoWebPayment } from './moveToMirvoWebPayment';

/** Width over height of the app's own banner, until another one has been loaded. */
const OWN_RATIO = 1125 / 360;

type StoreBannerProps = { imageUrl?: string; isPromotionActive?: boolean };

/** Korea pays on the web for less, which the banner says unless a promotion needs the place. */
export function StoreBanner({ imageUrl, isPromotionActive = false }: StoreBannerProps) {
  const { t } = useTranslation();
  const { isKorea } = useCountry();
  const { width } = useWindowDimensions();
  const [ratio, setRatio] = useState(OWN_RATIO);

  if (isKorea && !isPromotionActive)
    return (
      <Touchable label={t('웹에서 비스킷 충전하기.t')} onPress={moveToMirvoWebPayment}>
        <Image aria-hidden source={webPaymentBanner} style={{ width, height: width / OWN_RATIO }} />
      </Touchable>
    );

  return (
    <View style={{ width, height: width / ratio, backgroundColor: MirvoColor.BlackOp05 }}>
      {imageUrl !== undefined && (
        <Image
          aria-hidden
          source={imageUrl}
          onLoad={({ source }) => setRatio(source.width / source.height)}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}
