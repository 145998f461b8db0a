import { useTranslation } from 'react-i18next';
import {
  Dimensions,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { createQueryKey } from '@/core/api';
import type { CommunityCommentRecord, CommunityPostRecord } from '@/core/api/records/community';
import { ScreenName } from '@/core/navigation/ScreenName';
import { sleep } from '@/core/sleep';
import {
  useCommunityIdentity,
  useCommunityOpenPersonalityTest,
  useCommunityUserPersonality,
} from '@/features/community/core';
import { NextPageFooter } from '@/ui/components/BasicFlatList';
import { KeyboardAvoidingView } from '@/ui/components/KeyboardAvoidingView';
import { isUnavailable, loadNextPage, type QueryState } from '@/ui/components/queryState';
import { QueryView } from '@/ui/components/QueryView';
import { RefreshControl } from '@/ui/components/RefreshControl';
import { SafeFlatList } from '@/ui/components/SafeFlatList';
import { ScrollTopButton } from '@/ui/components/ScrollTopButton';
import { StatusView } from '@/ui/components/StatusView';
import { useRefreshControl } from '@/ui/hooks/useRefreshControl';
import { GrayFaceLesserPandaIcon } from '@/ui/icons';

import type { CommentThread } from '../comments/commentRow';
import { CommunityDetailCommentItem } from '../comments/CommunityDetailCommentItem';
import { useCommunityDetailContext } from '../CommunityDetailProvider';
import { CommunityDetailCommentInput } from './CommunityDetailCommentInput';
import { CommunityDetailErrorView } from './CommunityDetailErrorView';
import { CommunityDetailPostBody } from './CommunityDetailPostBody';
import { CommunityDetailRecommendSection } from './CommunityDetailRecommendSection';
import { CommunityDetailCommentSkeleton, CommunityDetailSkeleton } from './CommunityDetailSkeleton';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;
type ScrollProps = { onScroll?: (event: ScrollEvent) => void };

const SCROLL_TOP_TRIGGER = Dimensions.get('window').height / 2;

/** The post with its comments, or why there is none. */
export function CommunityDetailContainer({ onScroll }: ScrollProps) {
  const { t } = useTranslation();
  const { postId, categoryId, postDetail } = useCommunityDetailContext();
  const { category } = useCommunityIdentity({ initialCategoryId: categoryId });
  const { openBottomSheet } = useCommunityOpenPersonalityTest();

  const openPersonalityTest = () => {
    if (!category) return;
    openBottomSheet({
      category: category.name,
      title: t('게시글을 보려면 아래 테스트 중 하나를 진행해 주세요.t'),
      returnTo: {
        pathname: ScreenName.CommunityDetailScreen,
        params: { postId, categoryId },
        invalidateQueryKey: createQueryKey('CommunityPostDetail', { postId }),
      },
    });
  };

  if (postDetail.isPending) return <CommunityDetailSkeleton />;
  if (isUnavailable(postDetail)) {
    return (
      <CommunityDetailErrorView
        error={postDetail.error}
        onRetry={() => void postDetail.refetch()}
        onOpenPersonalityTest={openPersonalityTest}
      />
    );
  }
  return (
    <KeyboardAvoidingView style={styles.fill}>
      <PostWithComments
        post={postDetail.data}
        categoryName={category?.displayName ?? ''}
        onScroll={onScroll}
      />
      <CommunityDetailCommentInput />
    </KeyboardAvoidingView>
  );
}

type PostWithCommentsProps = ScrollProps & {
  post: CommunityPostRecord | undefined;
  categoryName: string;
};

function PostWithComments({ post, categoryName, onScroll }: PostWithCommentsProps) {
  const detail = useCommunityDetailContext();
  const { postId, commentList, handleFriendRequest, flatListRef, scrollToTop } = detail;
  const { openPersonalityResultScreen } = useCommunityUserPersonality();
  const { isRefreshing, handleRefresh } = useRefreshControl({ onRefetch: detail.handleRefetch });
  const scrollY = useSharedValue(0);

  const answer = async (comment: CommunityCommentRecord) => {
    const thread = comment.parentId
      ? commentList.data.find(({ id }) => id === comment.parentId)
      : comment;
    detail.answerComment(comment, thread);
    await sleep(100);
    detail.focusInput();
  };

  const askPostAuthor = () => {
    if (!post) return;
    const { nickname, personalityTag, gender } = post.author;
    void handleFriendRequest({
      targetProfileId: post.profileId,
      targetNickname: nickname,
      personalityTag,
      gender,
      sourceType: 'post',
      sourceId: postId,
    });
  };

  const askCommentAuthor = (comment: CommunityCommentRecord) => {
    const { id, profileId, nickname, personalityTag, gender } = comment;
    void handleFriendRequest(
      {
        targetProfileId: profileId,
        targetNickname: nickname,
        personalityTag,
        gender,
        sourceType: 'comment',
        sourceId: id,
      },
      id,
    );
  };

  const thread: CommentThread = {
    postId,
    postAuthorNickname: post?.author.nickname ?? '',
    postAuthorUserId: post?.userId ?? 0,
    mentionTargetId: detail.answerTargets.mentionTarget?.id,
    answeredCommentIds: detail.answeredCommentIds,
    openPersonalityResultScreen,
    onPressReply: (comment) => void answer(comment),
    onPressMore: detail.openCommentMoreMenu,
    onPressFriendRequest: askCommentAuthor,
    onPressDelete: detail.openCommentDeleteConfirm,
    onPressLike: ({ id }) => detail.handleCommentVote(id),
    onShowLikeUsers: ({ id }) => detail.openCommentVoterList(id),
  };

  return (
    <View style={styles.fill}>
      <SafeFlatList
        ref={flatListRef}
        data={commentList.data}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <CommunityDetailCommentItem comment={item} {...thread} />}
        ListHeaderComponent={
          post && (
            <CommunityDetailPostBody
              post={post}
              categoryName={categoryName}
              openPersonalityResultScreen={openPersonalityResultScreen}
              onFriendRequest={askPostAuthor}
            />
          )
        }
        ListEmptyComponent={<NoComments query={commentList.query} />}
        ListFooterComponent={<BelowComments posts={post?.recommendedPosts ?? []} />}
        onEndReachedThreshold={0.7}
        onEndReached={() => loadNextPage(commentList.query)}
        refreshControl={
          <RefreshControl refreshing={isRefreshing} onRefresh={() => void handleRefresh()} />
        }
        onScroll={(event: ScrollEvent) => {
          scrollY.set(event.nativeEvent.contentOffset.y);
          onScroll?.(event);
        }}
        onUserScroll={detail.leaveWritten}
        onContentSizeChange={detail.keepWrittenInSight}
        scrollEventThrottle={16}
        windowSize={11}
        keyboardDismissMode="interactive"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
      <ScrollTopButton scrollY={scrollY} triggerPoint={SCROLL_TOP_TRIGGER} onPress={scrollToTop} />
    </View>
  );
}

function NoComments({ query }: { query: QueryState }) {
  const { t } = useTranslation();
  return (
    <QueryView query={query} skeleton={<CommunityDetailCommentSkeleton />}>
      {() => (
        <StatusView variant="inline" gap={16} containerStyle={styles.empty}>
          <StatusView.Icon icon={<GrayFaceLesserPandaIcon width={50} height={50} />} />
          <StatusView.Description text={t('첫 댓글을 남겨보세요.t')} />
        </StatusView>
      )}
    </QueryView>
  );
}

/** Other posts wait until the last comment is there. */
function BelowComments({ posts }: { posts: CommunityPostRecord['recommendedPosts'] & object }) {
  const { commentList, handlePostPress } = useCommunityDetailContext();
  if (commentList.hasNextPage) return <NextPageFooter query={commentList.query} />;
  if (commentList.isLoading) return null;
  return <CommunityDetailRecommendSection posts={posts} onPostPress={handlePostPress} />;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingBottom: 24 },
  empty: { height: 200 },
});
