import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Typography } from '@/ui/components/Typography';

import { MbtiSignUpReviewCard } from './MbtiSignUpReviewCard';
import { signUpReviews } from './signUpReviews';

export function MbtiSignUpReviews() {
  const { t } = useTranslation();
  return (
    <View style={styles.block}>
      <Typography variant="titleB" align="center" role="heading">
        {t('톨반의 생생한 후기.t')}
      </Typography>
      {signUpReviews.map(({ author, textKey }, index) => (
        <MbtiSignUpReviewCard
          key={textKey}
          author={author}
          text={t(textKey)}
          side={index % 2 === 0 ? 'left' : 'right'}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 24, marginTop: 40, paddingHorizontal: 16 },
});
