import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { CommunityVoterRecord } from '@/core/api/records/community';
import { MirvoButton } from '@/ui/components/MirvoButton';

import { CommunityUserInfo } from './CommunityUserInfo';

type CommunityVoterListItemProps = {
  voter: CommunityVoterRecord;
  isMine: boolean;
  onPress: (voter: CommunityVoterRecord) => void;
};

export function CommunityVoterListItem({ voter, isMine, onPress }: CommunityVoterListItemProps) {
  const { t } = useTranslation();
  const { gender, nickname, personalityTag, canSendLike } = voter;
  return (
    <CommunityUserInfo
      gender={gender}
      nickname={nickname}
      personalityTypeTag={personalityTag}
      isMine={isMine}
      defaultLayout={false}
      containerStyle={styles.row}
    >
      <CommunityUserInfo.Avatar size={36} />
      <View style={styles.person}>
        <CommunityUserInfo.Nickname
          size={14}
          lineHeight={18}
          weight="semibold"
          numberOfLines={1}
          style={styles.nickname}
        />
        <CommunityUserInfo.PersonalityChip />
      </View>
      {!isMine && (
        <MirvoButton size="small" disabled={!canSendLike} onPress={() => onPress(voter)}>
          {t('친구 신청.t')}
        </MirvoButton>
      )}
    </CommunityUserInfo>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  nickname: { flexShrink: 1 },
});
