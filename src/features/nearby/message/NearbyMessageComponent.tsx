import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { deviceKeyboard } from '@/platform/keyboard';
import { ClearButton } from '@/ui/components/ClearButton';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { MirvoTextInput, type TextField } from '@/ui/components/MirvoTextInput';
import { Typography } from '@/ui/components/Typography';
import { useTagNotification } from '@/ui/overlays';
import { MirvoColor } from '@/ui/tokens/colors';

import { refuseTip } from './refuseTip';
import { TipSamples } from './TipSamples';

const FOCUS_DELAY_MS = 200;
const REFUSAL_LOCK_MS = 1000;
const KEYBOARD_GOES_MS = 300;

type NearbyMessageComponentProps = {
  /** The tip that the user shares now. */
  prevMessage?: string;
  /** What the user wrote before the server refused it. */
  draft?: string;
  /** How many people have shared one. */
  messageTotalCount?: number;
  onPressDone: (text: string) => void;
};

/** Writes a short tip about the neighbourhood. */
export function NearbyMessageComponent({
  prevMessage,
  draft = prevMessage ?? '',
  messageTotalCount,
  onPressDone,
}: NearbyMessageComponentProps) {
  const { open } = useTagNotification();
  const [text, setText] = useState(draft);
  const [isLocked, setLocked] = useState(false);
  const input = useRef<TextField>(null);

  useEffect(() => {
    const focusing = setTimeout(() => input.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(focusing);
  }, []);

  useEffect(() => {
    if (!isLocked) return undefined;
    const unlocking = setTimeout(() => setLocked(false), REFUSAL_LOCK_MS);
    return () => clearTimeout(unlocking);
  }, [isLocked]);

  const handleChange = (next: string) => {
    if (isLocked) return;
    const refusal = refuseTip(next);
    if (refusal === undefined) {
      setText(next);
      return;
    }
    setLocked(true);
    open({ type: 'negative', message: refusal });
  };

  const handleDone = () => {
    deviceKeyboard.dismiss();
    setTimeout(() => onPressDone(text), KEYBOARD_GOES_MS);
  };

  return (
    <View style={styles.column}>
      <Typography variant="bigBody3M" color="black-op-40">
        {`${messageTotalCount?.toLocaleString() ?? ''}명이 공유했어요`}
      </Typography>
      <MirvoTextInput
        ref={input}
        variant="bigBody3M"
        multiline
        autoCapitalize="none"
        label="동네 꿀팁"
        value={text}
        onChangeText={handleChange}
        containerStyle={styles.field}
        inputStyle={styles.input}
        left={<TipSamples isShown={text === ''} />}
        right={
          text === '' ? undefined : <ClearButton style={styles.clear} onPress={() => setText('')} />
        }
      />
      <MirvoButton
        size="large"
        disabled={text === '' || text === prevMessage}
        style={styles.done}
        onPress={handleDone}
      >
        등록하기
      </MirvoButton>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: 16, paddingTop: 8 },
  field: {
    minHeight: 48,
    marginTop: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 16,
    backgroundColor: MirvoColor.Gray200,
  },
  input: { minHeight: 24 },
  clear: { marginLeft: 8, opacity: 0.4 },
  done: { marginTop: 16 },
});
