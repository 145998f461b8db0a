import type { ReactNode } from 'react';
import {
  Animated,
  Dimensions,
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { MirvoColor } from '@/ui/tokens/colors';

import { Touchable } from './Touchable';
import { Typography } from './Typography';
import { useAnimatedVisibility } from './useAnimatedVisibility';

const MAX_WIDTH = Dimensions.get('window').width - 32;
const ARROW_WIDTH = 15;
const ARROW_HEIGHT = 10;

type TooltipProps = {
  visible: boolean;
  message: string;
  /** Where the arrow points: "up" for a hint below its target, "down" for one above it. */
  direction?: 'up' | 'down';
  /** Where the arrow's tip stands, from the bubble's left edge. */
  arrowOffset?: DimensionValue;
  arrowColor?: string;
  arrowStrokeColor?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  bubbleStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  rightComponent?: ReactNode;
  onPress?: () => void;
  duration?: number;
  delay?: number;
};

type ArrowProps = Required<
  Pick<TooltipProps, 'direction' | 'arrowColor' | 'arrowStrokeColor'> & {
    arrowOffset: DimensionValue;
  }
>;

const Arrow = ({ direction, arrowOffset, arrowColor, arrowStrokeColor }: ArrowProps) => (
  <View style={[styles.arrowRow, direction === 'up' ? styles.above : styles.below]}>
    <View style={[styles.arrow, { left: arrowOffset }, direction === 'down' && styles.turned]}>
      <Svg
        aria-hidden
        width={ARROW_WIDTH}
        height={ARROW_HEIGHT}
        viewBox="0 0 15 11"
        preserveAspectRatio="none"
      >
        <Path d="M0 10.19 6.75.78a.92.92 0 0 1 1.5 0L15 10.19z" fill={arrowColor} />
        <Path
          d="M.6 9.7 7.5.45 14.4 9.7"
          fill="none"
          stroke={arrowStrokeColor}
          strokeWidth={0.8}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  </View>
);

/** A speech bubble that points at a control; the screen that owns the control places it. */
export function Tooltip({
  visible,
  message,
  direction = 'up',
  arrowOffset = '50%',
  arrowColor = MirvoColor.White,
  arrowStrokeColor = MirvoColor.BlackOp05,
  style,
  containerStyle,
  bubbleStyle,
  textStyle,
  rightComponent,
  onPress,
  duration,
  delay,
}: TooltipProps) {
  const fade = useAnimatedVisibility({ isVisible: visible, duration, delay });
  if (!fade.visible) return null;

  const arrow = <Arrow {...{ direction, arrowOffset, arrowColor, arrowStrokeColor }} />;
  const bubble = [styles.bubble, bubbleStyle];
  const content = (
    <>
      <Typography variant="body2Sb" align="center" style={[styles.text, textStyle]}>
        {message}
      </Typography>
      {rightComponent}
    </>
  );
  return (
    <Animated.View
      style={[
        styles.box,
        { opacity: fade.opacity, pointerEvents: visible ? 'box-none' : 'none' },
        style,
        containerStyle,
      ]}
    >
      {direction === 'up' && arrow}
      {onPress ? (
        <Touchable label={message} onPress={onPress} style={bubble}>
          {content}
        </Touchable>
      ) : (
        <View style={bubble}>{content}</View>
      )}
      {direction === 'down' && arrow}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', alignSelf: 'center', maxWidth: MAX_WIDTH },
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: '100%',
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: MirvoColor.White,
    boxShadow: '0px 2px 6.27px rgba(0, 0, 0, 0.1)',
  },
  text: { flexShrink: 1 },
  arrowRow: { height: ARROW_HEIGHT, zIndex: 1, pointerEvents: 'none' },
  above: { marginBottom: -1 },
  below: { marginTop: -1 },
  arrow: { position: 'absolute', marginLeft: -ARROW_WIDTH / 2 },
  turned: { transform: [{ rotate: '180deg' }] },
});
