import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';

type ProfileCardPhoneVerificationSectionProps = { containerStyle?: StyleProp<ViewStyle> };

/** Nobody gets into the app without a number, so the line stands on every card. */
export function ProfileCardPhoneVerificationSection({
  containerStyle,
}: ProfileCardPhoneVerificationSectionProps) {
  const { t } = useTranslation();
  return (
    <View style={[styles.row, containerStyle]}>
      <Icon name="PhoneGreen" size={16} color="#3074EC" />
      <Typography variant="caption1LinkSb" color="black-op-40">
        {t('전화번호 인증 완료.t')}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
});
