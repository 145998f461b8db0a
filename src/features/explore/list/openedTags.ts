import dayjs from 'dayjs';

import {
  getStoredObject,
  getStoredString,
  setStoredObject,
  setStoredString,
  storeKey,
} from '@/core/storage';

/** The day of the badges begins at this hour, so that nobody's night is cut in two. */
const RESET_HOUR = 3;

/** The tags whose news the user has seen since the last reset. */
export async function getOpenedTags(): Promise<number[]> {
  const stored = await getStoredObject<number[]>(storeKey.exploreTagListNewBadgeTagIds);
  return Array.isArray(stored) ? stored : [];
}

export const addOpenedTag = async (tagId: number): Promise<void> =>
  setStoredObject(storeKey.exploreTagListNewBadgeTagIds, [...(await getOpenedTags()), tagId]);

/** Once a day all tags may have news again. */
export async function resetTagBadgeIfNeeded(): Promise<void> {
  const now = dayjs();
  if (now.hour() < RESET_HOUR) return;
  const today = now.format('YYYY-MM-DD');
  if ((await getStoredString(storeKey.exploreTagListNewBadgeLastResetDate)) === today) return;
  await setStoredObject(storeKey.exploreTagListNewBadgeTagIds, []);
  await setStoredString(storeKey.exploreTagListNewBadgeLastResetDate, today);
}
