import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

const GROUND = '#EBEBEB';
const SHIMMER = [GROUND, '#F5F5F5', GROUND] as const;

type ProfileCardSkeletonBarProps = {
  width: number;
  height: number;
  borderRadius?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A light runs over the bar for as long as it shows. */
export const ProfileCardSkeletonBar = ({
  width,
  height,
  borderRadius = 4,
  containerStyle,
}: ProfileCardSkeletonBarProps) => (
  <View style={[styles.bar, { width, height, borderRadius }, containerStyle]}>
    <Animated.View style={[StyleSheet.absoluteFill, sliding]}>
      <LinearGradient
        colors={SHIMMER}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  </View>
);

const sliding = {
  animationName: {
    from: { transform: [{ translateX: '-100%' }] },
    to: { transform: [{ translateX: '100%' }] },
  },
  animationDuration: 1500,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

const styles = StyleSheet.create({ bar: { overflow: 'hidden', backgroundColor: GROUND } });
