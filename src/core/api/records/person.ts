import type { Gender, Market, ServerTime } from './common';

export interface ProfileImage {
  path: string;
}

export interface VerificationItem {
  /** "liveness_image" (KR) or "identity_verification" (JP). */
  category: string;
  /** "confirm" once verified. */
  state: string;
}

export interface PersonalityTestTag {
  personalityTestId: number;
  personalityTestDetailId: number;
  personalityTestResultId: number;
}

export interface PromptAnswer {
  answerId: number;
  questionId: number;
  questionType: string;
  question: string;
  answer: string;
  priority: number;
}

export interface ShortFormAnswer {
  answer: string;
}

export interface MatchShortFormAnswers {
  sameAnswers: string[];
  differentAnswers: string[];
}

export interface SyncResult {
  rating: 'good' | 'soso' | 'bad';
  titlePair?: string;
  comment?: string;
}

/** Drinking knows the first three values only. */
export type Habit = 'never' | 'sometimes' | 'often' | 'electronic';

type MbtiLetter = 'e' | 'i' | 'n' | 's' | 'f' | 't' | 'p' | 'j';

/** A type with its share in percent. */
type MbtiShare = [type: string, percent: number];

/** What an MBTI test measured; every score is -1 when the type was picked by hand. */
export interface MbtiDetail {
  score: Partial<Record<MbtiLetter, number>>;
  type: {
    public?: MbtiShare;
    /** With the letters of clear axes in upper case. */
    private?: MbtiShare;
    sub?: MbtiShare | null;
  };
}

export interface ProfileProperty {
  company?: string;
  job?: string;
  education?: string;
  /** Centimetres. */
  height?: number;
  religion?: string;
  drinking?: Habit;
  smoking?: Habit;
  introduction?: string;
  /** Lower case, such as "enfp". */
  mbti?: string;
  mbtiDetail?: MbtiDetail;
  /** Larger region first, then the city or district. */
  geolocation?: string[];
  isLocationVisible?: boolean;
  datingStyle?: string[];
  interests?: string[];
  avoid?: string[];
  lifestyles?: string[];
  personalityTestTags?: PersonalityTestTag[];
  promptAnswers?: PromptAnswer[];
  profileShortFormAnswers?: ShortFormAnswer[];
  matchShortFormAnswers?: MatchShortFormAnswers;
  /** Compatibility with the viewer by test category. */
  syncAnswers?: Record<string, SyncResult>;
  nearbyMessage?: string;
}

export interface TagStandards {
  connecting?: { lteStandardSeconds: number };
  availableTags?: string[];
}

export interface PersonProfile {
  id: number;
  userId: number;
  nickname: string;
  age: number;
  gender: Gender;
  country: Market;
  /** Metres to the viewer. */
  distance?: number;
  attractiveScore: number;
  images: ProfileImage[];
  verification?: VerificationItem[];
  tagStandards?: TagStandards;
  property: ProfileProperty;
}

export type RelationType = 'like' | 'rating' | 'connection' | 'not_related';

export type SubRelation =
  | 'send_like'
  | 'receive_like'
  | 'send_special_like'
  | 'receive_special_like'
  | 'rated_up'
  | 'rating_up'
  | 'both_up';

export type LikeCategory = 'like' | 'special_like';

export interface LikeEntry {
  id: number;
  /** The sender. */
  userId: number;
  profileId: number;
  /** The receiver's profile. */
  targetProfileId: number;
  direction: 'send';
  category: LikeCategory;
  path?: string;
  message?: string;
  isRead: boolean;
  updatedAt: ServerTime;
  property?: { isViewed?: boolean };
}

export interface RatingEntry {
  id: number;
  /** "up" is a high rating. */
  type: string;
  userId: number;
  targetUserId: number;
  targetProfileId: number;
  score?: number;
  isQaCard: boolean;
  updatedAt: ServerTime;
}

interface ConnectionEntry {
  /** "disconnected" once the chat has ended. */
  state: string;
  channelUrl?: string;
  createdAt?: ServerTime;
}

export interface RelationRecord {
  relation: RelationType;
  subRelation?: SubRelation;
  data?: {
    likes?: LikeEntry[];
    ratings?: RatingEntry[];
    connection?: ConnectionEntry;
  };
}

/** Another person as every list and card of the app receives them. */
export interface UserData {
  user: { id: number; lastActivityAt?: ServerTime };
  profile: PersonProfile;
  relation?: RelationRecord;
}
