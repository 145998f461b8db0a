import { useRef, useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import {
  MirvoTextInput,
  type MirvoTextInputProps,
  type TextField,
} from '@/ui/components/MirvoTextInput';
import { Touchable } from '@/ui/components/Touchable';

import { useChatStyle } from './chatStyle';
import { isSendKey, restartTyping } from './sendKey';
import { useChatRoom } from './useChatRoom';
import { useChatRoomMessageList } from './useChatRoomMessageList';
import { useChatRoomMessageSend } from './useChatRoomMessageSend';

type ChatSendFieldProps = {
  containerStyle?: StyleProp<ViewStyle>;
  textInputProps?: Partial<MirvoTextInputProps>;
  afterSubmit?: (text: string) => void;
  /** What the send button shows. */
  renderSendIcon?: (disabled: boolean) => ReactNode;
};

/** Where the user writes. */
export function ChatSendField({
  containerStyle,
  textInputProps = {},
  afterSubmit,
  renderSendIcon,
}: ChatSendFieldProps) {
  const { t } = useTranslation();
  const { inputField } = useChatStyle();
  const { isDisconnected } = useChatRoom();
  const { isLoading, isError } = useChatRoomMessageList();
  const { sendMessage } = useChatRoomMessageSend();
  const field = useRef<TextField>(null);
  const [text, setText] = useState('');

  if (isLoading || isError) return null;

  const editable = !isDisconnected;
  const isSendingOff = !editable || text.trim() === '';
  const send = () => {
    if (isSendingOff) return;
    void sendMessage(text);
    restartTyping(field.current);
    setText('');
    afterSubmit?.(text);
  };

  return (
    <View
      style={[
        styles.bar,
        { backgroundColor: inputField.container.backgroundColor },
        containerStyle,
      ]}
    >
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
        lineHeight={21}
        containerStyle={[styles.box, { backgroundColor: inputField.container.borderColor }]}
        inputStyle={styles.input}
        {...textInputProps}
        placeholder={
          textInputProps.placeholder ??
          (editable ? t('다정한 인사를 건네보세요.t') : t('종료된 대화예요.t'))
        }
        editable={editable}
        placeholderTextColor={inputField.placeholder.color}
      />
      <Touchable
        label={t('메시지 보내기.t')}
        disabled={isSendingOff}
        onPress={send}
        style={({ pressed }) => [styles.send, pressed && styles.pressed]}
      >
        {renderSendIcon?.(isSendingOff)}
      </Touchable>
    </View>
  );
}

const SEND_SIZE = 48;
const BAR_INSET = 9.5;
const LOWEST_BOX = 40;

const LINE_GAP = 8;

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
  },
  box: { flex: 1, minHeight: LOWEST_BOX, maxHeight: 88, borderRadius: 16, ...edge.box },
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
