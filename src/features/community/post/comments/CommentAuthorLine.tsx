import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import type { CommunityCommentRecord } from '@/core/api/records/community';
import { getFormatTimeAgo } from '@/core/dates/relativeTime';
import { CommunityUserInfo } from '@/features/community/parts/CommunityUserInfo';
import { MetadataText } from '@/features/community/parts/CommunityPostMetadataRow';
import { Text } from '@/ui/components/Text';

import type { CommentThread } from './commentRow';

type CommentAuthorLineProps = Pick<
  CommentThread,
  'postAuthorNickname' | 'postAuthorUserId' | 'openPersonalityResultScreen'
> & { comment: CommunityCommentRecord };

export function CommentAuthorLine({
  comment,
  postAuthorNickname,
  postAuthorUserId,
  openPersonalityResultScreen,
}: CommentAuthorLineProps) {
  const { t } = useTranslation();
  const { nickname, userId, personalityTag, createdAt } = comment;
  // Who has a new nickname since is somebody else to the readers.
  const isPostAuthor = nickname === postAuthorNickname && userId === postAuthorUserId;
  return (
    <>
      <CommunityUserInfo.Nickname numberOfLines={1} style={styles.nickname} />
      <CommunityUserInfo.PersonalityChip onPress={openPersonalityResultScreen(personalityTag)} />
      <MetadataText>{getFormatTimeAgo(createdAt)}</MetadataText>
      {isPostAuthor && (
        <Text weight="semibold" size={12} lineHeight={18} color="mirvo-purple" style={styles.label}>
          {t('작성자.t')}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({ nickname: { flexShrink: 1 }, label: { flexShrink: 0 } });
