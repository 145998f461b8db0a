import { APP_SCHEME } from '@/core/config/appScheme';
import { ScreenName } from '@/core/navigation/ScreenName';

type SharedPost = {
  /** The attribution service's short link for shared posts. */
  baseUrl: string;
  postId: number;
  categoryId: number;
};

/** The service opens the app, or first its store page, and then hands over the link in `_dl`. */
export function buildCommunityPostShareUrl({ baseUrl, postId, categoryId }: SharedPost): string {
  const post = `${APP_SCHEME}${ScreenName.CommunityDetailScreen}?postId=${postId}&categoryId=${categoryId}`;
  return `${baseUrl}?_dl=${encodeURIComponent(post)}`;
}
