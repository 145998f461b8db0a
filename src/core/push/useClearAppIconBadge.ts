import { useEffect } from 'react';

import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { systemNotifications } from '@/platform/notifications';

function clearBadge() {
  // A badge that stays is no fault the user could mend.
  systemNotifications.clearBadge().catch(() => undefined);
}

/** Whoever looks at the app has seen what its icon counted. */
export function useClearAppIconBadge(): void {
  useEffect(clearBadge, []);
  useAppForegroundBackground({ onForeground: clearBadge });
}
