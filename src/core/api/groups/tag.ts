/*
 * Ranks and searches tags, and writes or deletes the user's review of a tag. Both review calls use
 * the same address and the same options, so after a lost answer the cached cards of the tag are
 * loaded anew.
 */
import type { HttpCalls } from '../HttpCalls';
import { repeatable } from '../lostAnswer';
import type { ApiBody, EmptyRecord } from '../records/common';
import type { TagReview } from '../records/match';
import type { TagBadge, TagCategory, TagRankPage, TagSearch } from '../records/tag';

type TagId = { tagId: number };

type RankFilter = {
  limit: number;
  lastRank?: number;
  /** JSON text of the own tags. */
  myTag?: string;
  category?: TagCategory;
  isFirstCalled?: boolean;
};

const path = '/api/mirvo/tag/v1';

/**
 * Covers deletion too: when the first attempt has removed the review unheard, "not found" at the
 * second counts as done.
 */
const ofReviews = { ...repeatable, changes: ['ExploreMatchTagCardList'] } as const;

export const getTagData = (client: HttpCalls) => ({
  getTagRankList: (params: RankFilter) =>
    client.get<ApiBody<TagRankPage>>(`${path}/rank`, { params }),
  getTagSearchList: (params: { keyword: string; needMeta: boolean }) =>
    client.get<ApiBody<TagSearch>>(`${path}/search`, { params }),
  postTagReview: ({ tagId, ...review }: TagId & TagReview) =>
    client.post<ApiBody<EmptyRecord>>(`${path}/review/${tagId}`, review, ofReviews),
  deleteTagReview: ({ tagId }: TagId) =>
    client.delete<ApiBody<EmptyRecord>>(`${path}/review/${tagId}`, ofReviews),
  getTagBadge: () => client.get<ApiBody<TagBadge>>(`${path}/badge`),
});
