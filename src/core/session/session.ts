export type UserState =
  'sign_up_progressing' | 'active' | 'review' | 'suspended' | 'delete_pending';

export type ReviewState =
  | 'not_set'
  | 'liveness_image_server_request'
  | 'liveness_image_requested'
  | 'liveness_image_rejected';

export type Gender = 'M' | 'F';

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
