import type { CommunityMetadataRecord, CommunityPostRecord } from '@/core/api/records/community';

/** How analytics name the kind of post that a friend request came from. */
export function getSendLikeContent(
  categories: CommunityMetadataRecord['categories'] | undefined,
  post: Pick<CommunityPostRecord, 'categoryId' | 'postType'> | undefined,
): string | undefined {
  const category = categories?.find(({ id }) => id === post?.categoryId);
  if (!category || !post?.postType) return undefined;
  const name = category.name === 'spicy' ? 'R19' : 'mild';
  return post.postType === 'hangout' ? `${name}_hangout` : name;
}
