import type { Market } from '../../src/core/api/records/common';
import type { CommunityPostType, CommunityVoteType } from '../../src/core/api/records/community';
import type { NotificationMessageType } from '../../src/core/api/records/notification';
import type { LikeCategory } from '../../src/core/api/records/person';
import type { ConsumableActionType } from '../../src/core/api/records/store';
import type { TagCategory } from '../../src/core/api/records/tag';
import type { LedgerEntry } from './seed/ledgerTexts';
import type { Row } from './table';

/** Something that one person did towards another. */
export interface Deed extends Row {
  userId: number;
  targetUserId: number;
  at: number;
}

/** A deed that either side can take off its own list. */
export interface ListedDeed extends Deed {
  hiddenFrom: number[];
}

export interface Like extends ListedDeed {
  category: LikeCategory;
  path: string;
  message?: string;
  tags: string[];
  isRead: boolean;
  /** When its receiver first opened the sender's profile. */
  readAt?: number;
  source?: LikeSource;
  /** The receiver of a request from the board has opened the sender's profile. */
  isViewed?: boolean;
}

/** The community post, comment or vote that a friend request came from. */
interface LikeSource {
  type: 'post' | 'comment' | 'vote';
  id: number;
}

export interface Rating extends ListedDeed {
  type: 'up' | 'down';
  score?: number;
  isQaCard: boolean;
  isRead: boolean;
}

export type ProfileView = ListedDeed & { path: string };
export type Unlock = Deed;
export type Block = Deed;
export type Hiding = Deed;
export type Pass = Deed;
export type Report = Deed & { reason: string };

export interface Connection extends Row {
  userIds: readonly [number, number];
  channelUrl: string;
  like: { userId: number; category: LikeCategory; path: string; message?: string };
  /** The requests that it has answered. */
  likeIds: readonly number[];
  /** One of them came from the board, where the two know each other since. */
  isFromBoard: boolean;
  at: number;
  expiresAt: number;
  openedBy?: number;
  openedFor?: 'free' | 'point';
  openedAt?: number;
  /** When the one who did not open the chat wrote for the first time. */
  repliedAt?: number;
  endedBy?: number;
  /** One of the two was suspended for a false profile. */
  isMalicious?: boolean;
  isRewarded: boolean;
  room: Room;
}

/** A message in one chat. The server tells what happens to a chat in the same form as people write. */
export interface ChatEntry {
  id: number;
  userId: number;
  text: string;
  at: number;
  /** The sending app's name for it. */
  requestId?: string;
}

/** What a connection keeps of its chat. */
export interface Room {
  entries: ChatEntry[];
  /** Who is still in the chat. */
  memberIds: number[];
  /** The last message that each member has read. */
  readUntil: Record<number, number>;
}

/** The cards that one person gets between two drops. */
export interface Deck extends Row {
  userId: number;
  dropAt: number;
  /** New people wait a moment for their first cards. */
  readyAt: number;
  userIds: number[];
}

export interface RatingRound extends Row {
  userId: number;
  startsAt: number;
  userIds: number[];
}

/** The people whom one person was shown for one cell; new ones come after a day. */
export interface CellCards extends Row {
  userId: number;
  hexId: string;
  at: number;
  userIds: number[];
}

export interface Tag extends Row {
  market: Market;
  category: TagCategory;
  name: string;
  emoji: string;
}

export interface TagOpinion extends Row {
  userId: number;
  tagId: number;
  rating: number;
  comment: string;
}

/** How many people of a theme somebody has opened with points. */
export interface ThemeMore extends Row {
  userId: number;
  theme: string;
  count: number;
}

export interface Post extends Row {
  userId: number;
  categoryId: number;
  type: CommunityPostType;
  regionCode?: string;
  title: string;
  content: string;
  /** Paths on this server, in display order. */
  images: string[];
  at: number;
  viewCount: number;
  tag: string;
}

export interface Comment extends Row {
  postId: number;
  parentId?: number;
  userId: number;
  content: string;
  at: number;
  isDeleted: boolean;
  tag: string;
}

export interface Vote extends Row {
  userId: number;
  targetType: 'post' | 'comment';
  targetId: number;
  type: CommunityVoteType;
}

export interface Activity extends Row {
  userId: number;
  actorId: number;
  type:
    | 'send_community_like'
    | 'send_community_special_like'
    | 'read_community_like'
    | 'post_upvote'
    | 'post_comment';
  postId?: number;
  likeId?: number;
  at: number;
  isRead: boolean;
}

export interface Answer extends Row {
  userId: number;
  questionId: number;
  answer: string;
}

/** Biscuits that came together and expire together. */
export interface PointLot extends Row {
  userId: number;
  left: number;
  expiresAt: number;
}

/** One line of a user's biscuit history. */
export interface Transaction extends Row {
  userId: number;
  at: number;
  entry: LedgerEntry;
  increment: number;
  balance: number;
  expiresAt?: number;
}

/** A paid action that was paid from a free allowance. */
export interface FreeUse extends Row {
  userId: number;
  action: ConsumableActionType;
  at: number;
}

/** A check of identity papers, which another company makes for the app. */
export interface IdentityApplication extends Row {
  /** Missing until the user has handed in the papers. */
  result?: 'passed' | 'identity_verification_failed' | 'image_comparison_failed';
}

export interface Message extends Row {
  userId: number;
  type: NotificationMessageType;
  descriptions: string[];
}
