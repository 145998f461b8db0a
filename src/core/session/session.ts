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

const HOUR = 60 * 60_000;

/** How long the server keeps an account that is up for deletion. */
const GRACE_MS = 7 * 24 * HOUR;

/** When an account ends that is deleted now. */
export const estimateDeletionTime = () => new Date(Date.now() + GRACE_MS).toISOString();

/** An older one would count too few days: it may be left from a deletion that was never carried out. */
const isRecentEstimate = (time = '') => Date.parse(time) > Date.now() + GRACE_MS - 12 * HOUR;

/**
 * Whether a running session hears of a deletion without its date. Only a sign-in tells that, and without it
 * nobody could be told how long they can still take it back.
 */
export function isDeletedElsewhere(held: SessionRecord, news: Partial<SessionRecord>): boolean {
  const turnsPending = news.userState === 'delete_pending' && held.userState !== 'delete_pending';
  const hasDate = Boolean(news.userStateMeta) || isRecentEstimate(held.userStateMeta);
  return turnsPending && !news.refreshToken && !hasDate;
}
