import type { CommunityVoterRecord } from '@/core/api/records/community';
import {
  useCommunityCommentVotersInfiniteQuery,
  useCommunityPostVotersInfiniteQuery,
} from '@/features/community/core';
import { CommunityVoterList } from '@/features/community/parts/CommunityVoterList';

import type { SendFriendRequest } from './useCommunityDetailFriendRequest';

type VoterListProps = {
  voters: ReturnType<typeof useCommunityPostVotersInfiniteQuery>;
  commentId?: number;
  onFriendRequest: SendFriendRequest;
};

function VoterList({ voters, commentId, onFriendRequest }: VoterListProps) {
  const askVoter = ({ id, profileId, nickname, personalityTag, gender }: CommunityVoterRecord) =>
    void onFriendRequest(
      {
        targetProfileId: profileId,
        targetNickname: nickname,
        personalityTag,
        gender,
        sourceType: 'vote',
        sourceId: id,
      },
      commentId,
    );
  return (
    <CommunityVoterList voters={voters.data} query={voters.query} onFriendRequest={askVoter} />
  );
}

type PostVotersProps = { postId: number; onFriendRequest: SendFriendRequest };

export const CommunityDetailPostVoterListContainer = ({
  postId,
  onFriendRequest,
}: PostVotersProps) => (
  <VoterList
    voters={useCommunityPostVotersInfiniteQuery({ postId })}
    onFriendRequest={onFriendRequest}
  />
);

export const CommunityDetailCommentVoterListContainer = ({
  postId,
  commentId,
  onFriendRequest,
}: PostVotersProps & { commentId: number }) => (
  <VoterList
    voters={useCommunityCommentVotersInfiniteQuery({ postId, commentId })}
    commentId={commentId}
    onFriendRequest={onFriendRequest}
  />
);
