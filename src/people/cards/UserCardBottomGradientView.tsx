import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

type UserCardBottomGradientViewProps = Omit<ViewProps, 'style'> & {
  /** From top to bottom. */
  colors?: readonly [string, string, ...string[]];
  containerStyle?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
};

/** Darkens the foot of a photo so that texts can be read there. Touches pass through it. */
export const UserCardBottomGradientView = ({
  colors = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.4)'],
  containerStyle,
  innerStyle,
  children,
  ...viewProps
}: UserCardBottomGradientViewProps) => (
  <View {...viewProps} style={[styles.box, containerStyle]}>
    <LinearGradient colors={colors} style={[StyleSheet.absoluteFill, styles.shade]} />
    <View style={[styles.content, innerStyle]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  box: { position: 'absolute', bottom: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  shade: { pointerEvents: 'none' },
  content: { pointerEvents: 'box-none' },
});
