import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import type { CommunityActivityRecord } from '@/core/api/records/community';
import { getFormatTimeAgo } from '@/core/dates/relativeTime';
import { isolate } from '@/core/i18n';
import { CommunityPostMetadataRow } from '@/features/community/parts/CommunityPostMetadataRow';
import { CommunityUserInfo } from '@/features/community/parts/CommunityUserInfo';
import { parseContentWithNickname } from '@/features/community/parts/parseContentWithNickname';
import { onSeenLayout } from '@/platform/seenLayout';
import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import { MirvoColor } from '@/ui/tokens/colors';

import { CategoryLabel } from '../../post/CategoryLabel';
import { ActionButton } from '../ActionButton';
import { getNotificationKind, joinLines } from './notificationKind';

type HandleNotification = (notification: CommunityActivityRecord) => void;

type CommunityActivityNotificationItemProps = {
  item: CommunityActivityRecord;
  categoryDisplayName: string;
  onPressItem: HandleNotification;
  onOpenProfileItem: HandleNotification;
  onViewProfileItem: HandleNotification;
  onOpenConversationItem: HandleNotification;
};

export function CommunityActivityNotificationItem({
  item,
  categoryDisplayName,
  onPressItem,
  onOpenProfileItem,
  onViewProfileItem,
  onOpenConversationItem,
}: CommunityActivityNotificationItemProps) {
  const { t } = useTranslation();
  const [isWrapped, setIsWrapped] = useState(false);
  const { metadata, isRead, personalityTag = '', createdAt } = item;
  const { actorGender = 'M', actorNickname, actorProfileImage, postTitle = '' } = metadata;

  const content = joinLines(item.content);
  const kind = getNotificationKind(item);
  const buttons = {
    openable: { text: t('프로필 열기.t'), onPress: onOpenProfileItem },
    viewable: { text: t('프로필 보기.t'), onPress: onViewProfileItem },
    conversation: { text: t('대화 열기.t'), onPress: onOpenConversationItem },
    plain: undefined,
  };
  const button = buttons[kind];
  const isKnown = kind === 'viewable' || kind === 'conversation';
  return (
    <View style={!isRead && styles.unread}>
      {/* Beside the button, not around it: controls can't hold others. */}
      <Touchable
        label={content}
        onPress={() => onPressItem(item)}
        style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
      />
      <View style={styles.row}>
        <CommunityPostMetadataRow
          items={[
            {
              content: (
                <CategoryLabel
                  name={categoryDisplayName}
                  isHangout={metadata.postType === 'hangout'}
                  color="black-op-40"
                />
              ),
            },
            { content: postTitle, isShrinkable: true },
            { content: getFormatTimeAgo(createdAt) },
          ]}
          containerStyle={styles.facts}
        />
        <View style={styles.line}>
          <CommunityUserInfo
            gender={actorGender}
            nickname={actorNickname}
            personalityTypeTag={personalityTag}
            defaultLayout={false}
            containerStyle={[styles.sentence, isWrapped && styles.wrapped]}
          >
            <CommunityUserInfo.Avatar size={20} uri={isKnown ? actorProfileImage : undefined} />
            <View
              style={styles.text}
              onLayout={onSeenLayout(({ height }) => setIsWrapped(height > 1.5 * LINE_HEIGHT))}
            >
              <Text weight="semibold" lineHeight={LINE_HEIGHT} color="black-op-60">
                {parseContentWithNickname(content, actorNickname).map((piece, index) => (
                  <Text
                    key={index}
                    weight="semibold"
                    lineHeight={LINE_HEIGHT}
                    color={piece.isNickname ? 'black' : 'black-op-60'}
                  >
                    {piece.isNickname ? isolate(piece.text) : piece.text}
                  </Text>
                ))}
              </Text>
            </View>
          </CommunityUserInfo>
          {button && <ActionButton text={button.text} onPress={() => button.onPress(item)} />}
        </View>
      </View>
    </View>
  );
}

const LINE_HEIGHT = 22;

const styles = StyleSheet.create({
  unread: { backgroundColor: MirvoColor.MirvoPurpleOp05 },
  pressed: { backgroundColor: MirvoColor.BlackOp03 },
  // Presses fall through to the row, except those on the button.
  row: { gap: 8, paddingHorizontal: 16, paddingVertical: 16, pointerEvents: 'box-none' },
  facts: { maxWidth: '73%', pointerEvents: 'none' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, pointerEvents: 'box-none' },
  sentence: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    pointerEvents: 'none',
  },
  wrapped: { alignItems: 'flex-start' },
  text: { flex: 1 },
});
