import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Typography } from '@/ui/components/Typography';

type RatingFrameProps = PropsWithChildren<{
  nickname?: string;
  containerStyle?: StyleProp<ViewStyle>;
}>;

/** Asks how the viewer likes the person, over the answer. */
export function RatingFrame({ nickname = '', containerStyle, children }: RatingFrameProps) {
  const { t } = useTranslation();
  return (
    <View style={[styles.section, containerStyle]}>
      <Typography variant="bigBody1B" align="center" role="heading">
        {t('{{value}}님 어때요?.t', { value: nickname })}
      </Typography>
      {children}
    </View>
  );
}

export function GivenRatingText() {
  const { t } = useTranslation();
  return (
    <Typography variant="body3M" color="black-op-40">
      {t('으로 평가했어요.t')}
    </Typography>
  );
}

const styles = StyleSheet.create({
  section: { alignItems: 'center', gap: 18, paddingHorizontal: 16 },
});
