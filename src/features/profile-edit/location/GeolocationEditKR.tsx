import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useMyProfile } from '@/core/session';
import { useLocationRepository } from '@/ui/hooks/useLocationRepository';

import { ProfileEditScreenTitle } from '../ProfileEditScreenTitle';
import { LocationMapField } from './LocationMapField';
import { useLocationUpdateFlow } from './useLocationUpdateFlow';

/** Each new position is stored at once. */
export function GeolocationEditKR() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { data: myProfile } = useMyProfile();
  const { putLocation } = useLocationRepository();
  const { handleRequestLocation, isLoading } = useLocationUpdateFlow({
    onUpdateCoordinates: (lat, lon) => putLocation({ lat, lon }),
  });

  return (
    <View style={styles.fill}>
      <ProfileEditScreenTitle title={t('어디 근처 친구를 만나고 싶나요?.t')} />
      <View style={[styles.field, { marginBottom: bottom + 16 }]}>
        <LocationMapField
          coords={myProfile?.data.user.location}
          geolocationLabel={myProfile?.data.profile.property.geolocation?.join(' ') ?? ''}
          isLoading={isLoading}
          onPress={handleRequestLocation}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  field: { flex: 1, gap: 8, marginHorizontal: 16 },
});
