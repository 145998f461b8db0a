import { useEffect, useEffectEvent } from 'react';

import { userEvent, type UserEventTargetName } from '@/core/analytics';

/** Logs once that the screen is seen. */
export function useViewLog(event: string, ...targets: UserEventTargetName[]): void {
  const log = useEffectEvent(() => userEvent.log(event, {}, targets));
  useEffect(() => log(), []);
}
