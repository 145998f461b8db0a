import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { photoText } from '@/ui/tokens/photoText';

export function RatingCardReportButton({ onPress }: { onPress?: () => void }) {
  const { t } = useTranslation();
  const label = t('신고 또는 차단.t');
  return (
    <Touchable
      label={label}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Typography variant="subButtonSb" color="white-op-60" style={photoText}>
        {label}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    width: 160,
    height: 32,
  },
  pressed: { opacity: 0.8 },
});
