import { createPostRows, type PostLists, type PostRow } from './feedRows';

/** The rows of a feed's posts, which stay the same until the posts change. */
export const useCommunityMainTabList = (lists: PostLists): PostRow[] => createPostRows(lists);
