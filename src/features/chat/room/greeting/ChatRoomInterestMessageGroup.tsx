import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

import { ChatRoomReceivedMessage } from './ChatRoomReceivedMessage';
import { chooseTastes, type TastePair } from './commonTastes';

type ChatRoomInterestMessageGroupProps = {
  targetProfileImageUrl?: string;
  interests: TastePair;
  avoids: TastePair;
  onClickProfile?: () => void;
};

/** Gives the two something to talk about, as if the partner had said it. */
export function ChatRoomInterestMessageGroup({
  targetProfileImageUrl,
  interests,
  avoids,
  onClickProfile,
}: ChatRoomInterestMessageGroupProps) {
  const { t } = useTranslation();
  const { likes, areLikesCommon, dislikes } = chooseTastes(interests, avoids);
  const hasLikes = likes.length > 0;
  const hasDislikes = dislikes.length > 0;
  if (!hasLikes && !hasDislikes) return null;

  const partner = { targetProfileImageUrl, onClickProfile };
  return (
    <View style={styles.group}>
      {hasLikes && (
        <ChatRoomReceivedMessage
          {...partner}
          message={`${likes.join(', ')}\n${areLikesCommon ? t('똑같이 좋아해요👍.t') : t('좋아해요👍.t')}`}
          position="top"
          chainBottom={hasDislikes}
          bubbleBackgroundColor={areLikesCommon ? MirvoColor.MirvoPalePurple : undefined}
        />
      )}
      {hasDislikes && (
        <ChatRoomReceivedMessage
          {...partner}
          message={`${dislikes.join(', ')}\n${t('똑같이 싫어해요👎.t')}`}
          position={hasLikes ? 'middle' : 'top'}
          chainBottom={false}
          bubbleBackgroundColor={MirvoColor.MirvoPalePurple}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ group: { gap: 4, marginTop: 2, marginBottom: 20 } });
