/*
 * Types what is sent and received for signing in and up, for tokens and for verifying a phone or
 * an identity. The `phoneVerificationId` of a phone verification goes back with the code in a
 * sign-in or sign-up request, and the answers to both build on the same token pair. These are
 * types alone, so nothing here checks an answer at run time.
 */
import type { ServerTime } from './common';

export type UserState =
  'sign_up_progressing' | 'active' | 'review' | 'suspended' | 'delete_pending';

export type ReviewState =
  | 'not_set'
  | 'liveness_image_server_request'
  | 'liveness_image_requested'
  | 'liveness_image_rejected';

export interface PhoneVerificationRequest {
  /** "+82" or "+81". */
  countryCode: string;
  nationalNumber: string;
  /** E.164. */
  phoneNumber: string;
}

export interface PhoneVerification {
  phoneVerificationId: string;
}

export interface SignInRequest {
  phoneVerificationId: string;
  phoneVerificationCode: string;
  /** The phone number in E.164 form. */
  loginAccountIdentification: string;
}

export interface SignUpRequest extends SignInRequest {
  loginAccountType: 'phone_number';
}

export interface TokenPair {
  accessToken: string;
  refreshToken: string;
}

export interface TokenRequest {
  refreshToken: string;
}

export interface TokenRecord extends TokenPair {
  userState: UserState;
  /** For "delete_pending": when the deletion completes. */
  userStateMeta?: ServerTime | null;
}

export interface SignInRecord extends TokenRecord {
  userId?: number;
}

/**
 * Holds no `userState`, unlike the sign-in answer: whoever needs the state after a sign-up has to
 * get it elsewhere.
 */
export interface SignUpRecord extends TokenPair {
  userId?: number;
  profileId?: number;
}

export interface GatewayRecord {
  userState: UserState;
  reviewState?: ReviewState;
  hasCommunityProfile: boolean;
  /** Lets the user into the chat service, where that asks for more than an id. */
  chatAccessToken?: string;
}

export type IdentityVerificationState = 'verified' | 'processing' | 'not_verified' | 'rejected';

export interface IdentityVerificationRecord {
  state: IdentityVerificationState;
}

export interface IdentityVerificationRequest {
  applicantId: string;
}

/**
 * Without a `refreshToken` it can't stand in for a `TokenPair`.
 */
export interface OneTimeToken {
  accessToken: string;
}
