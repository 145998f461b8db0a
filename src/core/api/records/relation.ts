import type { ApiBody, ServerTime } from './common';
import type { LikeCategory, PersonProfile, ProfileProperty, UserData } from './person';

export interface LikeRequest {
  category: LikeCategory;
  message?: string;
  path?: string;
  tags?: string[] | null;
  targetNickname?: string;
  sourceType?: string;
  sourceId?: string;
}

export interface LikeResponse {
  id: number;
  category: LikeCategory;
  message?: string | null;
  type?: string;
}

export interface LikeAccepted {
  channelUrl: string;
  connectionId: number;
}

/** Bonus biscuits that a rating earned, and how far the next one is. */
export interface EarnedPoints {
  amount: number;
  currentRatingCount: number;
  standardRatingCount: number;
}

export interface RatingResponse {
  earnedPoints: EarnedPoints[];
}

interface StationLike {
  id: number;
  /** A date, a blank and a time of day, in UTC. */
  createdAt: string;
  message?: string;
  isRead: boolean;
}

/** `isProfileUnlock` false means that the person can only be opened for points. */
export interface ProfileLock {
  isProfileUnlock: boolean;
  feature: string;
  featureId: number;
}

interface StationRating extends ProfileLock {
  id: number;
  profileId: number;
  isRead: boolean;
}

export interface StationProfileView extends ProfileLock {
  profileId: number;
  targetProfileId: number;
}

export interface StationEntry extends UserData {
  likes?: StationLike[];
  ratings?: StationRating[];
  profileView?: StationProfileView[];
}

export interface StationMeta {
  hasNext?: boolean;
  likePageNumber?: number;
  specialLikePageNumber?: number;
  profileViewCount?: number;
}

export type StationBody = ApiBody<StationEntry[], StationMeta>;

export interface UnlockOutcome {
  state: 'unlock';
}

export interface UnreadMessages {
  count: number;
}

export interface ConnectionRecord {
  id: number;
  /** "connected" until the chat is opened, then "open". */
  state: string;
  isRewarded: boolean;
  reward: { type?: string | null; isRewardable: boolean; isRefundable: boolean };
  userType: string;
  targetUserType: string;
  channelUrl: string;
  expiredAt?: ServerTime;
}

/** A partner as chats know them; their likes stand under another name than in profiles. */
export interface ConnectionProfile extends PersonProfile {
  property: ProfileProperty & { interest?: string[] };
}
