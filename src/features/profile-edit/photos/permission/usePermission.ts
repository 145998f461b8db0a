import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { useOpenSettings } from '@/ui/hooks/useOpenSettings';
import { useBottomSheet } from '@/ui/sheets';

import { askForPermission, checkPermission, type PermissionStatus } from './checkPermission';
import type { AvailablePermission } from './getPermissionKey';

type PermissionOptions = {
  permission: AvailablePermission;
  /** Only `requestPermission` asks; otherwise the user is also asked once at the start. */
  useManualRequest?: boolean;
};

/** What the user has allowed; looked up anew at each return to the app. */
export function usePermission({ permission, useManualRequest = false }: PermissionOptions) {
  const { t } = useTranslation();
  const { open } = useBottomSheet();
  const openSettings = useOpenSettings();
  const [permissionStatus, setPermissionStatus] = useState<PermissionStatus>();

  const labels = { location: t('위치.t'), camera: t('카메라.t'), photo: t('사진.t') };

  const openSettingsSheet = () =>
    open({
      title: t('{{value}} 접근 권한이 필요해요.t', { value: labels[permission] }),
      description: t('설정에서 권한을 허용해주세요.t'),
      primaryButton: {
        label: t('설정으로 이동.t'),
        async onPress() {
          await openSettings();
          return true;
        },
      },
      secondaryButton: { label: t('취소.t'), onPress: () => true },
    });

  const requestPermission = async (isSheetAllowed = true) => {
    const status = await askForPermission(permission);
    setPermissionStatus(status);
    if (isSheetAllowed && (status === 'blocked' || status === 'denied')) openSettingsSheet();
    return status;
  };

  const refresh = async () => {
    const status = await checkPermission(permission);
    setPermissionStatus(status);
    return status;
  };

  const start = useRef(async () => {
    const status = await refresh();
    if (!useManualRequest && status === 'denied') await requestPermission();
  });
  useEffect(() => void start.current(), []);
  useAppForegroundBackground({ onForeground: () => void refresh() });

  return {
    permissionStatus,
    isGranted: permissionStatus === 'granted' || permissionStatus === 'limited',
    requestPermission,
    refresh,
  };
}
