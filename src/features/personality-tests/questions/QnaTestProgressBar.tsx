import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ProgressFill } from '@/ui/components/ProgressFill';

type QnaTestProgressBarProps = {
  /** From 0 to 1. */
  toValue: number;
  containerStyle?: StyleProp<ViewStyle>;
};

export function QnaTestProgressBar({ toValue, containerStyle }: QnaTestProgressBarProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      role="progressbar"
      aria-valuenow={Math.round(toValue * 100)}
      style={[{ paddingBottom: bottom }, containerStyle]}
    >
      <ProgressFill value={toValue} />
    </View>
  );
}
