import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { ProfileAvatar } from '@/ui/components/ProfileAvatar';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

/** Explains the badge beside the person's name. */
export function VerifiedPerson({ imageUrl }: { imageUrl?: string }) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <View>
        <ProfileAvatar
          uri={imageUrl}
          size={48}
          borderWidth={StyleSheet.hairlineWidth}
          borderColor={MirvoColor.BlackOp10}
        />
        <Icon name="VerifiedCheckBadge" size={20} style={styles.badge} />
      </View>
      <Typography variant="bigBody3M" style={styles.text}>
        {t('페이스 인증 완료.t')}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, paddingBottom: 24 },
  badge: { position: 'absolute', right: -4, bottom: -2 },
  text: { flexShrink: 1 },
});
