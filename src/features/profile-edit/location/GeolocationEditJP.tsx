import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { MyProfileProperty } from '@/core/api/records/profile';
import { useMyProfile } from '@/core/session';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { MirvoColor } from '@/ui/tokens/colors';

import { useFieldSaving } from '../useFieldSaving';
import { ProfileEditScreenTitle } from '../ProfileEditScreenTitle';
import { AreaOfActivityForm } from './AreaOfActivityForm';
import { LoadingCard } from './LoadingCard';

const noAreas = {};

/** The choice counts once it has been confirmed. */
export function GeolocationEditJP() {
  const { data: myProfile } = useMyProfile();
  const property = myProfile?.data.profile.property;
  if (!property) return <LoadingCard />;
  return <AreaEditor stored={property} areas={myProfile.meta?.resource.location ?? noAreas} />;
}

type AreaEditorProps = { stored: MyProfileProperty; areas: Record<string, readonly string[]> };

function AreaEditor({ stored, areas }: AreaEditorProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { save, isSaving } = useFieldSaving(t('활동 지역.t'));
  const [geolocation, setGeolocation] = useState(stored.geolocation ?? []);
  const [isLocationVisible, setIsLocationVisible] = useState(stored.isLocationVisible ?? false);

  return (
    <View style={styles.fill}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <ProfileEditScreenTitle
          title={t('회원님의 활동 지역을 알려주세요.t')}
          description={t('원하지 않으면 정확한 주소는 공개되지 않아요.t')}
        />
        <View style={styles.form}>
          <AreaOfActivityForm
            locationResource={areas}
            geolocation={geolocation}
            isLocationVisible={isLocationVisible}
            onChangeGeolocation={setGeolocation}
            onChangeIsLocationVisible={setIsLocationVisible}
          />
        </View>
      </ScrollView>
      <View style={styles.bar}>
        <LinearGradient
          colors={['rgba(255, 255, 255, 0)', MirvoColor.PureWhite]}
          style={styles.fade}
        />
        <View style={[styles.buttonRow, { paddingBottom: bottom + 8 }]}>
          <MirvoButton
            size="large"
            loadingIndicatorVisible={isSaving}
            onPress={() => save({ geolocation, isLocationVisible })}
          >
            {t('완료.t')}
          </MirvoButton>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingBottom: 128 },
  form: { paddingHorizontal: 16 },
  bar: { position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'box-none' },
  fade: { height: 32, pointerEvents: 'none' },
  buttonRow: { paddingTop: 8, paddingHorizontal: 16, backgroundColor: MirvoColor.PureWhite },
});
