import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { useLocation, type LocationFailure } from '@/ui/hooks/useLocation';
import { useTagNotification } from '@/ui/overlays';
import { useOwnSheet } from '@/ui/sheets/useOwnSheet';
import type { PositionFix } from '@/platform/location';

import { openIntent, type SettingsAction } from './openIntent';

type LocationUpdateFlow = {
  /** Coming back to the app may repeat the request. */
  isForegroundRetryEnabled?: boolean;
  /** Wait before the sheet that explains a failure, in milliseconds. */
  locationFailureBottomSheetDelay?: number;
  /** Stores the position. */
  onUpdateCoordinates: (latitude: number, longitude: number) => Promise<unknown>;
  /** No position can be had, or the user gave up. */
  onLocationFallback?: () => void;
};

type Guide = { title: string; description: string; action: SettingsAction };

/** Asks the device where it is, hands that on and leads the user past what is in the way. */
export function useLocationUpdateFlow({
  isForegroundRetryEnabled = true,
  locationFailureBottomSheetDelay = 0,
  onUpdateCoordinates,
  onLocationFallback,
}: LocationUpdateFlow) {
  const { t } = useTranslation();
  const { open: openToast } = useTagNotification();
  const { open: openSheet, close: closeGuide } = useOwnSheet();
  const { isAgreeLocationPermission, getLocation } = useLocation();
  const [isLoading, setIsLoading] = useState(false);
  const isRunning = useRef(false);
  const hasOpenedSettings = useRef(false);
  const waitingSheet = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(waitingSheet.current), []);

  const setRunning = (next: boolean) => {
    isRunning.current = next;
    setIsLoading(next);
  };

  const guides: Record<Exclude<LocationFailure, 'locationUnavailable'>, Guide> = {
    permissionNotOn: {
      title: t('위치 접근 권한이 필요해요.t'),
      description: t('설정에서 위치를 허용해주세요.t'),
      action: 'openAppSettings',
    },
    gpsNotOn: {
      title: t('GPS를 켜주세요.t'),
      description: t('나와 가까운 친구를 추천하기 위해 필요해요.t'),
      action: 'openLocationSettings',
    },
  };

  const openGuide = ({ title, description, action }: Guide) =>
    openSheet({
      title,
      description,
      preventClosingUnlessClickButton: true,
      primaryButton: {
        label: t('설정으로 이동.t'),
        async onPress() {
          hasOpenedSettings.current = true;
          if (!(await openIntent(action))) {
            openToast({
              type: 'warn',
              message: t('브라우저의 사이트 설정에서 권한을 바꿀 수 있어요.t'),
            });
          }
          return true;
        },
      },
      secondaryButton: {
        label: t('취소.t'),
        onPress() {
          onLocationFallback?.();
          return true;
        },
      },
    });

  const handlePosition = async ({ coords }: PositionFix) => {
    // What was in the way is no longer, and its "cancel" would replace the position.
    clearTimeout(waitingSheet.current);
    closeGuide();
    try {
      await onUpdateCoordinates(coords.latitude, coords.longitude);
      openToast({ type: 'positive', message: t('위치가 업데이트되었어요.t') });
    } catch {
      openToast({ type: 'negative', message: t('위치 업데이트에 실패했어요.t') });
    }
    setRunning(false);
  };

  const handleFailure = (failure: LocationFailure) => {
    setRunning(false);
    if (failure === 'locationUnavailable') {
      openToast({ type: 'negative', message: t('일시적인 오류가 발생했어요.t') });
      onLocationFallback?.();
      return;
    }
    clearTimeout(waitingSheet.current);
    waitingSheet.current = setTimeout(
      () => openGuide(guides[failure]),
      locationFailureBottomSheetDelay,
    );
  };

  /** Ignored while an earlier request runs. */
  const handleRequestLocation = () => {
    if (isRunning.current) return;
    setRunning(true);
    void getLocation({
      onPosition: (position) => void handlePosition(position),
      onFailure: handleFailure,
    });
  };

  useAppForegroundBackground({
    enabled: isForegroundRetryEnabled,
    onForeground() {
      if (isAgreeLocationPermission === true && !hasOpenedSettings.current) return;
      hasOpenedSettings.current = false;
      handleRequestLocation();
    },
  });

  return { handleRequestLocation, isLoading };
}
