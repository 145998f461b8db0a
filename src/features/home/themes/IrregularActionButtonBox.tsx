import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MirvoButton } from '@/ui/components/MirvoButton';
import { MirvoColor } from '@/ui/tokens/colors';

const HEIGHT = 52;
/** How far the list above fades out. */
const FADE_HEIGHT = 32;

type IrregularActionButtonBoxProps = {
  label: string;
  containerStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
};

export function IrregularActionButtonBox({
  label,
  containerStyle,
  onPress,
}: IrregularActionButtonBoxProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View>
      <LinearGradient
        colors={['rgba(255, 255, 255, 0)', MirvoColor.PureWhite, MirvoColor.PureWhite]}
        locations={[0, 0.42, 1]}
        style={[styles.gradient, { bottom }]}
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
  gradient: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: HEIGHT + FADE_HEIGHT,
    pointerEvents: 'none',
  },
  box: { marginHorizontal: 16 },
});
