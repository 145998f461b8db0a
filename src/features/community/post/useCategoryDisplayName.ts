import { useCommunityMetadataQuery } from '@/features/community/core';

/** Names categories by their id; an empty text for those that the server doesn't know, or hasn't told yet. */
export function useCategoryDisplayName() {
  const { data: metadata } = useCommunityMetadataQuery();
  return (categoryId: number): string =>
    metadata?.categories.find(({ id }) => id === categoryId)?.displayName ?? '';
}
