import { raceTimeout, timeIsUp } from '@/core/raceTimeout';

/** Longer than any call to the server may take. */
const SERVER_TIME_LIMIT = 65_000;

/**
 * What the work gives, or nothing when the time is over: a call that never ends would leave its spinner
 * turning and its screen locked.
 */
export async function withinTimeLimit<T>(
  work: Promise<T>,
  timeLimit = SERVER_TIME_LIMIT,
): Promise<T | undefined> {
  try {
    return await raceTimeout(work, timeLimit);
  } catch (error) {
    if (error === timeIsUp) return undefined;
    throw error;
  }
}
