import { useTranslation } from 'react-i18next';

import type { CommunityPostSummary } from '@/core/api/records/community';
import {
  useCommunityMyPostListInfiniteQuery,
  useCommunityMyUpvotedPostsInfiniteQuery,
} from '@/features/community/core';
import { CommunityMainPostItem } from '@/features/community/parts/CommunityMainPostItem';

import { useCommunityMyPageContext } from './CommunityMyPageProvider';
import { MyPageList } from './MyPageList';

function PostRow({ post }: { post: CommunityPostSummary }) {
  const { getCategoryDisplayName, handlePostPress } = useCommunityMyPageContext();
  return (
    <CommunityMainPostItem
      post={post}
      categoryDisplayName={getCategoryDisplayName(post.categoryId)}
      onPress={() => handlePostPress(post.id, post.categoryId)}
    />
  );
}

const renderPost = (post: CommunityPostSummary) => <PostRow post={post} />;

export function CommunityMyPagePostList() {
  const { t } = useTranslation();
  return (
    <MyPageList
      list={useCommunityMyPostListInfiniteQuery()}
      keyExtractor={({ id }) => `my-post-${id}`}
      renderItem={renderPost}
      emptyTitle={t('아직 작성한 글이 없어요.t')}
    />
  );
}

export function CommunityMyPageLikedPostList() {
  const { t } = useTranslation();
  return (
    <MyPageList
      list={useCommunityMyUpvotedPostsInfiniteQuery()}
      keyExtractor={({ voteId }) => `liked-post-${voteId}`}
      renderItem={renderPost}
      emptyTitle={t('아직 추천한 글이 없어요.t')}
    />
  );
}
