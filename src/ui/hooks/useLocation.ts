import { useRef } from 'react';

import { userEvent } from '@/core/analytics';
import { deviceLocation, type PositionFix } from '@/platform/location';

import { useLocationPermission } from './useLocationPermission';
import { withinTimeLimit } from './withinTimeLimit';

export type LocationFailure = 'gpsNotOn' | 'permissionNotOn' | 'locationUnavailable';

type LocationCallbacks = {
  onPosition: (position: PositionFix) => void;
  onFailure: (failure: LocationFailure) => void;
};

/** Indoors a phone can look for its position without end. */
const POSITION_TIME_LIMIT = 30_000;

async function orNothing<T>(work: () => Promise<T>): Promise<T | undefined> {
  try {
    return await withinTimeLimit(work(), POSITION_TIME_LIMIT);
  } catch {
    return undefined;
  }
}

/** One fix of the device's position at a time. */
export function useLocation({ isRequest = true }: { isRequest?: boolean } = {}) {
  const { isAgreeLocationPermission, refetchLocationPermission } = useLocationPermission({
    isRequest,
  });
  const isBusy = useRef(false);

  const findPosition = async (): Promise<PositionFix | LocationFailure> => {
    const isServiceOn = await orNothing(deviceLocation.isServiceOn);
    if (isServiceOn === undefined) return 'locationUnavailable';
    if (!isServiceOn) return 'gpsNotOn';
    const { data: isAgreed = false } = await refetchLocationPermission();
    userEvent.putUserProperties({ is_agree_location_permission: isAgreed });
    if (!isAgreed) return 'permissionNotOn';
    return (await orNothing(deviceLocation.getPosition)) ?? 'locationUnavailable';
  };

  /** Ends with one callback; a call is ignored while an earlier one of the same holder runs. */
  const getLocation = async ({ onPosition, onFailure }: LocationCallbacks) => {
    if (isBusy.current) return;
    isBusy.current = true;
    const result = await findPosition().finally(() => {
      isBusy.current = false;
    });
    if (typeof result === 'string') onFailure(result);
    else onPosition(result);
  };

  return { isAgreeLocationPermission, getLocation };
}
