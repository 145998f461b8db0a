import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type TextInput, type TextInputProps } from 'react-native';

import { digitsOf } from '@/core/digitsOf';
import { deviceKeyboard } from '@/platform/keyboard';
import { useKeyboardVisible } from '@/ui/hooks/useKeyboardVisible';
import { MirvoColor } from '@/ui/tokens/colors';

import { BlinkingCursor } from './BlinkingCursor';
import { MirvoTextInput } from './MirvoTextInput';
import { Typography } from './Typography';

export type PinInputHandle = {
  focus: () => void;
  focusLast: () => void;
  /** Empties the code, says so through `onChangeCode` and takes the focus. */
  reset: () => void;
  setCode: (text: string) => void;
};

type PinInputProps = Pick<TextInputProps, 'textContentType' | 'autoComplete' | 'autoFocus'> & {
  length: number;
  hasError?: boolean;
  initialValue?: string;
  onChangeCode: (code: string) => void;
  /** The last digit has been typed, pasted or filled in by the system. */
  onFilled?: (code: string) => void;
  /** What a screen reader calls the field; the number of digits when left out. */
  label?: string;
  ref?: Ref<PinInputHandle>;
};

const cleanCode = (text: string, length: number) => digitsOf(text).slice(0, length);

/** Digit slots over one unseen field, which receives typing, pasting and the code from the message. */
export function PinInput({
  length,
  autoFocus = true,
  hasError = false,
  initialValue = '',
  textContentType,
  autoComplete,
  onChangeCode,
  onFilled,
  label,
  ref,
}: PinInputProps) {
  const { t } = useTranslation();
  const field = useRef<TextInput>(null);
  const [code, setCode] = useState(() => cleanCode(initialValue, length));
  const [isFocused, setIsFocused] = useState(false);
  const isKeyboardVisible = useKeyboardVisible();

  const store = (next: string) => {
    setCode(next);
    onChangeCode(next);
  };
  const focus = () => field.current?.focus();

  useImperativeHandle(ref, () => ({
    focus,
    focusLast: focus,
    reset: () => {
      store('');
      focus();
    },
    setCode: (text) => store(cleanCode(text, length)),
  }));

  // A refused code stays to be read and mended, but the next digit begins a new one.
  // While an input method composes that one, the field still holds the refused one before it.
  const [refusedCode, setRefusedCode] = useState('');
  if (hasError && code.length === length && code !== refusedCode) setRefusedCode(code);

  const handleChangeText = (text: string) => {
    const isBehind = refusedCode !== '' && text.startsWith(refusedCode);
    const added = isBehind ? cleanCode(text.slice(length), length) : '';
    const next = added || cleanCode(text, length);
    if (next === code) return;
    store(next);
    if (next.length < length) return;
    deviceKeyboard.dismiss();
    onFilled?.(next);
  };

  const cursorSlot = isFocused && isKeyboardVisible ? Math.min(code.length, length - 1) : undefined;

  return (
    <View style={styles.row}>
      {Array.from({ length }, (_, index) => (
        <View key={index} aria-hidden style={[styles.slot, hasError && styles.wrongSlot]}>
          <Typography
            fontFamily="PretendardSemiBold"
            fontSize={28}
            lineHeight={32}
            color="mirvo-purple"
            align="center"
          >
            {code[index]}
          </Typography>
          {index === cursorSlot && (
            <BlinkingCursor style={code.length === length ? styles.cursorAtEnd : styles.cursor} />
          )}
        </View>
      ))}
      <MirvoTextInput
        ref={field}
        value={code}
        onChangeText={handleChangeText}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        label={label ?? t('숫자 {{value}}자리 입력.t', { value: length })}
        keyboardType="number-pad"
        maxLength={refusedCode === '' ? length : 2 * length}
        autoFocus={autoFocus}
        textContentType={textContentType}
        autoComplete={autoComplete}
        caretHidden
        selectionColor="transparent"
        fontFamily="PretendardSemiBold"
        fontSize={28}
        lineHeight={32}
        color="transparent"
        containerStyle={StyleSheet.absoluteFill}
        inputStyle={styles.field}
      />
    </View>
  );
}

const SLOT_HEIGHT = 80;
const CURSOR_HEIGHT = 32;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', gap: 8 },
  slot: {
    width: 66,
    height: SLOT_HEIGHT,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: MirvoColor.Gray200,
  },
  wrongSlot: { backgroundColor: 'rgba(239, 63, 63, 0.05)' },
  cursor: { position: 'absolute' },
  cursorAtEnd: {
    position: 'absolute',
    left: '50%',
    marginLeft: 10,
    top: (SLOT_HEIGHT - CURSOR_HEIGHT) / 2,
  },
  // The digits lie on one another at the edge, so that a press always sets the caret behind them all.
  field: { letterSpacing: -16 },
});
