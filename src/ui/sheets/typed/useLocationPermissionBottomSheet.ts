import { useTranslation } from 'react-i18next';

import { useOpenSettings } from '@/ui/hooks/useOpenSettings';

import type { OpenSheet } from '../sheetController';

export type LocationPermissionOptions = {
  onPrimaryAction?: () => void | Promise<void>;
  onClose?: () => void;
};

/** Leads to the settings where a refused position can be allowed. */
export function useLocationPermissionBottomSheet() {
  const { t } = useTranslation();
  const openSettings = useOpenSettings();

  const openLocationPermissionBottomSheet: OpenSheet<LocationPermissionOptions> = (
    { onPrimaryAction, onClose },
    host,
  ) =>
    host.open({
      title: t('위치 접근 권한이 필요해요.t'),
      description: t('설정에서 위치를 허용해주세요.t'),
      primaryButton: {
        label: t('설정으로 이동.t'),
        async onPress() {
          await onPrimaryAction?.();
          await openSettings();
          return true;
        },
      },
      secondaryButton: { label: t('취소.t'), onPress: () => true },
      onClose,
    });

  return { openLocationPermissionBottomSheet };
}
