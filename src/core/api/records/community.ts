import type { Gender, ServerTime } from './common';
import type { LikeCategory } from './person';

export type CommunityVoteType = 'upvote' | 'downvote';

/** "default" is the latest posts, paged by feed score; "best_all" is the list of the BEST screen. */
export type CommunityPostListType = 'default' | 'best' | 'banner' | 'best_all';

/** A "hangout" proposes to meet and names a region. */
export type CommunityPostType = 'normal' | 'hangout';

export type CommunityActivityType =
  | 'send_community_like'
  | 'send_community_special_like'
  | 'read_community_like'
  | 'connected'
  | 'post_upvote'
  | 'post_comment';

export interface CommunityPage<Item> {
  items: Item[];
  hasNext: boolean;
  /** Of the whole list; given for sent friend requests. */
  totalCount?: number;
}

interface CommunityRegion {
  code: string;
  name: string;
}

export interface CommunityRegionGroup extends CommunityRegion {
  regions: CommunityRegion[];
}

export interface CommunityCategory {
  id: number;
  name: 'mild' | 'spicy';
  displayName: string;
  /** Completing one of these personality tests opens the category. */
  allowedTagTypes: string[];
}

export interface CommunityMetadataRecord {
  regions: CommunityRegionGroup[];
  categories: CommunityCategory[];
  /** By category name; a missing category is open. */
  user: { categoryAccess: Record<string, boolean> };
}

export interface CommunityTagChoice {
  /** A test type, an underscore and the result. */
  selectedTag: string;
  availableTags: { type: string; tag: string }[];
}

export interface CommunityProfileRecord {
  nickname: string;
  /** By category name. */
  personalityTags: Record<string, CommunityTagChoice>;
}

/** How a person appears beside a post, a comment or a vote. */
export interface CommunityAuthor {
  nickname: string;
  personalityTag: string;
  gender: Gender;
}

export interface CommunityPostSummary extends CommunityAuthor {
  id: number;
  categoryId: number;
  title: string;
  viewCount: number;
  commentCount: number;
  isBest: boolean;
  thumbnailImage?: string | null;
  createdAt: ServerTime;
  postType: CommunityPostType;
  regionCode?: string | null;
  feedScore: number;
  /** Of the own upvote; given in the list of upvoted posts. */
  voteId?: number;
}

export interface CommunityPostImage {
  path: string;
  order: number;
}

export interface CommunityPostRecord {
  profileId: number;
  userId: number;
  author: CommunityAuthor;
  categoryId: number;
  postType: CommunityPostType;
  regionCode?: string | null;
  title: string;
  content: string;
  images: CommunityPostImage[];
  createdAt: ServerTime;
  isMine: boolean;
  isBest?: boolean;
  canSendLike: boolean;
  upvoteCount: number;
  downvoteCount: number;
  myReaction: CommunityVoteType | null;
  viewCount: number;
  commentCount: number;
  recommendedPosts?: CommunityPostSummary[];
}

export interface CommunityCommentRecord extends CommunityAuthor {
  id: number;
  /** The top-level comment that a reply belongs to. */
  parentId?: number;
  userId: number;
  profileId: number;
  content: string;
  createdAt: ServerTime;
  upvoteCount: number;
  myReaction: CommunityVoteType | null;
  isMine: boolean;
  isDeleted: boolean;
  isHidden: boolean;
  isReported: boolean;
  isMasked: boolean;
  canSendLike: boolean;
  canReply: boolean;
  replyCount?: number;
  /** The first replies; always present on a top-level comment of the comment list. */
  children?: CommunityCommentRecord[];
}

export interface CommunityMyCommentRecord {
  id: number;
  postId: number;
  categoryId: number;
  postTitle: string;
  content: string;
  createdAt: ServerTime;
}

export interface CommunityVoterRecord extends CommunityAuthor {
  /** Of the vote. */
  id: number;
  profileId: number;
  isMe: boolean;
  canSendLike: boolean;
}

/** A friend request that began in the community; the person in it is the other one. */
export interface CommunityLikeRecord extends CommunityAuthor {
  likeId: number;
  userId: number;
  profileId: number;
  isRead: boolean;
  /** The receiver has opened the sender's profile. */
  isViewed: boolean;
  profileImage: string | null;
  sourceType: 'post' | 'comment' | 'vote';
  category: LikeCategory;
  message: string | null;
  createdAt: ServerTime;
  postId: number | null;
  categoryId: number | null;
  expiresAt: ServerTime;
}

export interface CommunityActivityRecord {
  id: number;
  type: CommunityActivityType;
  content: string;
  createdAt: ServerTime;
  updatedAt: ServerTime;
  isRead: boolean;
  personalityTag?: string;
  /** Ids may arrive as numeric text. */
  metadata: {
    postId?: number | string;
    contentId?: number | string;
    categoryId?: number | string;
    postType?: CommunityPostType;
    postTitle?: string;
    actorNickname?: string;
    actorGender?: Gender;
    actorProfileImage?: string | null;
    actorProfileId?: number | string;
    isViewed?: boolean;
  };
}

export interface CommunityBadgeRecord {
  notificationCount: number;
  likeCount: number;
}

export interface CommunityPostCreation {
  categoryId: number;
  title: string;
  content: string;
  /** Each path is the storage key of an uploaded image. */
  images?: CommunityPostImage[];
  postType: CommunityPostType;
  regionCode?: string;
}

export interface CommunityCommentCreation {
  content: string;
  parentId?: number;
}

export interface CommunityVote {
  targetType: 'post' | 'comment';
  targetId: number;
  voteType: CommunityVoteType;
}

/** The target's votes after the user's own. */
export interface CommunityVoteResult {
  upvoteCount: number;
  downvoteCount: number;
  /** Nothing when the same vote came again and so was taken back. */
  voteType: CommunityVoteType | null;
}

export interface CommunityReport {
  targetType: 'post' | 'comment';
  targetId: number;
  reason: string;
  customReason?: string;
}
