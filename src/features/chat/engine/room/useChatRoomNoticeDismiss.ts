import { useEffect, useState } from 'react';

import { getStoredObject, setStoredObject } from '@/core/storage';

/** When each notice was dismissed, in milliseconds since the epoch. */
type Dismissals = Record<string, number>;

/** Remembers on the device, for a while, that the user has dismissed a notice. */
export function useChatRoomNoticeDismiss(storageKey: string, timeToLiveMs: number, id?: string) {
  const [dismissed, setDismissed] = useState(false);

  useEffect(() => {
    if (id === undefined) return undefined;
    let isCurrent = true;
    void getStoredObject<Dismissals>(storageKey).then((dismissals) => {
      const at = dismissals?.[id];
      if (isCurrent && at !== undefined && Date.now() - at < timeToLiveMs) setDismissed(true);
    });
    return () => {
      isCurrent = false;
    };
  }, [storageKey, timeToLiveMs, id]);

  const dismiss = async () => {
    if (id === undefined) return;
    const dismissals = await getStoredObject<Dismissals>(storageKey);
    // A full device only means that the notice comes back at the next opening.
    await setStoredObject(storageKey, { ...dismissals, [id]: Date.now() }).catch(() => undefined);
    setDismissed(true);
  };

  return { dismissed, dismiss };
}
