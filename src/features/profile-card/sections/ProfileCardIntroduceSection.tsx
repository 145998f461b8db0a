import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { ProfileCardSection } from './ProfileCardSection';

type ProfileCardIntroduceSectionProps = {
  introduction?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** What the person says of themself, in a speech bubble. */
export function ProfileCardIntroduceSection({
  introduction,
  containerStyle,
}: ProfileCardIntroduceSectionProps) {
  const { t } = useTranslation();
  if (!introduction) return null;
  return (
    <ProfileCardSection title={t('자기소개.t')} containerStyle={containerStyle}>
      <View style={styles.bubble}>
        <Typography variant="bigBody1B">{introduction}</Typography>
      </View>
    </ProfileCardSection>
  );
}

const styles = StyleSheet.create({
  bubble: {
    padding: 16,
    borderRadius: 16,
    borderTopLeftRadius: 4,
    backgroundColor: MirvoColor.Gray200,
  },
});
