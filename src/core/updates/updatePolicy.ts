/** How long a start may wait for the update check, and until when starts don't wait at all. */
export type UpdatePolicy = { setAt: number; nextAt: number; timeoutMs: number };

const defaultWaitMs = 3000;
const shortestWaitMs = 1000;
const longestWaitMs = 20000;
const defaultCooldownMs = 600000;
const longestCooldownMs = 86400000;

const isFiniteNumber = (x: unknown): x is number => typeof x === 'number' && Number.isFinite(x);

export function sanitizeTimeout(x: unknown): number {
  if (!isFiniteNumber(x)) return defaultWaitMs;
  return Math.min(Math.max(x, shortestWaitMs), longestWaitMs);
}

export function sanitizeRecheck(x: unknown): number {
  if (!isFiniteNumber(x) || x <= 0) return defaultCooldownMs;
  return Math.min(x, longestCooldownMs);
}

/** What a stored policy, possibly from a device whose clock has moved, means for a start at `now`. */
export function readPolicy(policy: Partial<UpdatePolicy> | undefined, now: number) {
  if (!policy) return { isCoolingDown: false, waitMs: defaultWaitMs };
  const { setAt, nextAt, timeoutMs } = policy;
  const isTrustworthy =
    isFiniteNumber(setAt) &&
    isFiniteNumber(nextAt) &&
    setAt <= now &&
    nextAt <= now + longestCooldownMs;
  return { isCoolingDown: isTrustworthy && now < nextAt, waitMs: sanitizeTimeout(timeoutMs) };
}
