import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { useDataSource } from '@/core/api';
import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { useSession } from '@/core/session';
import { useBottomSheet } from '@/ui/sheets';

import { contradicts, notSuspended, takeProbe, takeSignal } from './suspension/communitySuspension';
import { useCommunitySuspensionQuery } from './useCommunitySuspensionQuery';

/**
 * Whether the server bars the user from the community. It says so by refusing calls; each time the
 * screen comes to the front it is asked anew.
 */
export function useCommunitySuspensionState() {
  const { apiClient } = useDataSource();
  const { hasCommunityProfile = false } = useSession();
  const { forceClose, getSheetId } = useBottomSheet();
  const [held, setHeld] = useState(notSuspended);
  const [focusNonce, setFocusNonce] = useState(0);
  const isSheetReserved = useRef(false);
  const sheetId = useRef<number>(undefined);
  const probe = useCommunitySuspensionQuery({ enabled: hasCommunityProfile });
  const { refetch } = probe;

  const known = takeProbe(held, probe);
  if (known !== held) setHeld(known);
  const { isSuspended } = known.suspension;

  useEffect(() => {
    apiClient.onFeatureSuspended((info) =>
      setHeld((current) => takeSignal(current, info, Date.now())),
    );
  }, [apiClient]);

  /** Once the member has closed it, a sheet that shows is somebody else's. */
  const isBottomSheetOpen = () => sheetId.current !== undefined && getSheetId() === sheetId.current;

  const endSheet = useEffectEvent(() => {
    if (!isSheetReserved.current) return;
    isSheetReserved.current = false;
    if (isBottomSheetOpen()) forceClose();
  });
  useEffect(() => {
    if (!isSuspended) endSheet();
  }, [isSuspended]);

  useFocusEffect(
    useCallback(() => {
      isSheetReserved.current = false;
      setFocusNonce((count) => count + 1);
      if (hasCommunityProfile) void refetch({ cancelRefetch: false });
    }, [hasCommunityProfile, refetch]),
  );

  useAppForegroundBackground({
    enabled: hasCommunityProfile,
    onForeground: () => void refetch(),
  });

  return {
    suspension: known.suspension,
    isSuspensionConfirmed: !probe.isFetching && !contradicts(probe, known),
    focusNonce,
    /** True for the first caller after the screen came to the front: it opens the sheet. */
    reserveBottomSheet: () => {
      const isFirst = !isSheetReserved.current;
      isSheetReserved.current = true;
      return isFirst;
    },
    /** To be called when that sheet has opened. */
    rememberBottomSheet: () => {
      sheetId.current = getSheetId();
    },
    isBottomSheetOpen,
  };
}
