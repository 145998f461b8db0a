import { StyleSheet, View } from 'react-native';

import { ClearButton } from './ClearButton';
import { MirvoTextInput, type MirvoTextInputProps } from './MirvoTextInput';
import { Typography } from './Typography';

type AnswerInputProps = MirvoTextInputProps & {
  value: string;
  errorText?: string;
  onClear: () => void;
};

/** An answer in large letters, with what is wrong with it. What a change and a clear do is the page's to decide. */
export const AnswerInput = ({ errorText, onClear, ...inputProps }: AnswerInputProps) => (
  <View style={styles.block}>
    <MirvoTextInput
      fontFamily="PretendardSemiBold"
      color="mirvo-purple"
      placeholderTextColor="#cccccc"
      containerStyle={styles.field}
      right={
        inputProps.value !== '' && <ClearButton icon="RoundClose" hitSlop={8} onPress={onClear} />
      }
      {...inputProps}
    />
    {errorText ? (
      <Typography variant="caption1M" color="noti-red" role="alert">
        {errorText}
      </Typography>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  block: { width: '100%', gap: 6 },
  field: { minHeight: 40 },
});
