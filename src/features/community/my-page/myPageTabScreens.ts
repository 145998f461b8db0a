/** The tabs of the user's own page, under the names of their routes. */
export { CommunityMyPageCommentList as CommunityMyCommentsTabScreen } from './CommunityMyPageCommentList';
export {
  CommunityMyPageLikedPostList as CommunityLikedPostsTabScreen,
  CommunityMyPagePostList as CommunityMyPostsTabScreen,
} from './CommunityMyPagePostList';
