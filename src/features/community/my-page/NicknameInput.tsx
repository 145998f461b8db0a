import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { MirvoTextInput, type TextField } from '@/ui/components/MirvoTextInput';
import { Text } from '@/ui/components/Text';
import { MirvoColor } from '@/ui/tokens/colors';

import { MAX_NICKNAME_LENGTH } from './nicknameRules';

/** The sheet has to stand before the keyboard comes. */
const FOCUS_DELAY_MS = 300;

type NicknameInputProps = { initialValue: string; onChange: (nickname: string) => void };

export function NicknameInput({ initialValue, onChange }: NicknameInputProps) {
  const { t } = useTranslation();
  const field = useRef<TextField>(null);
  const [value, setValue] = useState(initialValue);

  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <MirvoTextInput
      ref={field}
      value={value}
      maxLength={MAX_NICKNAME_LENGTH}
      onChangeText={(text) => {
        setValue(text);
        onChange(text);
      }}
      placeholder={t('닉네임을 입력해주세요.t')}
      right={
        <Text size={14} lineHeight={18} color="black-op-40">
          {`${value.length}/${MAX_NICKNAME_LENGTH}`}
        </Text>
      }
      containerStyle={styles.field}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    height: 48,
    marginTop: 16,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: MirvoColor.Gray200,
  },
});
