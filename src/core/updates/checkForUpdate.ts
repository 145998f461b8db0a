import { raceTimeout, timeIsUp } from '@/core/raceTimeout';
import { getStoredObject, setStoredObject } from '@/core/storage';
import { updateRuntime } from '@/platform/updates';
import type { UpdateCheck } from '@/platform/updates/types';

import { readPolicy, sanitizeRecheck, sanitizeTimeout } from './updatePolicy';
import type { UpdatePolicy } from './updatePolicy';

const policyKey = 'ota.policyConfig';
const policyPath = '/api/mirvo/ota-policy';
const policyAnswerMs = 1500;

type SlowPathDecision = {
  hasResponded: boolean;
  skip: boolean;
  recheckAfterMs?: unknown;
  timeoutMs?: unknown;
};

const noAnswer: SlowPathDecision = { hasResponded: false, skip: true };

async function requestDecision(baseUrl: string): Promise<SlowPathDecision> {
  const response = await fetch(baseUrl.replace(/\/$/, '') + policyPath);
  if (!response.ok) return noAnswer;
  const body = (await response.json()) as Record<string, unknown>;
  const decision = (body.data ?? body) as Partial<SlowPathDecision>;
  return {
    hasResponded: true,
    skip: decision.skip !== false,
    recheckAfterMs: decision.recheckAfterMs,
    timeoutMs: decision.timeoutMs,
  };
}

/** Asks the server whether a start should go on waiting for a slow update check. */
async function fetchSlowPathDecision(baseUrl: string | undefined): Promise<SlowPathDecision> {
  if (!baseUrl) return noAnswer;
  return raceTimeout(requestDecision(baseUrl), policyAnswerMs).catch(() => noAnswer);
}

async function storePolicy(cooldownMs: number, timeoutMs: number): Promise<void> {
  const setAt = Date.now();
  const policy: UpdatePolicy = { setAt, nextAt: setAt + cooldownMs, timeoutMs };
  await setStoredObject(policyKey, policy).catch(() => undefined);
}

/**
 * Looks for a newer bundle without holding the start for long. `null` means: start now. The check
 * then goes on by itself, and a bundle that it finds is there at the next start.
 */
export async function checkForUpdate(baseUrl: string | undefined): Promise<UpdateCheck | null> {
  const policy = await getStoredObject<Partial<UpdatePolicy>>(policyKey);
  const { isCoolingDown, waitMs } = readPolicy(policy, Date.now());
  const check = updateRuntime.check();

  const startNow = () => {
    check
      .then(({ isAvailable }) => (isAvailable ? updateRuntime.download() : undefined))
      .catch(() => undefined);
    return null;
  };

  if (isCoolingDown) return startNow();
  try {
    return await raceTimeout(check, waitMs);
  } catch (failure) {
    if (failure !== timeIsUp) return startNow();
  }

  const decision = await fetchSlowPathDecision(baseUrl);
  const longerWaitMs = sanitizeTimeout(decision.timeoutMs);
  if (decision.hasResponded) {
    await storePolicy(decision.skip ? sanitizeRecheck(decision.recheckAfterMs) : 0, longerWaitMs);
  }
  if (decision.skip) return startNow();
  return raceTimeout(check, longerWaitMs).catch(startNow);
}
