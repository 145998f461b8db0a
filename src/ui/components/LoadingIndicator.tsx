import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Turning } from '@/platform/motion';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

const TURN_MS = 800;
const STEPS = 12;

type LoadingIndicatorProps = {
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** The app's own spinner, which ticks from spoke to spoke like a watch. */
export function LoadingIndicator({
  size = 32,
  color = MirvoColor.Black,
  style,
}: LoadingIndicatorProps) {
  return (
    <View role="progressbar" style={style}>
      <Turning duration={TURN_MS} steps={STEPS} style={{ width: size, height: size }}>
        <Icon name="Loading" size={size} color={color} />
      </Turning>
    </View>
  );
}
