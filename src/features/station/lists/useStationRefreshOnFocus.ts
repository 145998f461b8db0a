import { useQueryClient } from '@tanstack/react-query';
import { useFocusEffect } from 'expo-router';
import { useCallback, useLayoutEffect, useRef } from 'react';

import { createQueryKey } from '@/core/api';

import type { StationListName, StationMoreListName } from './stationLists';

/** Reloads lists whenever the user comes back to their screen. At first they load by themselves. */
export function useStationRefreshOnFocus(
  names: readonly (StationListName | StationMoreListName)[],
) {
  const queryClient = useQueryClient();
  const hadFocus = useRef(false);
  const latestNames = useRef(names);
  useLayoutEffect(() => {
    latestNames.current = names;
  });

  useFocusEffect(
    useCallback(() => {
      if (hadFocus.current) {
        for (const name of latestNames.current) {
          void queryClient.refetchQueries({
            queryKey: createQueryKey(name),
            stale: true,
            type: 'active',
          });
        }
      }
      hadFocus.current = true;
    }, [queryClient]),
  );
}
