import { StyleSheet, View } from 'react-native';

import { MirvoButton } from '@/ui/components/MirvoButton';
import { MirvoColor } from '@/ui/tokens/colors';

type PrimaryButtonProps = {
  label: string;
  disabled?: boolean;
  loading?: boolean;
  onPress: () => void;
};

export const ProfileStepPrimaryButton = ({
  label,
  disabled,
  loading,
  onPress,
}: PrimaryButtonProps) => (
  <MirvoButton
    type="contained"
    size="large"
    disabled={disabled}
    loadingIndicatorVisible={loading}
    onPress={onPress}
  >
    {label}
  </MirvoButton>
);

type SkipButtonProps = { label: string; onPress: () => void };

export const ProfileStepSkipButton = ({ label, onPress }: SkipButtonProps) => (
  <MirvoButton type="text" size="large" textStyle={styles.skip} onPress={onPress}>
    {label}
  </MirvoButton>
);

type BottomButtonGroupProps = {
  confirmLabel: string;
  skipLabel: string;
  /** Without an answer there is nothing to confirm. */
  value?: string | number | null;
  disabledConfirm?: boolean;
  onConfirm: () => void;
  onSkip: () => void;
};

export const ProfileStepBottomButtonGroup = ({
  confirmLabel,
  skipLabel,
  value,
  disabledConfirm = false,
  onConfirm,
  onSkip,
}: BottomButtonGroupProps) => (
  <View style={styles.group}>
    <ProfileStepPrimaryButton
      label={confirmLabel}
      disabled={disabledConfirm || value === undefined || value === null || value === ''}
      onPress={onConfirm}
    />
    <ProfileStepSkipButton label={skipLabel} onPress={onSkip} />
  </View>
);

const styles = StyleSheet.create({
  group: { width: '100%', gap: 8 },
  skip: { fontSize: 14, lineHeight: 18, color: MirvoColor.BlackOp60 },
});
