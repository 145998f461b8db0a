import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';

import { useSimpleBottomSheet } from '@/ui/sheets';

import {
  CommunityDetailCommentVoterListContainer,
  CommunityDetailPostVoterListContainer,
} from './CommunityDetailVoterListContainer';
import type { SendFriendRequest } from './useCommunityDetailFriendRequest';

type VoterListOptions = { postId: number; handleFriendRequest: SendFriendRequest };

/** Shows authors who voted for them. */
export function useCommunityDetailVoterList({ postId, handleFriendRequest }: VoterListOptions) {
  const { t } = useTranslation();
  const { open } = useSimpleBottomSheet();
  const openList = (ContentComponent: ReactElement) =>
    open({ title: t('받은 추천.t'), snapPoints: ['60%', '90%'], ContentComponent });

  return {
    openPostVoterList: () =>
      openList(
        <CommunityDetailPostVoterListContainer
          postId={postId}
          onFriendRequest={handleFriendRequest}
        />,
      ),
    openCommentVoterList: (commentId: number) =>
      openList(
        <CommunityDetailCommentVoterListContainer
          key={commentId}
          postId={postId}
          commentId={commentId}
          onFriendRequest={handleFriendRequest}
        />,
      ),
  };
}
