import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { GeoPoint } from '@/core/api/records/profile';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { LoadingCard } from './LoadingCard';
import { StaticLocationMap } from './StaticLocationMap';

type LocationMapFieldProps = {
  coords?: GeoPoint;
  geolocationLabel: string;
  isLoading: boolean;
  /** The bar was pressed, to look for the position again. */
  onPress: () => void;
};

/** KR: where the user is, as words and on a map. Fills its parent, which has no padding of its own. */
export function LocationMapField({
  coords,
  geolocationLabel,
  isLoading,
  onPress,
}: LocationMapFieldProps) {
  const { t } = useTranslation();
  return (
    <>
      <Touchable
        label={[geolocationLabel, t('현재 위치로 바꾸기.t')].filter(Boolean).join(', ')}
        aria-busy={isLoading}
        style={({ pressed }) => [styles.bar, pressed && styles.pressed]}
        onPress={onPress}
      >
        <Typography variant="body2Sb" color="mirvo-purple" numberOfLines={1} style={styles.address}>
          {geolocationLabel}
        </Typography>
        <Icon name="MapCurrentLocationGpsActive" size={20} color={MirvoColor.MirvoPurple} />
      </Touchable>
      <StaticLocationMap coords={coords} />
      {isLoading && <LoadingCard />}
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: MirvoColor.Gray200,
  },
  pressed: { opacity: 0.6 },
  address: { flex: 1 },
});
