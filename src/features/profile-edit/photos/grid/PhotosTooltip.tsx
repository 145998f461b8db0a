import {
  Animated,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { useAnimatedVisibility } from '@/ui/components/useAnimatedVisibility';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

/** The side and the place at which the arrow stands. */
const Position = {
  TOP_LEFT: 'top-left',
  TOP_RIGHT: 'top-right',
  TOP_MIDDLE: 'top-middle',
  BOTTOM_LEFT: 'bottom-left',
  BOTTOM_RIGHT: 'bottom-right',
  BOTTOM_MIDDLE: 'bottom-middle',
} as const;

type Position = (typeof Position)[keyof typeof Position];

type PhotosTooltipProps = {
  comment: string;
  visible: boolean;
  position?: Position;
  align?: TextStyle['textAlign'];
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
};

/** A hint over the photos; a tap on it takes it away. */
export function PhotosTooltip({
  comment,
  visible,
  position = Position.TOP_MIDDLE,
  align,
  style,
  onPress,
  onLayout,
}: PhotosTooltipProps) {
  const fade = useAnimatedVisibility({ isVisible: visible });
  if (!fade.visible) return null;

  const isAbove = position.startsWith('top');
  const side = position.slice(position.indexOf('-') + 1);
  const place = arrowPlaces[side as keyof typeof arrowPlaces];
  return (
    <Animated.View
      style={[
        styles.box,
        isAbove ? styles.roomAbove : styles.roomBelow,
        { opacity: fade.opacity },
        style,
      ]}
      onLayout={onLayout}
    >
      <View style={[styles.arrowRow, isAbove ? styles.above : styles.below, place]}>
        <Icon name="IcTriangleWhite" size={ARROW_SIZE} style={isAbove && styles.turned} />
      </View>
      <Touchable label={comment} style={styles.bubble} onPress={onPress}>
        <Typography variant="body2Sb" align={align}>
          {comment}
        </Typography>
      </Touchable>
    </Animated.View>
  );
}

const ARROW_HEIGHT = 10;
/** Of the icon's square, in which the arrow is 15 wide and 10 high. */
const ARROW_SIZE = 20;

const arrowPlaces = {
  left: { alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  middle: { alignItems: 'center' },
} as const;

const styles = StyleSheet.create({
  box: { position: 'absolute', alignSelf: 'center', zIndex: 1 },
  roomAbove: { paddingTop: ARROW_HEIGHT },
  roomBelow: { paddingBottom: ARROW_HEIGHT },
  arrowRow: {
    position: 'absolute',
    left: 16,
    right: 16,
    height: ARROW_HEIGHT,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  above: { top: 0 },
  below: { bottom: 0 },
  turned: { transform: [{ rotate: '180deg' }] },
  bubble: {
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: MirvoColor.White,
    boxShadow: '0px 2px 10px rgba(0, 0, 0, 0.15)',
  },
});
