import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import type { PropsWithChildren } from 'react';

import { useDataSource } from '@/core/api';
import { useSplash } from '@/core/splash/useSplash';

import { systemAtoms } from './maintenanceAtom';
import { MaintenanceView } from './MaintenanceView';

/** Takes the whole app down, from the first answer that reports maintenance until its end. */
export function MaintenanceBlocker({ children }: PropsWithChildren) {
  const { apiClient } = useDataSource();
  const { hideSplash, isSplashFinished } = useSplash();
  const { isActive } = useAtomValue(systemAtoms.maintenance);
  const setMaintenance = useSetAtom(systemAtoms.maintenance);

  useEffect(() => {
    apiClient.onSystemError((duration) => setMaintenance({ isActive: true, duration }));
  }, [apiClient, setMaintenance]);

  useEffect(() => {
    if (isSplashFinished) hideSplash();
  }, [isSplashFinished, hideSplash]);

  return isActive ? <MaintenanceView /> : children;
}
