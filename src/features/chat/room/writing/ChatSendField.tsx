import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import { MirvoTextInput, type TextField } from '@/ui/components/MirvoTextInput';
import { Touchable } from '@/ui/components/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { useChatRoom } from '../state/useChatRoom';
import { isSendKey, restartTyping } from './sendKey';
import { useSendMessage } from './useSendMessage';

type ChatSendFieldProps = {
  /** What the user has begun to write comes back with the field. */
  isHidden: boolean;
};

/** Where the user writes. */
export function ChatSendField({ isHidden }: ChatSendFieldProps) {
  const { t } = useTranslation();
  const { isDisconnected } = useChatRoom();
  const { sendMessage } = useSendMessage();
  const field = useRef<TextField>(null);
  const [text, setText] = useState('');

  if (isHidden) return null;

  const isSendingOff = isDisconnected || text.trim() === '';
  const send = () => {
    if (isSendingOff) return;
    void sendMessage(text);
    restartTyping(field.current);
    setText('');
  };

  return (
    <View style={styles.bar}>
      <MirvoTextInput
        ref={field}
        value={text}
        onChangeText={setText}
        onKeyPress={(event) => {
          if (!isSendKey(event)) return;
          event.preventDefault();
          send();
        }}
        multiline
        hitSlop={LINE_GAP}
        fontFamily="PretendardMedium"
        fontSize={16}
        lineHeight={LINE_HEIGHT}
        containerStyle={styles.box}
        inputStyle={styles.input}
        placeholder={isDisconnected ? t('종료된 대화예요.t') : t('다정한 인사를 건네보세요.t')}
        placeholderTextColor="black-op-20"
        editable={!isDisconnected}
      />
      <Touchable
        label={t('메시지 보내기.t')}
        disabled={isSendingOff}
        onPress={send}
        style={({ pressed }) => [styles.send, pressed && styles.pressed]}
      >
        <Icon
          name="ChatInputSend"
          color={isSendingOff ? MirvoColor.BlackOp20 : MirvoColor.MirvoPurple}
        />
      </Touchable>
    </View>
  );
}

const SEND_SIZE = 48;
const BAR_INSET = 9.5;
const LOWEST_BOX = 40;
const LINE_GAP = 8;
const LINE_HEIGHT = 21;
/** Whole ones: longer texts scroll. */
const MOST_LINES = 3;

/**
 * Keeps long texts clear of the box's edge while they scroll, though a press there begins to write. Phones
 * let a field grow with its text; browsers have to be told, and scroll a padding along with the text.
 */
const edge: { box: ViewStyle; input: object } = Platform.select({
  default: { box: { paddingVertical: LINE_GAP }, input: {} },
  web: {
    box: {},
    input: {
      fieldSizing: 'content',
      borderTopWidth: LINE_GAP,
      borderBottomWidth: LINE_GAP,
      borderColor: 'transparent',
    },
  },
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingVertical: BAR_INSET,
    paddingLeft: 12,
    paddingRight: SEND_SIZE,
    backgroundColor: MirvoColor.White,
  },
  box: {
    flex: 1,
    minHeight: LOWEST_BOX,
    maxHeight: MOST_LINES * LINE_HEIGHT + 2 * LINE_GAP,
    borderRadius: 16,
    backgroundColor: MirvoColor.Gray200,
    ...edge.box,
  },
  input: { paddingHorizontal: 12, ...edge.input },
  send: {
    position: 'absolute',
    right: 0,
    bottom: BAR_INSET + (LOWEST_BOX - SEND_SIZE) / 2,
    width: SEND_SIZE,
    height: SEND_SIZE,
    padding: 12,
  },
  pressed: { opacity: 0.6 },
});
