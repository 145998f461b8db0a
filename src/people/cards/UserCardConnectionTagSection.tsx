import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Chip } from '@/ui/components/Chip';

import type { UserActivity } from './isUserConnecting';
import { useUserConnectingInformation } from './useUserConnectingInformation';

type UserCardConnectionTagSectionProps = UserActivity & {
  size?: 'small';
  containerStyle?: StyleProp<ViewStyle>;
};

const sizes = { small: { height: 24, paddingHorizontal: 6, borderRadius: 6 } };

/** Marks a person who is in the app now or was today. */
export function UserCardConnectionTagSection({
  size = 'small',
  containerStyle,
  ...activity
}: UserCardConnectionTagSectionProps) {
  const { t } = useTranslation();
  const { isConnecting, isConnectedADayAgo } = useUserConnectingInformation(activity);
  if (!isConnecting && !isConnectedADayAgo) return null;
  return (
    <View style={[styles.row, containerStyle]}>
      <Chip
        label={isConnecting ? t('접속 중.t') : t('오늘 접속.t')}
        leftIcon={<View style={styles.light} />}
        containerStyle={sizes[size]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', pointerEvents: 'none' },
  light: { width: 8, height: 8, marginRight: 5, borderRadius: 4, backgroundColor: '#00BA5C' },
});
