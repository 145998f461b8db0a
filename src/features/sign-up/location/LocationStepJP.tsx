import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';

import { profileResourceJa } from '@/core/profile/resource/qnaTestResultMetadata';
import { useMyProfile } from '@/core/session';
import { AreaOfActivityForm } from '@/features/profile-edit/location/AreaOfActivityForm';

import { ProfileStep } from '../wizard/kit/ProfileStep';
import { keepKnownArea } from './keepKnownArea';
import type { LocationStepProps } from './locationStepProps';

const noPlaces = {};

export function LocationStepJP({
  isActive,
  value,
  isLocationVisible,
  onChange,
  onNext,
}: LocationStepProps) {
  const { t } = useTranslation();
  const { data: myProfile, isLoading } = useMyProfile({ enabled: true, retry: false });
  // Until the profile is created the server may have none to send, and nobody could go on from here.
  const usualPlaces = isLoading ? undefined : profileResourceJa.data.location;
  const places = myProfile?.meta?.resource.location ?? usualPlaces ?? noPlaces;

  const area = keepKnownArea(value, places);
  const [prefecture, city] = area;
  return (
    <ProfileStep
      title={t('회원님의 활동 지역을 알려주세요.t')}
      description={t('원하지 않으면 정확한 주소는 공개되지 않아요.t')}
      descriptionColor="black-op-40"
      descriptionVariant="body4"
      bottom={
        <ProfileStep.PrimaryButton
          label={t('다음.t')}
          disabled={!prefecture || !city}
          onPress={onNext}
        />
      }
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        <AreaOfActivityForm
          locationResource={places}
          geolocation={area}
          isLocationVisible={isLocationVisible}
          isActive={isActive}
          onChangeGeolocation={(geolocation) => onChange({ geolocation, isLocationVisible })}
          onChangeIsLocationVisible={(isVisible) =>
            onChange({ geolocation: area, isLocationVisible: isVisible })
          }
        />
      </ScrollView>
    </ProfileStep>
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: 16 } });
