import type { ReviewState, UserState } from '@/core/api/records/auth';
import type { Gender } from '@/core/api/records/common';

export type { Gender, ReviewState, UserState };

/** Who the user is, as far as this device knows. A guest's record is blank. */
export type SessionRecord = {
  accessToken: string;
  refreshToken: string;
  userState?: UserState;
  /** For a pending deletion: the UTC date-time at which it completes. */
  userStateMeta?: string;
  reviewState?: ReviewState;
  hasCommunityProfile?: boolean;
  userId?: number;
  /** On this device. Tells one sign-in from the next where the server doesn't say whose it is. */
  signedInAt?: number;
  profileId?: number;
  gender?: Gender;
  age?: number;
};

export const blankSession: SessionRecord = { accessToken: '', refreshToken: '' };

/** User states that don't count as signed in. */
export const INVALID_USER_STATE: readonly UserState[] = ['sign_up_progressing', 'delete_pending'];

export function hasSigninUserSession({ accessToken, userState }: SessionRecord): boolean {
  return accessToken !== '' && userState !== undefined && !INVALID_USER_STATE.includes(userState);
}

/**
 * Whether a running session hears of a deletion without its date. Only a sign-in tells that, and without it
 * nobody could be told how long they can still take it back.
 */
export function isDeletedElsewhere(held: SessionRecord, news: Partial<SessionRecord>): boolean {
  const turnsPending = news.userState === 'delete_pending' && held.userState !== 'delete_pending';
  return turnsPending && !news.refreshToken && !news.userStateMeta && !held.userStateMeta;
}
