import { useQuery } from '@tanstack/react-query';
import { atom, useAtom } from 'jotai';
import { useEffect } from 'react';

import { parseServerTime } from '@/core/dates/serverTime';
import { useSession } from '@/core/session';
import { getStoredString, setStoredString, storeKey } from '@/core/storage';
import { useRatingRandomQuestionQuery } from '@/features/rating/useRatingRandomQuestionQuery';

/** Who has seen the deck needs no hint for the rest of the run, whoever signs in meanwhile. */
const isRemovedAtom = atom(false);

const limitKey = storeKey.maleUserRatingCardLimitExpiredAt;

/** The end of the limit under which a man stands; `null` when he may have cards. */
async function readRunningLimit(): Promise<string | null> {
  const stored = await getStoredString(limitKey);
  return stored && parseServerTime(stored).isAfter(Date.now()) ? stored : null;
}

/**
 * The rating tab's badge: how many cards wait for a man, and one for a woman, until the deck has been
 * opened. A man whose cards are used up isn't asked for again before his limit ends. All that is known
 * of him lies in the query cache, which a sign-out empties.
 */
export function useRatingBadgeManager() {
  const { gender, userState } = useSession();
  const [isRemoved, setIsRemoved] = useAtom(isRemovedAtom);
  const isMan = gender === 'M';
  const isAsked = isMan && userState === 'active' && !isRemoved;

  const { data: runningLimit } = useQuery({
    queryKey: ['ratingCardLimit'],
    queryFn: readRunningLimit,
    enabled: isAsked,
    staleTime: Infinity,
    gcTime: Infinity,
  });
  const { data: deck } = useRatingRandomQuestionQuery({
    enabled: isAsked && runningLimit === null,
    isMan: true,
  });
  const batch = isMan ? deck?.ratingData.data : undefined;

  useEffect(() => {
    if (batch) setStoredString(limitKey, batch.limitExpiredAt ?? '').catch(() => undefined);
  }, [batch]);

  const waitingCards = gender === 'F' ? 1 : (batch?.cards.length ?? 0);
  const newestLimit = batch ? batch.limitExpiredAt : runningLimit;
  return {
    badgeCount: isRemoved ? 0 : waitingCards,
    limitExpiredAt: newestLimit ?? null,
    removeTabBadge: () => setIsRemoved(true),
  };
}
