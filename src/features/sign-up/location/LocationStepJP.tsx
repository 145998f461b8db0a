import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';

import { profileResourceJa } from '@/core/profile/resource/qnaTestResultMetadata';
import { useMyProfile } from '@/core/session';
import { AreaOfActivityForm } from '@/features/profile-edit/location';

import { ProfileStep } from '../wizard/kit/ProfileStep';
import type { LocationStepProps } from './LocationStep';

export function LocationStepJP({
  isActive,
  value,
  isLocationVisible,
  onChange,
  onNext,
}: LocationStepProps) {
  const { t } = useTranslation();
  const { data: myProfile } = useMyProfile({ enabled: true, retry: false });
  // Until the profile is created the server may have none to send, and nobody could go on from here.
  const places = myProfile?.meta?.resource.location ?? profileResourceJa.data.location ?? {};

  const [prefecture, city] = value;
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
          geolocation={value}
          isLocationVisible={isLocationVisible}
          isActive={isActive}
          onChangeGeolocation={(geolocation) => onChange({ geolocation, isLocationVisible })}
          onChangeIsLocationVisible={(isVisible) =>
            onChange({ geolocation: value, isLocationVisible: isVisible })
          }
        />
      </ScrollView>
    </ProfileStep>
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: 16 } });
