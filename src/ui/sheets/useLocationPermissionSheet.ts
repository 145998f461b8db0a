import { useTranslation } from 'react-i18next';

import { useOpenSettings } from '@/ui/hooks/useOpenSettings';

import type { BottomSheetOption } from './bottomSheetOption';

type LocationPermissionOptions = {
  onPrimaryAction?: () => void | Promise<void>;
  onClose?: () => void;
};

/** The sheet that leads to the settings where a refused position can be allowed. */
export function useLocationPermissionSheet() {
  const { t } = useTranslation();
  const openSettings = useOpenSettings();

  return ({ onPrimaryAction, onClose }: LocationPermissionOptions = {}): BottomSheetOption => ({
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
}
