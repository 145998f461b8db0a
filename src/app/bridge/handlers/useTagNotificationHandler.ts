import { useTagNotification } from '@/ui/overlays';

import type { BridgeHandlers } from '../types';

export function useTagNotificationHandler() {
  const { open } = useTagNotification();
  return {
    TAG_NOTIFICATION_OPEN: ({ data }) => open(data),
  } satisfies Partial<BridgeHandlers>;
}
