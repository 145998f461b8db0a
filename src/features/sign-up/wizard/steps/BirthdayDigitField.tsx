import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { digitsOf } from '@/core/digitsOf';
import { MirvoTextInput, type TextField } from '@/ui/components/MirvoTextInput';
import { Typography } from '@/ui/components/Typography';

type BirthdayDigitFieldProps = {
  ref?: Ref<TextField>;
  /** Also gives the field its width. */
  placeholder: string;
  /** The unit that stands behind the digits. */
  label: string;
  value: string;
  onChangeText: (digits: string) => void;
  /** The backspace key, pressed while there is nothing left to delete. */
  onLeaveBackwards?: () => void;
};

export const BirthdayDigitField = ({
  ref,
  placeholder,
  label,
  value,
  onChangeText,
  onLeaveBackwards,
}: BirthdayDigitFieldProps) => (
  <View style={styles.field}>
    <View>
      <Typography
        variant="bigTitleB"
        color="black-op-20"
        align="right"
        numberOfLines={1}
        aria-hidden
        style={[styles.digits, value !== '' && styles.hidden]}
      >
        {placeholder}
      </Typography>
      <MirvoTextInput
        ref={ref}
        variant="bigTitleB"
        color="mirvo-purple"
        align="right"
        keyboardType="number-pad"
        label={label}
        value={value}
        maxLength={placeholder.length}
        onChangeText={(text) => onChangeText(digitsOf(text).slice(0, placeholder.length))}
        onKeyPress={({ nativeEvent }) => {
          if (nativeEvent.key === 'Backspace' && value === '') onLeaveBackwards?.();
        }}
        containerStyle={StyleSheet.absoluteFill}
        inputStyle={styles.digits}
      />
    </View>
    <Typography variant="bigTitleB" color={value === '' ? 'black-op-20' : 'mirvo-purple'}>
      {label}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  /** Equally wide, so that none moves while others are typed. */
  digits: { fontVariant: ['tabular-nums'] },
  hidden: { opacity: 0 },
});
