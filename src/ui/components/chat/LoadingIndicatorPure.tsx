import { View, type ViewProps } from 'react-native';

import { Turning } from '@/platform/motion';
import { MirvoColor } from '@/ui/tokens/colors';

const DOTS = 12;
const TURN_MS = 800;

const colors = { dark: MirvoColor.Black, light: MirvoColor.White };

type LoadingIndicatorPureProps = ViewProps & { theme?: keyof typeof colors; size?: number };

/** A ring of dots that chase each other. */
export function LoadingIndicatorPure({
  theme = 'dark',
  size = 24,
  style,
  ...viewProps
}: LoadingIndicatorPureProps) {
  const dotSize = 0.12 * size;
  return (
    <View role="progressbar" {...viewProps} style={[{ width: size, height: size }, style]}>
      <Turning duration={TURN_MS} style={{ width: size, height: size }}>
        {Array.from({ length: DOTS }, (_, dot) => (
          <View
            key={dot}
            style={{
              position: 'absolute',
              top: (size - dotSize) / 2,
              left: (size - dotSize) / 2,
              width: dotSize,
              height: dotSize,
              borderRadius: dotSize / 2,
              backgroundColor: colors[theme],
              opacity: 0.25 + (0.75 * dot) / DOTS,
              transform: [
                { rotate: `${(dot * 360) / DOTS}deg` },
                { translateY: -(size - dotSize) / 2 },
              ],
            }}
          />
        ))}
      </Turning>
    </View>
  );
}
