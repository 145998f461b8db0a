import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useDataSource } from '@/core/api';
import { LocationMapField } from '@/features/profile-edit/location/LocationMapField';
import { useLocationUpdateFlow } from '@/features/profile-edit/location/useLocationUpdateFlow';
import { SEOUL_CITY_HALL_COORDS } from '@/core/seoulCityHall';

import { ProfileStep } from '../wizard/kit/ProfileStep';
import type { LocationStepProps } from './locationStepProps';

/** A sheet waits until the page has turned. */
const SHEET_DELAY_MS = 600;

export function LocationStepKR({
  isActive = false,
  value,
  coordsValue,
  onChange,
  onNext,
}: LocationStepProps) {
  const { t } = useTranslation();
  const { apiClient } = useDataSource();
  const hasAsked = useRef(false);

  const keepPosition = async (latitude: number, longitude: number) => {
    const body = { lat: latitude, lon: longitude };
    const { data } = await apiClient.profile.postGeolocation(body);
    onChange({
      geolocation: data?.geolocation ?? [],
      coords: { latitude: data?.lat ?? latitude, longitude: data?.lon ?? longitude },
    });
  };

  /** Who doesn't say where they are starts in the middle of Seoul. */
  const keepDefaultPosition = () => {
    const { latitude, longitude } = SEOUL_CITY_HALL_COORDS;
    // The user has been told already that no position was found, and can ask again.
    keepPosition(latitude, longitude).catch(() => undefined);
  };

  const { handleRequestLocation, isLoading } = useLocationUpdateFlow({
    isForegroundRetryEnabled: isActive,
    locationFailureBottomSheetDelay: SHEET_DELAY_MS,
    onUpdateCoordinates: keepPosition,
    onLocationFallback: keepDefaultPosition,
  });

  const askOnce = useEffectEvent(() => {
    if (hasAsked.current) return;
    hasAsked.current = true;
    handleRequestLocation();
  });
  useEffect(() => {
    if (isActive) askOnce();
  }, [isActive]);

  const label = value.join(' ');
  return (
    <View style={styles.page}>
      <ProfileStep.Title title={t('어디 근처 친구를 만나고 싶나요?.t')} />
      <View style={styles.field}>
        <LocationMapField
          coords={coordsValue}
          geolocationLabel={label}
          isLoading={isLoading}
          onPress={handleRequestLocation}
        />
      </View>
      <View style={styles.button}>
        <ProfileStep.PrimaryButton
          label={t('다음.t')}
          disabled={!coordsValue || label === ''}
          loading={isLoading}
          onPress={onNext}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 20, padding: 20, paddingBottom: 12 },
  field: { flex: 1, gap: 8 },
  button: { position: 'absolute', right: 32, bottom: 24, left: 32 },
});
