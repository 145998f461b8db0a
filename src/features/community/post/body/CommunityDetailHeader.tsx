import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import type { CommunityAuthor } from '@/core/api/records/community';
import { getFormatTimeAgo } from '@/core/dates/relativeTime';
import { CommunityUserInfo } from '@/features/community/parts/CommunityUserInfo';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { Text } from '@/ui/components/Text';
import { BestBadgeIcon } from '@/ui/icons';

import { CategoryLabel } from '../CategoryLabel';

type CommunityDetailHeaderProps = {
  author: CommunityAuthor;
  createdAt: string;
  isMine: boolean;
  categoryName: string;
  isBest?: boolean;
  isHangout?: boolean;
  canSendLike?: boolean;
  onOpenPersonalityResultScreen: (personalityTag: string) => () => void;
  onFriendRequest: () => void;
};

/** Where the post stands, and who wrote it. */
export function CommunityDetailHeader({
  author,
  createdAt,
  isMine,
  categoryName,
  isBest = false,
  isHangout = false,
  canSendLike = true,
  onOpenPersonalityResultScreen,
  onFriendRequest,
}: CommunityDetailHeaderProps) {
  const { t } = useTranslation();
  const { gender, nickname, personalityTag } = author;
  return (
    <View style={styles.header}>
      <View style={styles.line}>
        {isBest && <BestBadgeIcon />}
        <CategoryLabel name={categoryName} isHangout={isHangout} color="black-op-60" />
      </View>
      <CommunityUserInfo
        gender={gender}
        nickname={nickname}
        personalityTypeTag={personalityTag}
        isMine={isMine}
        defaultLayout={false}
        containerStyle={styles.author}
      >
        <CommunityUserInfo.Avatar size={36} />
        <View style={styles.person}>
          <View style={styles.line}>
            <CommunityUserInfo.Nickname
              numberOfLines={1}
              size={14}
              weight="semibold"
              color="black"
              style={styles.nickname}
            />
            <CommunityUserInfo.PersonalityChip
              onPress={onOpenPersonalityResultScreen(personalityTag)}
            />
          </View>
          <Text size={13} lineHeight={18} color="black-op-40">
            {getFormatTimeAgo(createdAt)}
          </Text>
        </View>
        {!isMine && (
          <MirvoButton size="small" disabled={!canSendLike} onPress={onFriendRequest}>
            {t('친구 신청.t')}
          </MirvoButton>
        )}
      </CommunityUserInfo>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 12, paddingHorizontal: 16, paddingTop: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  person: { flex: 1 },
  nickname: { flexShrink: 1 },
});
