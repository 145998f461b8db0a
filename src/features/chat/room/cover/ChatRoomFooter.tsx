import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { createLogPrefix } from '@/core/config/createLogPrefix';
import { reportBugsnag } from '@/core/crash';
import { createProfileEventProperties } from '@/core/match/createProfileEventProperties';
import { useSession } from '@/core/session';
import { ButtonPrice } from '@/ui/components/ButtonPrice';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { Typography } from '@/ui/components/Typography';

import { calcRemainTime } from '../../parts/remainTime';
import { useLiveValue } from '../../parts/useLiveValue';
import type { ChatChannel } from '../../service/ChatChannel';
import { useChatRoom } from '../state/useChatRoom';
import { getCountdownText } from './remainingTexts';
import { useOpenChatBottomSheet } from './useOpenChatBottomSheet';

const { AMPLITUDE, BRAZE } = UserEventTarget;

/** Only men are told when the connection ends. */
function Countdown({ channel }: { channel: ChatChannel }) {
  const text = useLiveValue(
    () => getCountdownText(calcRemainTime(channel.data?.expirationDate)),
    1000,
  );
  return (
    <Typography variant="caption2R" color="white-op-60">
      {text}
    </Typography>
  );
}

type ChatRoomFooterProps = {
  channel: ChatChannel;
  source?: string;
};

/** Opens the chat. */
export function ChatRoomFooter({ channel, source }: ChatRoomFooterProps) {
  const { t } = useTranslation();
  const { gender, isSubscriptionAvailable } = useSession();
  const { channelUrl, connection, chatProfile, partner } = useChatRoom();
  const {
    openChat,
    openChatWithSubscription,
    isPendingOpenChat,
    isOpenChatFree,
    openChatItemAmount,
  } = useOpenChatBottomSheet();
  const isMan = gender === 'M';
  const hasPrice = !isOpenChatFree && !isSubscriptionAvailable;

  const handleOpenChat = async () => {
    const open = isSubscriptionAvailable ? openChatWithSubscription : openChat;
    try {
      const { data } = await open({
        chatServerUrl: channelUrl,
        connectionId: connection?.id ?? 0,
        targetProfileId: partner.profileId ?? 0,
        profile: {
          nickname: partner.nickname ?? '',
          imageUrl: chatProfile?.images[0]?.path,
        },
      });
      const { userId, age, gender: targetGender } = chatProfile ?? {};
      userEvent.log(
        'open_chat',
        {
          type: data.useType,
          source: 'send_like',
          is_special: channel.likeCategory === 'special_like',
          is_special_message: Boolean(channel.data?.likeMessage),
          ...createProfileEventProperties({ userId, age, gender: targetGender }),
        },
        [AMPLITUDE, BRAZE],
      );
    } catch (error) {
      const { logPrefix } = createLogPrefix({ icon: '💬', scope: 'ChatRoomFooter' });
      reportBugsnag(error, {
        values: { context: logPrefix('handleOpenChat'), channelUrl, source },
      });
    }
  };

  const price = t('비스킷 {{value}}개.t', { value: openChatItemAmount });
  return (
    <View style={styles.container}>
      <Typography variant="caption1M" color="black-op-40" align="center">
        {t('대화 열고 48시간 동안 답장이 없으면 비스킷을 돌려드려요.t')}
      </Typography>
      <MirvoButton
        label={hasPrice ? `${t('대화 열기.t')}, ${price}` : t('대화 열기.t')}
        disabled={isPendingOpenChat}
        onPress={handleOpenChat}
        style={{ height: isMan ? 54 : 44 }}
      >
        <View style={styles.lines}>
          <View style={styles.line}>
            <Typography variant="buttonSb" color="white">
              {t('대화 열기.t')}
            </Typography>
            {hasPrice && <ButtonPrice point={openChatItemAmount} />}
          </View>
          {isMan && <Countdown channel={channel} />}
        </View>
      </MirvoButton>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { gap: 12 },
  lines: { alignItems: 'center' },
  line: { flexDirection: 'row', alignItems: 'center' },
});
