import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';

import { useTitleWidth } from './useTitleWidth';

type ProfileEditLocationItemHiddenProps = { title: string; address: string; onPress: () => void };

/** JP: the place of a user who hides the city; only they themselves still see it. */
export function ProfileEditLocationItemHidden({
  title,
  address,
  onPress,
}: ProfileEditLocationItemHiddenProps) {
  const { t } = useTranslation();
  const titleWidth = useTitleWidth();
  const [region = '', city] = address.split(' ');
  return (
    <View style={styles.row}>
      <Typography variant="bigBody3M" style={{ width: titleWidth }}>
        {title}
      </Typography>
      <Touchable
        label={[title, address, t('시·구 비공개#상태.t')].join(', ')}
        onPress={onPress}
        style={({ pressed }) => [styles.value, pressed && styles.pressed]}
      >
        <View style={styles.address}>
          <Typography
            variant="bigBody1B"
            color="mirvo-purple"
            numberOfLines={1}
            style={styles.region}
          >
            {region}
          </Typography>
          {city !== undefined && (
            <Typography
              variant="bigBody1B"
              color="black-op-20"
              numberOfLines={1}
              style={styles.city}
            >
              {city}
            </Typography>
          )}
        </View>
        <Typography variant="caption1M" color="black-op-40">
          {t('시·구 비공개#상태.t')}
        </Typography>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 66, paddingHorizontal: 16 },
  value: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  address: { flexDirection: 'row', gap: 4 },
  region: { flexShrink: 0 },
  city: { flexShrink: 1 },
});
