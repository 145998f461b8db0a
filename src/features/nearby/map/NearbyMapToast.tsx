import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

export type MapToastOption = { message: string; autoCloseDelay?: number };
export type NearbyMapToastHandle = { open: (option: MapToastOption) => void };

const OPENING_DELAY = 50;
const FADE = { duration: 300, easing: Easing.inOut(Easing.ease) };

type NearbyMapToastProps = { ref?: Ref<NearbyMapToastHandle>; topOffset: number };

/** A word about the place under the pin. A new one takes the place of the last. */
export function NearbyMapToast({ ref, topOffset }: NearbyMapToastProps) {
  const [message, setMessage] = useState('');
  const opacity = useSharedValue(0);
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);

  const clear = () => setMessage('');
  useImperativeHandle(ref, () => ({
    open({ message: text, autoCloseDelay = 1500 }) {
      clearTimeout(opening.current);
      clear();
      opacity.set(0);
      opening.current = setTimeout(() => {
        setMessage(text);
        const leave = withTiming(0, FADE, (hasLeft) => {
          if (hasLeft) scheduleOnRN(clear);
        });
        opacity.set(withSequence(withTiming(1, FADE), withDelay(autoCloseDelay, leave)));
      }, OPENING_DELAY);
    },
  }));
  useEffect(() => () => clearTimeout(opening.current), []);

  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  if (message === '') return null;
  return (
    <Animated.View role="status" style={[styles.toast, { top: topOffset + 20 }, fade]}>
      <Typography variant="buttonSb" color="white" align="center">
        {message}
      </Typography>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: MirvoColor.BlackOp60,
    pointerEvents: 'none',
  },
});
