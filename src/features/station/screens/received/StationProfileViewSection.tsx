import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { ProfileAvatar } from '@/ui/components/ProfileAvatar';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';

import { ConnectingDot } from '../parts/ConnectingDot';
import { STATION_ROW } from '../rows/stationRow';

type StationProfileViewSectionProps = {
  /** The latest visitor's name. */
  title: string;
  othersCount: number;
  isConnecting: boolean;
  description: string;
  profileImage: string;
  onPress: () => void;
};

/** Everybody who has seen the user's profile, in one row. */
export function StationProfileViewSection({
  title,
  othersCount,
  isConnecting,
  description,
  profileImage,
  onPress,
}: StationProfileViewSectionProps) {
  const { t } = useTranslation();
  const suffix = othersCount > 0 ? t('님 외 {{value}}명.t', { value: othersCount }) : t('님.t');
  return (
    <Touchable
      label={`${title}${suffix}`}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View>
        <ProfileAvatar uri={profileImage} size={STATION_ROW.PHOTO_SIZE} />
        {isConnecting && (
          <View style={styles.dot}>
            <ConnectingDot />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Typography variant="bigBody2Sb" numberOfLines={1} style={styles.name}>
            {title}
          </Typography>
          <Typography variant="bigBody2Sb" style={styles.suffix}>
            {suffix}
          </Typography>
        </View>
        <Typography color="black-op-40">{description}</Typography>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: STATION_ROW.INSET,
    marginHorizontal: STATION_ROW.INSET,
  },
  pressed: { opacity: 0.6 },
  dot: { position: 'absolute', right: 0, bottom: 0 },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row' },
  name: { flexShrink: 1 },
  suffix: { flexShrink: 0 },
});
