import { deviceLinking } from '@/platform/linking';

import type { OpenSheet } from '../sheetController';

export type LocationPermissionOptions = {
  onPrimaryAction?: () => void | Promise<void>;
  onClose?: () => void;
};

/** Leads to the settings where a refused position can be allowed. */
export function useLocationPermissionBottomSheet() {
  const openLocationPermissionBottomSheet: OpenSheet<LocationPermissionOptions> = (
    { onPrimaryAction, onClose },
    host,
  ) =>
    host.open({
      title: '위치 접근 권한이 필요해요',
      description: '설정에서 위치를 허용해주세요',
      primaryButton: {
        label: '설정으로 이동',
        async onPress() {
          await onPrimaryAction?.();
          await deviceLinking.openAppSettings();
          return true;
        },
      },
      secondaryButton: { label: '취소', onPress: () => true },
      onClose,
    });

  return { openLocationPermissionBottomSheet };
}
