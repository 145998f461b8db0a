export type TagCategory = 'mbti' | 'datingStyle' | 'interest' | 'avoid' | 'lifestyle';

export interface ExploreTagItem {
  tagId: number;
  rank: number;
  name: string;
  category: TagCategory;
  emoji: string;
  isPopular: boolean;
  newCount: number;
  totalCount: number;
  profileImages: string[];
  /** Search results: [start, end] pairs of matching characters, both included. */
  matches?: { indices: [number, number][] }[];
}

export interface TagRankPage {
  items: ExploreTagItem[];
  hasMore: boolean;
  lastRank: number;
}

export type PopularTag = Pick<ExploreTagItem, 'tagId' | 'name' | 'emoji'>;

export interface TagSearch {
  tags: ExploreTagItem[];
  meta?: Record<TagCategory, PopularTag[]>;
}

export interface TagBadge {
  shouldShow: boolean;
}
