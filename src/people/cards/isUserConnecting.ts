import type { RelationType } from '@/core/api/records/person';
import { parseServerTime } from '@/core/dates/serverTime';

const STANDARD_SECONDS = 600;

export type UserActivity = {
  relation?: RelationType;
  lastActivityAt?: string;
  /** How long after the last activity a person counts as connected. */
  connectingLteStandardSeconds?: number;
};

/** Whether a person is in the app at the moment. Moments are in milliseconds; NaN without any activity. */
export function isUserConnecting({
  relation,
  lastActivityAt,
  connectingLteStandardSeconds = STANDARD_SECONDS,
}: UserActivity) {
  const currentTime = Date.now();
  const lastActivity = lastActivityAt ? parseServerTime(lastActivityAt).valueOf() : NaN;
  const lastActivityExpiredAt = lastActivity + connectingLteStandardSeconds * 1000;
  return {
    isConnecting: relation !== 'connection' && lastActivityExpiredAt >= currentTime,
    lastActivityExpiredAt,
    currentTime,
  };
}
