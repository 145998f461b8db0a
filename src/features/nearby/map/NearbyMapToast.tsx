import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

export type MapToastOption = { message: string };
export type NearbyMapToastHandle = { open: (option: MapToastOption) => void };

const OPENING_DELAY = 50;
const HOLD = 1500;
const FADE = { duration: 300, easing: Easing.inOut(Easing.ease) };

type NearbyMapToastProps = { ref?: Ref<NearbyMapToastHandle>; topOffset: number };

/** A word about the place under the pin. A new one takes the place of the last. */
export function NearbyMapToast({ ref, topOffset }: NearbyMapToastProps) {
  const [message, setMessage] = useState('');
  const opacity = useSharedValue(0);
  const nextStep = useRef<ReturnType<typeof setTimeout>>(undefined);

  const clear = () => setMessage('');
  useImperativeHandle(ref, () => ({
    open({ message: text }) {
      clearTimeout(nextStep.current);
      clear();
      opacity.set(0);
      const leave = () =>
        opacity.set(
          withTiming(0, FADE, (hasLeft) => {
            if (hasLeft) scheduleOnRN(clear);
          }),
        );
      nextStep.current = setTimeout(() => {
        setMessage(text);
        opacity.set(withTiming(1, FADE));
        // Not as a delayed animation: who has those switched off would never see the message.
        nextStep.current = setTimeout(leave, FADE.duration + HOLD);
      }, OPENING_DELAY);
    },
  }));
  useEffect(() => () => clearTimeout(nextStep.current), []);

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
