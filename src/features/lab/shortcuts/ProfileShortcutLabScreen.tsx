import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  USER_PROFILE_CARD_FUNNEL,
  type UserProfileCardFunnel,
} from '@/core/profile/userProfileCardFunnel';
import { getStoredObject, setStoredObject, storeKey } from '@/core/storage';
import { useRecordProfileView } from '@/people/deeds/useRecordProfileView';
import { openProfileCard } from '@/people/profile-card/openProfileCard';
import { showAlert } from '@/platform/alert';
import { Typography } from '@/ui/components/Typography';

import { ChipGroup } from '../ChipGroup';
import { LabScreenTemplate } from '../LabScreenTemplate';
import { LabTextInput } from '../LabTextInput';
import { parseId } from './parseId';

type Shortcut = { profileId: string; from: string };

const origins = Object.values(USER_PROFILE_CARD_FUNNEL);
const choices = origins.map((origin) => ({ label: origin, value: origin }));

const isOrigin = (text: unknown): text is UserProfileCardFunnel =>
  origins.some((origin) => origin === text);

/** Cards opened from these places tell the person that somebody has looked. */
const isSeen = (from: UserProfileCardFunnel) =>
  from === USER_PROFILE_CARD_FUNNEL.NEARBY || from === USER_PROFILE_CARD_FUNNEL.EXPLORE;

/** Opens anybody's profile card as if from somewhere in the app. */
export function ProfileShortcutLabScreen() {
  const recordView = useRecordProfileView();
  const [profileId, setProfileId] = useState('');
  const [from, setFrom] = useState<UserProfileCardFunnel>(
    USER_PROFILE_CARD_FUNNEL.HOME_TAB_RECOMMENDATION,
  );

  useEffect(() => {
    void getStoredObject<Partial<Shortcut>>(storeKey.labProfileShortcut).then((last) => {
      if (last?.profileId) setProfileId(last.profileId);
      if (isOrigin(last?.from)) setFrom(last.from);
    });
  }, []);

  const openCard = async () => {
    const id = parseId(profileId);
    if (id === undefined) return showAlert('유효한 프로필 ID를 입력하세요.');
    await setStoredObject(storeKey.labProfileShortcut, { profileId: profileId.trim(), from });
    if (isSeen(from)) recordView({ targetProfileId: id, path: from });
    return openProfileCard({ profile: { id }, from });
  };

  return (
    <LabScreenTemplate
      title="프로필 상세 바로가기"
      cta={{ label: '프로필 상세로 이동', onPress: () => void openCard() }}
    >
      <Typography variant="body2Sb">프로필 ID (profileId)</Typography>
      <LabTextInput
        value={profileId}
        placeholder="예: 500123 (userId 아님)"
        keyboardType="number-pad"
        onChangeText={setProfileId}
      />
      <View style={styles.label}>
        <Typography variant="body2Sb" style={styles.rigid}>
          from (진입경로)
        </Typography>
        <Typography
          variant="caption2R"
          color={isSeen(from) ? 'mirvo-purple' : 'black-op-40'}
          style={styles.hint}
        >
          {isSeen(from)
            ? "상대의 '나를 조회한 친구'에 노출됩니다"
            : "nearby · explore만 '나를 조회한 친구'에 노출됩니다"}
        </Typography>
      </View>
      <ChipGroup choices={choices} selected={from} onSelect={setFrom} />
    </LabScreenTemplate>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rigid: { flexShrink: 0 },
  hint: { flexShrink: 1 },
});
