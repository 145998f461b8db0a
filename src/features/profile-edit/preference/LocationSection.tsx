import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { userEvent } from '@/core/analytics';
import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { MirvoCell } from '@/ui/components/MirvoCell';
import { QueryView } from '@/ui/components/QueryView';
import { SwitchCell } from '@/ui/components/SwitchCell';
import { Typography } from '@/ui/components/Typography';
import { useLocation } from '@/ui/hooks/useLocation';
import { useLocationPermission } from '@/ui/hooks/useLocationPermission';
import { useLocationPermissionGuide } from '@/ui/hooks/useLocationPermissionGuide';
import { useLocationRepository } from '@/ui/hooks/useLocationRepository';
import { useSetting } from '@/ui/hooks/useSetting';
import { Icon } from '@/ui/icons/Icon';
import { useTagNotification } from '@/ui/overlays';
import { LoadingModal } from '@/ui/overlays/LoadingModal';
import { MirvoColor } from '@/ui/tokens/colors';

type LocationSectionProps = { address: string; userId: number };

/** KR: where the user is, and whether the app follows. */
export function LocationSection(props: LocationSectionProps) {
  const { settingQuery } = useSetting({ enabled: true });
  if (!props.address) return null;
  return (
    <View style={settingQuery.isError && styles.failure}>
      <QueryView query={settingQuery}>
        {({ syncLocation }) =>
          syncLocation === undefined ? null : <LocationRows {...props} isFollowing={syncLocation} />
        }
      </QueryView>
    </View>
  );
}

function LocationRows({
  address,
  userId,
  isFollowing,
}: LocationSectionProps & { isFollowing: boolean }) {
  const { t } = useTranslation();
  const { open } = useTagNotification();
  const openLocationPermission = useLocationPermissionGuide();
  const { updateSetting } = useSetting();
  const { isAgreeLocationPermission = false, refetchLocationPermission } = useLocationPermission({
    enabled: true,
  });
  const { getLocation } = useLocation();
  const { putLocation } = useLocationRepository();
  const [isLocating, setIsLocating] = useState(false);

  const checkPermission = () => void refetchLocationPermission();
  useAppForegroundBackground({ onForeground: checkPermission });

  const store = async (lat: number, lon: number) => {
    try {
      await putLocation({ lat, lon });
      open({ type: 'positive', message: t('위치가 업데이트되었어요.t') });
      checkPermission();
    } catch {
      open({ type: 'negative', message: t('위치 업데이트에 실패했어요.t') });
    }
    setIsLocating(false);
  };

  const refreshLocation = async () => {
    setIsLocating(true);
    await getLocation({
      onPosition: ({ coords }) => void store(coords.latitude, coords.longitude),
      onFailure: () => {
        setIsLocating(false);
        openLocationPermission();
      },
    });
  };

  const changeSync = (value: boolean) => {
    if (!isAgreeLocationPermission) return openLocationPermission();
    // A refusal has been told by then, and the switch has flipped back.
    updateSetting({ type: 'syncLocation', value }).catch(() => undefined);
    userEvent.updateUserProperties(String(userId), { is_agree_sync_location: value });
    if (value) void refreshLocation();
  };

  return (
    <View>
      <MirvoCell
        title={t('위치.t')}
        value={address}
        RightComponet={
          <View style={styles.value}>
            <Typography variant="bigBody2Sb" color="mirvo-purple" style={styles.address}>
              {address}
            </Typography>
            <Icon name="MapCurrentLocationGpsActive" size={20} color={MirvoColor.MirvoPurple} />
          </View>
        }
        onPress={refreshLocation}
      />
      <SwitchCell
        title={t('자동 위치 업데이트.t')}
        caption={t('최근 앱을 사용한 위치에서 주변 친구를 추천해 드려요.t')}
        value={isAgreeLocationPermission && isFollowing}
        onChangeValue={changeSync}
      />
      <LoadingModal visible={isLocating} />
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { minHeight: 240 },
  value: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  address: { flexShrink: 1 },
});
