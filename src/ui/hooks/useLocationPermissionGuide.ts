import { useEffect } from 'react';

import { useLocationPermissionSheet } from '@/ui/sheets/useLocationPermissionSheet';
import { useOwnSheet } from '@/ui/sheets/useOwnSheet';

import { useLocationPermission } from './useLocationPermission';

/** Opens the sheet that leads to the settings. It goes once the app may know where the user is. */
export function useLocationPermissionGuide(): () => void {
  const describe = useLocationPermissionSheet();
  const { isAgreeLocationPermission } = useLocationPermission();
  const { open, close } = useOwnSheet();
  useEffect(() => {
    if (isAgreeLocationPermission) close();
  }, [isAgreeLocationPermission, close]);
  return () => open(describe());
}
