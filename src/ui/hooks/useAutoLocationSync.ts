import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

import { getDistance } from '@/core/getDistance';
import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import type { PositionFix } from '@/platform/location';

import { getStoredLocation } from './storedLocation';
import { useLocation } from './useLocation';
import { useLocationRepository } from './useLocationRepository';
import { useSetting } from './useSetting';

/** Metres below which the user counts as being where they were. */
const MOVED_DISTANCE = 100;
const ONE_HOUR = 3_600_000;

const nowhere = { latitude: 0, longitude: 0 };
const ignore = () => undefined;

/** Keeps the profile's location current while the main tabs are open, if the user wants that. */
export function useAutoLocationSync(): void {
  const queryClient = useQueryClient();
  const { setting } = useSetting();
  const { putLocation } = useLocationRepository();
  const { isAgreeLocationPermission, getLocation } = useLocation({ isRequest: false });
  const leftAt = useRef<number | undefined>(undefined);
  const isWanted = Boolean(setting?.syncLocation && isAgreeLocationPermission);

  const onPosition = ({ coords }: PositionFix) => {
    const stored = getStoredLocation(queryClient) ?? nowhere;
    const distance = getDistance(
      stored.latitude,
      stored.longitude,
      coords.latitude,
      coords.longitude,
    );
    if (distance < MOVED_DISTANCE) return;
    // A refused location is sent again with the next fix.
    putLocation({ lat: coords.latitude, lon: coords.longitude }).catch(ignore);
  };

  const sync = () => {
    if (isWanted) void getLocation({ onPosition, onFailure: ignore });
  };

  const onWish = useEffectEvent(sync);
  useEffect(() => onWish(), [isWanted]);

  useAppForegroundBackground({
    onBackground: () => {
      leftAt.current = Date.now();
    },
    onForeground: () => {
      if (leftAt.current !== undefined && Date.now() - leftAt.current >= ONE_HOUR) sync();
      leftAt.current = undefined;
    },
  });
}
