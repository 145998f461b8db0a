import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MirvoButton } from '@/ui/components/MirvoButton';
import { MirvoColor } from '@/ui/tokens/colors';

type InterestBottomActionButtonProps = {
  label: string;
  disabled: boolean;
  isLoading: boolean;
  onPress: () => void;
};

const transparentWhite = 'rgba(255, 255, 255, 0)';

/** The list fades out below it. */
export function InterestBottomActionButton({
  label,
  disabled,
  isLoading,
  onPress,
}: InterestBottomActionButtonProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { height: 92 + bottom, paddingBottom: bottom + 8 }]}>
      <LinearGradient
        colors={[transparentWhite, MirvoColor.PureWhite, MirvoColor.PureWhite]}
        locations={[0, 0.42, 1]}
        style={styles.fade}
      />
      <MirvoButton
        size="large"
        disabled={disabled}
        loadingIndicatorVisible={isLoading}
        onPress={onPress}
      >
        {label}
      </MirvoButton>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'flex-end',
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
  fade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
