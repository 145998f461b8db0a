import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import type { CommunityLikeRecord } from '@/core/api/records/community';
import { getTimeRemaining } from '@/core/dates/relativeTime';
import { useCommunityUserPersonality } from '@/features/community/core';
import {
  CommunityPostMetadataRow,
  MetadataText,
  type CommunityPostMetadataItem,
} from '@/features/community/parts/CommunityPostMetadataRow';
import { CommunityUserInfo } from '@/features/community/parts/CommunityUserInfo';
import { RightThinOutlinedIcon, SparkFilledIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

import { ActionButton } from '../ActionButton';
import type { FriendSectionType } from './friendSections';
import { isCutMessage, MessageBox } from './MessageBox';

type CommunityActivityFriendListItemProps = {
  item: CommunityLikeRecord;
  sectionType: FriendSectionType;
  /** For received requests: asks before the sender is shown. */
  onOpenProfile?: (like: CommunityLikeRecord) => void;
  onViewProfile: (profileId: number, nickname: string, profileImage?: string | null) => void;
  onPressViewPost?: (like: CommunityLikeRecord) => void;
};

const SparkBadge = () => (
  <View style={styles.spark}>
    <SparkFilledIcon width={12} color={MirvoColor.White} />
  </View>
);

/** A friend request; the person in it is the other one. */
export function CommunityActivityFriendListItem({
  item,
  sectionType,
  onOpenProfile,
  onViewProfile,
  onPressViewPost,
}: CommunityActivityFriendListItemProps) {
  const { t } = useTranslation();
  const { openPersonalityResultScreen } = useCommunityUserPersonality();
  const [isExpanded, setIsExpanded] = useState(false);
  const [hasMoreLines, setHasMoreLines] = useState(false);

  const { isViewed, profileId, nickname, profileImage, message, personalityTag } = item;
  const isReceived = sectionType === 'received';
  const isSpark = item.category === 'special_like';
  const isUnread = isReceived && !item.isRead;

  const facts: CommunityPostMetadataItem[] = [{ content: getTimeRemaining(item.expiresAt) }];
  if (item.postId !== null && item.categoryId !== null) {
    const label = t('게시글 보기.t');
    facts.push({
      content: (
        <View style={styles.link}>
          <MetadataText>{label}</MetadataText>
          <RightThinOutlinedIcon width={12} color={MirvoColor.BlackOp40} />
        </View>
      ),
      label,
      onPress: () => onPressViewPost?.(item),
    });
  }
  if (!isReceived && isSpark) facts.push({ content: t('스파크 보냄.t') });

  const describeButton = () => {
    if (isViewed) {
      return {
        text: t('프로필 보기.t'),
        onPress: () => onViewProfile(profileId, nickname, profileImage),
      };
    }
    if (!isReceived) return { text: t('대기 중.t'), disabled: true };
    return { text: t('프로필 열기.t'), onPress: () => onOpenProfile?.(item) };
  };

  return (
    <View style={[styles.row, isUnread && styles.unread]}>
      <CommunityUserInfo
        gender={item.gender}
        nickname={nickname}
        personalityTypeTag={personalityTag}
        defaultLayout={false}
        containerStyle={styles.person}
      >
        <CommunityUserInfo.Avatar
          size={48}
          uri={isViewed ? profileImage : undefined}
          customBadge={isReceived && isSpark && <SparkBadge />}
        />
        <View style={styles.texts}>
          <View style={styles.name}>
            <CommunityUserInfo.Nickname
              size={16}
              lineHeight={22}
              weight="bold"
              color="black"
              numberOfLines={1}
              style={styles.nickname}
            />
            <CommunityUserInfo.PersonalityChip
              onPress={openPersonalityResultScreen(personalityTag)}
            />
          </View>
          <CommunityPostMetadataRow items={facts} isWrapping />
        </View>
        <ActionButton {...describeButton()} />
      </CommunityUserInfo>
      {isReceived && isSpark && message ? (
        <MessageBox
          message={message}
          showUnreadStyle={isUnread}
          isExpanded={isExpanded}
          hasMoreLines={hasMoreLines}
          onTextLayout={(lineCount) => setHasMoreLines(isCutMessage(lineCount))}
          onExpandPress={() => setIsExpanded(true)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  unread: { backgroundColor: MirvoColor.MirvoPurpleOp05 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 2 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  nickname: { flexShrink: 1 },
  link: { flexDirection: 'row', alignItems: 'center' },
  spark: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: MirvoColor.White,
    borderRadius: 10,
    backgroundColor: MirvoColor.MirvoPurple,
  },
});
