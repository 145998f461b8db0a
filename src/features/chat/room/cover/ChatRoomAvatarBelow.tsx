import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session';
import { Bubble } from '@/ui/components/chat';
import { Typography } from '@/ui/components/Typography';
import { cutText } from '@/ui/hooks/cutText';
import { MirvoColor } from '@/ui/tokens/colors';

import { timeAgo } from '../../parts/dateTexts';
import { calcRemainTime } from '../../parts/remainTime';
import { useLiveValue } from '../../parts/useLiveValue';
import type { ChatChannel } from '../../service/ChatChannel';
import { useChatRoom } from '../state/useChatRoom';
import { getOpeningTimeText } from './remainingTexts';

const LONGEST_MESSAGE = 150;

const shorten = (message: string) =>
  message.length > LONGEST_MESSAGE ? `${cutText(message, LONGEST_MESSAGE)}...` : message;

type ChatRoomAvatarBelowProps = {
  channel: ChatChannel;
};

/** How the two have met, and how long the chat can still be opened. */
export function ChatRoomAvatarBelow({ channel }: ChatRoomAvatarBelowProps) {
  const { t } = useTranslation();
  const { gender } = useSession();
  const { nickname = '' } = useChatRoom().partner;
  const isSpark = channel.likeCategory === 'special_like';
  const sparkMessage = isSpark ? channel.data?.likeMessage : '';
  const isReceived = channel.likeDirection === 'received';

  const timeText = useLiveValue(
    () =>
      gender === 'M'
        ? getOpeningTimeText(calcRemainTime(channel.data?.expirationDate))
        : timeAgo(channel.createdAt),
    1000,
  );

  return (
    <View style={styles.container}>
      <Typography variant="titleB" align="center">
        {t('{{nickname}}님과 {{option}}\n친구가 되었어요.t', {
          nickname,
          option: isSpark ? t('스파크로.t') : '',
        })}
      </Typography>
      {timeText !== '' && (
        <Typography variant="body3M" color="black-op-40" align="center">
          {timeText}
        </Typography>
      )}
      {sparkMessage ? (
        <Bubble
          smallRadiusPosition={[isReceived ? 'left-top' : 'right-top']}
          backgroundColor={isReceived ? MirvoColor.Gray200 : MirvoColor.MirvoDeepPurple}
          textColor={isReceived ? 'black' : 'white'}
          containerStyle={styles.spark}
        >
          {shorten(sparkMessage)}
        </Bubble>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', gap: 8 },
  spark: { marginTop: 12 },
});
