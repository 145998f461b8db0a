import { useAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useDeeplink } from '@/app/deeplink/DeeplinkProvider';
import type { MaintenanceStatus } from '@/core/api/records/configuration';
import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { openingLink } from '@/platform/opening-link';
import { setStatusBar } from '@/platform/status-bar';
import { updateRuntime } from '@/platform/updates';
import { Typography } from '@/ui/components/Typography';
import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

import { systemAtoms } from './maintenanceAtom';
import { useMaintenance } from './useMaintenance';

/** Waits for the end of the maintenance and then starts the app afresh. */
export function MaintenanceView() {
  const { t } = useTranslation();
  const { initialDeeplinkUrl } = useDeeplink();
  const [{ duration }, setMaintenance] = useAtom(systemAtoms.maintenance);
  const { data: status, dataUpdatedAt, refetch } = useMaintenance({ enabled: true });

  // The screen before may have been dark, and whoever follows the route is down too.
  useEffect(() => setStatusBar({ barStyle: { style: 'dark-content' } }), []);

  useAppForegroundBackground({ onForeground: () => void refetch() });

  const follow = useEffectEvent(({ description, inMaintenance }: MaintenanceStatus) => {
    if (description) setMaintenance({ isActive: true, duration: description });
    // A restart that fails leaves this screen up; the next poll tries again.
    if (inMaintenance === false) {
      if (initialDeeplinkUrl) openingLink.keep();
      void updateRuntime.reload().catch(() => undefined);
    }
  });

  useEffect(() => {
    if (status) follow(status);
  }, [status, dataUpdatedAt]);

  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <View style={styles.content}>
        <Illustration type="Maintenance" style={styles.picture} />
        <Typography variant="titleB" align="center" role="heading">
          {t('서비스 점검 안내.t')}
        </Typography>
        <Typography variant="bigBody3M" align="center">
          {t(
            '톨반 이용에 불편을 드려 죄송합니다\n\n현재 더 나은 서비스 제공을 위해 시스템 작업을 진행하고 있습니다.t',
          )}
        </Typography>
        {Boolean(duration) && (
          <Typography variant="body3M" color="black-op-40" align="center">
            {t('일시 : {{value}}.t', { value: duration })}
          </Typography>
        )}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: MirvoColor.White },
  content: { alignItems: 'center', gap: 16, paddingHorizontal: 24, paddingTop: 80 },
  picture: { width: 120, height: 120 },
});
