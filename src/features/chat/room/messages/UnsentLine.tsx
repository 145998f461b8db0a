import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { useChatRoom } from '../state/useChatRoom';
import { useSendMessage } from '../writing/useSendMessage';

/** Stands under a message that wasn't sent, and lets the user decide what becomes of it. */
export function UnsentLine({ requestId }: { requestId: string }) {
  const { t } = useTranslation();
  const { sendAgain, throwAway } = useSendMessage();
  const { isDisconnected } = useChatRoom();
  const resend = { label: t('다시 보내기.t'), onPress: () => void sendAgain(requestId) };
  const remove = { label: t('삭제하기.t'), onPress: () => throwAway(requestId) };
  const choices = isDisconnected ? [remove] : [resend, remove];
  return (
    <View style={styles.line}>
      <Icon name="IcWarningInnermarkFilled" size={14} color={MirvoColor.NotiRed} />
      <Typography variant="caption1M" color={MirvoColor.NotiRed}>
        {t('전송 안 됨.t')}
      </Typography>
      {choices.map(({ label, onPress }) => (
        <Touchable key={label} label={label} hitSlop={10} onPress={onPress}>
          <Typography variant="caption1LinkSb" color="black-op-60" style={styles.choice}>
            {label}
          </Typography>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { textDecorationLine: 'underline' },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    paddingTop: 2,
    paddingBottom: 20,
  },
});
