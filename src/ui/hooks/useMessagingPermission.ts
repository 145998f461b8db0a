import { useQuery } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';
import { permissions } from '@/platform/permissions';

async function loadPermission(): Promise<boolean> {
  try {
    const answer = await permissions.check('notification');
    return answer === 'granted' || (await permissions.request('notification')) === 'granted';
  } catch {
    return false;
  }
}

/** Whether the app may show notifications. Loading asks the user for as long as the answer isn't yes. */
export function useMessagingPermission({ enabled = false }: { enabled?: boolean } = {}) {
  const { data, refetch } = useQuery({
    queryKey: createQueryKey('NotificationPermission'),
    queryFn: loadPermission,
    enabled,
    // Closing the prompt gives the window its focus back, and would bring up the next one.
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
  });
  return { isAgreeNotificationPermission: data, refetchMessagingPermission: refetch };
}
