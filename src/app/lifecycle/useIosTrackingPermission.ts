import { useQuery } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';
import { runtimePermissions } from '@/platform/runtime-permissions';

const trackingPermission = 'ios.permission.APP_TRACKING_TRANSPARENCY';

async function requestTracking(): Promise<boolean> {
  try {
    return (await runtimePermissions.request(trackingPermission)) === 'granted';
  } catch {
    return false;
  }
}

/** Whether other companies' services may follow the user. Only iOS asks; elsewhere nobody has agreed. */
export function useIosTrackingPermission({ enabled = true } = {}) {
  const { data: isAgreeIdfa } = useQuery({
    queryKey: createQueryKey('IosTrackingPermission'),
    queryFn: requestTracking,
    retry: false,
    enabled,
  });
  return { isAgreeIdfa };
}
