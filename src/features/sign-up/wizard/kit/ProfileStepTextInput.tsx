import { StyleSheet, View } from 'react-native';

import { ClearButton } from '@/ui/components/ClearButton';
import { MirvoTextInput, type MirvoTextInputProps } from '@/ui/components/MirvoTextInput';
import { Typography } from '@/ui/components/Typography';

type ProfileStepTextInputProps = MirvoTextInputProps & {
  value: string;
  errorText?: string;
  onClear: () => void;
};

/** The answer itself in large letters. What a change and a clear do is the step's to decide. */
export const ProfileStepTextInput = ({
  errorText,
  onClear,
  ...inputProps
}: ProfileStepTextInputProps) => (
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
ProfileStepTextInput.displayName = 'ProfileStep.TextInput';

const styles = StyleSheet.create({
  block: { width: '100%', gap: 6 },
  field: { minHeight: 40 },
});
