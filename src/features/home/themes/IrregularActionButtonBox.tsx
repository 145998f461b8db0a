import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MirvoButton } from '@/ui/components/MirvoButton';
import { MirvoColor } from '@/ui/tokens/colors';

const HEIGHT = 52;

type IrregularActionButtonBoxProps = {
  label: string;
  /** How far the list above fades out. */
  gradientOffset?: number;
  containerStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
};

export function IrregularActionButtonBox({
  label,
  gradientOffset = 32,
  containerStyle,
  onPress,
}: IrregularActionButtonBoxProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View>
      <LinearGradient
        colors={['rgba(255, 255, 255, 0)', MirvoColor.PureWhite, MirvoColor.PureWhite]}
        locations={[0, 0.42, 1]}
        style={[styles.gradient, { bottom, height: HEIGHT + gradientOffset }]}
      />
      <View style={[styles.box, containerStyle]}>
        <MirvoButton size="large" onPress={onPress}>
          {label}
        </MirvoButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  gradient: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  box: { marginHorizontal: 16 },
});
