/*
 * Types the people offered to the user as recommendations, rating cards, tag cards and nearby
 * cards, with the pages they come in. Each card wraps a `UserData` as its `profile`, so a nickname
 * is at `card.profile.profile.nickname`. Tag and nearby pages tell with `hasNext` whether more
 * follow, and continue from a `cursor` or a `lastId`.
 */
import type { ServerTime } from './common';
import type { UserData } from './person';

export interface RecommendationCard {
  id: number;
  profileId: number;
  userId: number;
  cardIndex: number;
  deckId: number;
  profile: UserData;
}

export interface RecommendationOrderItem {
  index: number;
  /** Only "recommendation_card" entries are cards. */
  type: string;
  /**
   * The type promises a card for every entry, and the compiler can't narrow it by a plain string:
   * compare `type` first.
   */
  data: RecommendationCard;
}

export interface RecommendationDeck {
  orderItem: RecommendationOrderItem[];
  recommendationDeckList?: { id: number }[];
  recommendationDate?: ServerTime | null;
  irregularStatus?: unknown[];
}

/**
 * The card's `userId` and `profileId` are called `targetUserId` and `targetProfileId` here, so
 * spreading a card doesn't fill them.
 */
export interface PassRequest {
  cardIndex: number;
  deckId: number;
  targetUserId: number;
  targetProfileId: number;
  targetServiceName?: string;
}

export interface RatingCard {
  id: number;
  profileId: number;
  userId: number;
  cardIndex: number;
  isQaCard: boolean;
  profile: UserData;
}

export interface RatingCards {
  cards: RatingCard[];
  /** Men only: when the next round of cards begins. */
  limitExpiredAt?: ServerTime | null;
}

export interface TagReview {
  rating: number;
  comment: string;
}

/**
 * Has no `id`, unlike the other cards; code shared by them can go by `profileId`.
 */
export interface TagCard {
  profileId: number;
  userId: number;
  featureId: number;
  isProfileUnlock: boolean;
  review?: TagReview;
  profile: UserData;
}

export interface TagCardPage {
  cards: TagCard[];
  hasNext: boolean;
  /** Sent back as JSON text. */
  cursor?: unknown;
  oppositeGenderCount: number;
  myReview?: TagReview;
}

export interface NearbyCell {
  hexId: string;
  lat: number;
  lon: number;
  totalCount: number;
  nearbyDistrict: string;
  profileImages?: string[];
  isRead: boolean;
}

export interface NearbyCells {
  /** The first one holds the point that was asked about. */
  nearbyCells: NearbyCell[];
  nearbyMessageUserCount: number;
}

export interface NearbyCard {
  id: number;
  profileId: number;
  userId: number;
  featureId: number;
  isProfileUnlock: boolean;
  profile: UserData;
}

export interface NearbyCardPage {
  cards: NearbyCard[];
  hasNext: boolean;
  /**
   * May be missing even where `hasNext` is true, as far as the type tells.
   */
  lastId?: number;
  createdAt: ServerTime;
}

export interface NearbyBadge {
  isRecommendationExpired: boolean;
}
