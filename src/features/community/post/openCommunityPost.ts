import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';

export const openCommunityPost = (postId: number, categoryId: number) =>
  safeRouter.navigate({
    pathname: ScreenName.CommunityDetailScreen,
    params: { postId, categoryId },
  });
