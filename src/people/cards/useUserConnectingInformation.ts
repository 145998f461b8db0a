import { useSyncExternalStore } from 'react';

import { isUserConnecting, type UserActivity } from './isUserConnecting';

const ACTIVE_TODAY_MS = 25 * 60 * 60 * 1000;

function readStatus(activity: UserActivity) {
  const { isConnecting, lastActivityExpiredAt, currentTime } = isUserConnecting(activity);
  if (isConnecting) return 'connecting';
  return currentTime - lastActivityExpiredAt < ACTIVE_TODAY_MS ? 'activeToday' : 'away';
}

/** Tells the owner when the person stops being connected. */
function watchEnd(activity: UserActivity, onEnd: () => void) {
  const { isConnecting, lastActivityExpiredAt, currentTime } = isUserConnecting(activity);
  if (!isConnecting) return () => undefined;
  // The last moment still counts as connected.
  const timer = setTimeout(onEnd, lastActivityExpiredAt - currentTime + 1);
  return () => clearTimeout(timer);
}

/** Whether a person is in the app now, or was there within the last day. */
export function useUserConnectingInformation({
  relation,
  lastActivityAt,
  connectingLteStandardSeconds,
}: UserActivity) {
  const activity = { relation, lastActivityAt, connectingLteStandardSeconds };
  const status = useSyncExternalStore(
    (onEnd) => watchEnd(activity, onEnd),
    () => readStatus(activity),
    () => 'away',
  );
  return {
    isConnecting: status === 'connecting',
    isConnectedADayAgo: status === 'activeToday',
  };
}
