import { useUrl } from '@/core/config/useUrl';
import { useCountry } from '@/core/market';
import { useShareSheet } from '@/ui/hooks/useShareSheet';

import { buildCommunityPostShareUrl } from './buildCommunityPostShareUrl';

/** Shares a post's link. */
export function useCommunityDetailShare(post: { postId: number; categoryId: number }) {
  const { isKorea } = useCountry();
  const { communityShareBaseUrl } = useUrl();
  const share = useShareSheet();

  const handleSharePost = () =>
    void share({
      message: buildCommunityPostShareUrl({ baseUrl: communityShareBaseUrl, ...post }),
    });

  return { canSharePost: isKorea, handleSharePost };
}
