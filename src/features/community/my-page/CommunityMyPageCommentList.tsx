import { useTranslation } from 'react-i18next';

import { useCommunityMyCommentListInfiniteQuery } from '@/features/community/core';

import { CommunityMyCommentItem } from './CommunityMyCommentItem';
import { useCommunityMyPageContext } from './CommunityMyPageProvider';
import { MyPageList } from './MyPageList';

export function CommunityMyPageCommentList() {
  const { t } = useTranslation();
  const { getCategoryDisplayName, handlePostPress } = useCommunityMyPageContext();
  return (
    <MyPageList
      list={useCommunityMyCommentListInfiniteQuery()}
      keyExtractor={({ id }) => `my-comment-${id}`}
      renderItem={(comment) => (
        <CommunityMyCommentItem
          comment={comment}
          categoryDisplayName={getCategoryDisplayName(comment.categoryId)}
          onPress={() => handlePostPress(comment.postId, comment.categoryId)}
        />
      )}
      emptyTitle={t('아직 작성한 댓글이 없어요.t')}
    />
  );
}
