import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { debounce } from '@/core/debounce';
import { ClearButton } from '@/ui/components/ClearButton';
import { MirvoTextInput } from '@/ui/components/MirvoTextInput';
import { useTagNotification } from '@/ui/overlays';
import { MirvoColor } from '@/ui/tokens/colors';
import { SheetAvatar } from '@/ui/sheets/bodies/SheetAvatar';

import { refuseSparkMessage, SPARK_MESSAGE_LENGTH } from './sparkMessageRules';

const WARNING_DELAY_MS = 500;

type SpecialLikeMessageInputProps = {
  defaultValue?: string;
  /** The sender. */
  profile: { imageUrl?: string };
  onChangeText: (text: string) => void;
};

/** Tells once why a burst of edits was refused. */
function useDelayedWarning() {
  const { open } = useTagNotification();
  const [warn] = useState(() =>
    debounce((message: string) => open({ type: 'warn', message }), WARNING_DELAY_MS),
  );
  useEffect(() => warn.cancel, [warn]);
  return warn;
}

/** The message that goes with a spark, written as it will look in the chat. */
export function SpecialLikeMessageInput({
  defaultValue = '',
  profile,
  onChangeText,
}: SpecialLikeMessageInputProps) {
  const { t } = useTranslation();
  const warn = useDelayedWarning();
  const [text, setText] = useState(defaultValue);
  const [isFocused, setFocused] = useState(false);

  const change = (next: string) => {
    setText(next);
    onChangeText(next);
  };
  const handleChange = (next: string) => {
    const refusal = refuseSparkMessage(next);
    if (refusal) warn(t(refusal, { value: SPARK_MESSAGE_LENGTH }));
    else change(next);
  };

  return (
    <View style={styles.row}>
      <SheetAvatar imageUrl={profile.imageUrl} size={32} />
      <MirvoTextInput
        variant="bigBody3M"
        multiline
        value={text}
        maxLength={SPARK_MESSAGE_LENGTH}
        placeholder={t('함께 보낼 메시지를 작성해보세요.t')}
        placeholderTextColor="black-op-20"
        containerStyle={styles.bubble}
        inputStyle={styles.input}
        onChangeText={handleChange}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        right={
          isFocused && text !== '' ? (
            <ClearButton icon="DeleteFilled" style={styles.clear} onPress={() => change('')} />
          ) : undefined
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingTop: 20 },
  bubble: {
    flex: 1,
    minHeight: 44,
    maxHeight: 94,
    borderRadius: 16,
    borderTopLeftRadius: 8,
    backgroundColor: MirvoColor.Gray200,
  },
  input: { marginVertical: 10, marginLeft: 12, marginRight: 12 },
  clear: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
