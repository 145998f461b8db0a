import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import type { CommunityPostRecord } from '@/core/api/records/community';
import { useCommunityRegions } from '@/features/community/core';
import { Divider } from '@/ui/components/Divider';
import { Text } from '@/ui/components/Text';
import { MirvoColor } from '@/ui/tokens/colors';

import { useCommunityDetailContext } from '../CommunityDetailProvider';
import { CommunityDetailContent } from './CommunityDetailContent';
import { CommunityDetailHeader } from './CommunityDetailHeader';
import { CommunityDetailVoteButtons } from './CommunityDetailVoteButtons';
import { PostFacts } from './PostFacts';

type CommunityDetailPostBodyProps = {
  post: CommunityPostRecord;
  categoryName: string;
  openPersonalityResultScreen: (personalityTag: string) => () => void;
  onFriendRequest: () => void;
};

/** The post itself, above its comments. */
export function CommunityDetailPostBody({
  post,
  categoryName,
  openPersonalityResultScreen,
  onFriendRequest,
}: CommunityDetailPostBodyProps) {
  const { t } = useTranslation();
  const { formatRegionName } = useCommunityRegions();
  const { handlePostVote } = useCommunityDetailContext();
  const isHangout = post.postType === 'hangout';
  return (
    <View style={styles.body}>
      <CommunityDetailHeader
        author={post.author}
        createdAt={post.createdAt}
        isMine={post.isMine}
        categoryName={categoryName}
        isBest={post.isBest}
        isHangout={isHangout}
        canSendLike={post.canSendLike}
        onOpenPersonalityResultScreen={openPersonalityResultScreen}
        onFriendRequest={onFriendRequest}
      />
      <CommunityDetailContent
        title={post.title}
        content={post.content}
        images={post.images ?? []}
        regionName={isHangout && post.regionCode ? formatRegionName(post.regionCode) : null}
        containerStyle={styles.content}
      />
      <CommunityDetailVoteButtons
        upvoteCount={post.upvoteCount}
        downvoteCount={post.downvoteCount}
        currentVote={post.myReaction}
        containerStyle={styles.votes}
        onVote={handlePostVote}
      />
      <PostFacts post={post} />
      <Divider
        weight={0.5}
        color={MirvoColor.BlackOp07}
        margin={16}
        containerStyle={styles.divider}
      />
      <Text weight="semibold" style={styles.heading}>
        {`${t('댓글.t')} ${post.commentCount}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { paddingBottom: 6 },
  content: { paddingTop: 20 },
  votes: { paddingBottom: 24 },
  divider: { paddingVertical: 16 },
  heading: { paddingHorizontal: 16 },
});
