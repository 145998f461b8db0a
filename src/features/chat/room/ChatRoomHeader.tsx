import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { ProfileAvatar } from '@/ui/components/ProfileAvatar';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';

import { openProfile } from './openProfile';
import { useChatRoom } from './state/useChatRoom';

/** Whom the user talks to. */
export function ChatRoomHeader() {
  const { t } = useTranslation();
  const { chatProfile, partner, isDisconnected } = useChatRoom();
  const { profileId, nickname = '' } = partner;
  return (
    <Touchable
      label={`${nickname}, ${t('프로필 보기.t')}`}
      disabled={isDisconnected || !profileId}
      onPress={() => profileId && openProfile(profileId)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <ProfileAvatar size={32} uri={isDisconnected ? undefined : chatProfile?.images[0]?.path} />
      <Typography variant="bigBody1B" numberOfLines={1} style={styles.name}>
        {nickname}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 48,
  },
  name: { flexShrink: 1 },
  pressed: { opacity: 0.6 },
});
