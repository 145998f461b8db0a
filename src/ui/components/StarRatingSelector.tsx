import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { Rating, type RatingHandle } from './Rating';
import { RatingPressItem } from './RatingPressItem';

export type StarRatingSelectorHandle = { resetRating: () => void };

export type StarRatingSelectorProps = {
  ratingValues: readonly number[];
  defaultScore?: number;
  disabled?: boolean;
  /** The stars pulse until this turns false, to show that they wait for a touch. */
  enableFlickering?: boolean;
  emptyColor?: string;
  filledColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  onChange?: (value?: number) => void;
  onSubmit?: (value: number) => void;
  ref?: Ref<StarRatingSelectorHandle>;
};

const DIM = 0.3;
const HALF_PULSE = { duration: 500 };

function useFlickering(isEnabled: boolean) {
  const opacity = useSharedValue(isEnabled ? DIM : 1);

  useEffect(() => {
    const pulse = withSequence(withTiming(1, HALF_PULSE), withTiming(DIM, HALF_PULSE));
    // Stopped halfway, the stars would look disabled.
    opacity.set(isEnabled ? withRepeat(pulse, -1) : withTiming(1, HALF_PULSE));
  }, [isEnabled, opacity]);

  return opacity;
}

export function StarRatingSelector({
  ratingValues,
  defaultScore,
  disabled,
  enableFlickering = true,
  emptyColor,
  filledColor,
  containerStyle,
  onChange,
  onSubmit,
  ref,
}: StarRatingSelectorProps) {
  const row = useRef<RatingHandle>(null);
  const opacity = useFlickering(enableFlickering);
  useImperativeHandle(ref, () => ({ resetRating: () => row.current?.reset() }));

  return (
    <Animated.View style={[styles.layer, containerStyle, { opacity }]}>
      <Rating
        ref={row}
        values={ratingValues}
        defaultValue={defaultScore}
        disabled={disabled}
        onChange={onChange}
        onSelect={onSubmit}
        item={({ isFilled }) => (
          <RatingPressItem isFilled={isFilled} emptyColor={emptyColor} filledColor={filledColor} />
        )}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
});
