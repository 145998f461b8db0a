import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

const FULLY_SHOWN_AT = 10;

/** The line under a header comes up as the list goes below it. */
export function useScrollDivider() {
  const offset = useSharedValue(0);
  const dividerStyle = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, FULLY_SHOWN_AT], [0, 1], Extrapolation.CLAMP),
  }));
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    offset.set(nativeEvent.contentOffset.y);
  return { dividerStyle, onScroll };
}
