import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { ProfileAvatar } from '@/ui/components/ProfileAvatar';
import { MirvoColor } from '@/ui/tokens/colors';

import { useLiveValue } from '../useLiveValue';
import { getRingColor, getRingProgress } from './countdownRing';

type ProgressProfileAvatarProps = {
  uri?: string;
  expirationDate?: string;
  size: number;
  borderWidth: number;
  /** Days before the end at which the ring is still whole. */
  duration: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A photo in a ring that runs out with the time. */
export function ProgressProfileAvatar({
  uri,
  expirationDate,
  size,
  borderWidth,
  duration,
  containerStyle,
}: ProgressProfileAvatarProps) {
  const progress = useLiveValue(() => getRingProgress(expirationDate, duration), 1000);
  const remaining = 1 - progress / 100;
  const width = size + 2 * borderWidth;
  const radius = (width - borderWidth) / 2;
  const length = 2 * Math.PI * radius;

  return (
    <View
      style={[styles.ground, { width, height: width, borderRadius: width / 2 }, containerStyle]}
    >
      <ProfileAvatar uri={uri} size={size} />
      <View style={styles.ring}>
        <Svg aria-hidden width={width} height={width}>
          <Circle
            cx={width / 2}
            cy={width / 2}
            r={radius}
            fill="none"
            stroke={getRingColor(remaining)}
            strokeWidth={borderWidth}
            strokeDasharray={length}
            strokeDashoffset={length * (1 - remaining)}
          />
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { alignItems: 'center', justifyContent: 'center', backgroundColor: MirvoColor.Gray200 },
  // What is left begins at the top and runs against the clock.
  ring: { position: 'absolute', transform: [{ scaleX: -1 }, { rotate: '-90deg' }] },
});
