import type { CommunityPostSummary } from '@/core/api/records/community';

type SinglePostRow = { kind: 'post'; key: string; post: CommunityPostSummary };
type BannerRow = { kind: 'banner-section'; key: string; posts: CommunityPostSummary[] };
type PlainKind = 'header' | 'filter' | 'latest-skeleton' | 'latest-error' | 'empty';

type PostRow = SinglePostRow | BannerRow;
export type CommunityFeedRow = PostRow | { kind: PlainKind; key: string };

/** After how many posts the hangouts come. */
const POSTS_BEFORE_BANNER = 6;

type PostLists = {
  latestPosts: readonly CommunityPostSummary[];
  bannerPosts: CommunityPostSummary[];
  showBanner?: boolean;
};

/** The latest posts with the hangouts among them. */
export function createPostRows({
  latestPosts,
  bannerPosts,
  showBanner = true,
}: PostLists): PostRow[] {
  // Scores change while the user scrolls, and a post may come again on a later page.
  const uniquePosts = new Map(latestPosts.map((post) => [post.id, post])).values();
  const posts = Array.from(uniquePosts, (post): SinglePostRow => ({
    kind: 'post',
    key: `post-${post.id}`,
    post,
  }));
  if (!showBanner || bannerPosts.length === 0 || posts.length < POSTS_BEFORE_BANNER) return posts;
  return [
    ...posts.slice(0, POSTS_BEFORE_BANNER),
    { kind: 'banner-section', key: 'banner-section', posts: bannerPosts },
    ...posts.slice(POSTS_BEFORE_BANNER),
  ];
}

const plain = (kind: PlainKind): CommunityFeedRow => ({ kind, key: kind });

type FeedInput = { posts: PostRow[]; isLoading: boolean; isError: boolean };

/** Everything in a feed, from top to bottom. The filter is the second row, which sticks to the top. */
export function createFeedRows({ posts, isLoading, isError }: FeedInput): CommunityFeedRow[] {
  const content = () => {
    if (isLoading) return [plain('latest-skeleton')];
    if (isError) return [plain('latest-error')];
    return posts.length > 0 ? posts : [plain('empty')];
  };
  return [plain('header'), plain('filter'), ...content()];
}
