import type { QueryClient } from '@tanstack/react-query';

import { getErrorType, QueryKey } from '@/core/api';

import { reloadLists } from '../lists/reloadLists';

/**
 * Somebody who has left or blocked the user, or whom the user has blocked on another device, still stands in
 * what was loaded before, and every press there would fail again. Only the server knows who is left.
 */
export function renewIfGone(cache: QueryClient, error: unknown): void {
  if (getErrorType(error) !== 'not_found_error') return;
  void reloadLists(cache);
  void cache.invalidateQueries({ queryKey: QueryKey.UserProfile });
}
