import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { ProfileAvatar } from '@/ui/components/ProfileAvatar';

import { SpeechBubble } from './SpeechBubble';

const AVATAR_SIZE = 40;

type ChatRoomReceivedMessageProps = {
  message: string;
  targetProfileImageUrl?: string;
  /** Another bubble follows, which has the photo beside it. */
  chainBottom: boolean;
  position: 'top' | 'middle';
  bubbleBackgroundColor?: string;
  onClickProfile?: () => void;
};

/** Something said in the partner's name. */
export function ChatRoomReceivedMessage({
  message,
  targetProfileImageUrl,
  chainBottom,
  position,
  bubbleBackgroundColor,
  onClickProfile,
}: ChatRoomReceivedMessageProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      {chainBottom ? (
        <View style={styles.space} />
      ) : (
        <ProfileAvatar
          uri={targetProfileImageUrl}
          size={AVATAR_SIZE}
          label={t('프로필 보기.t')}
          onPress={onClickProfile}
        />
      )}
      <SpeechBubble
        type="incoming"
        position={position}
        message={message}
        backgroundColor={bubbleBackgroundColor}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, width: '90%' },
  space: { width: AVATAR_SIZE, height: AVATAR_SIZE },
});
