import { useImperativeHandle, useRef, type PropsWithChildren, type Ref } from 'react';
import { Dimensions, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export type RemovableHandle = {
  /** Slides the content out, then closes its gap. Its owner drops the entry in `onRemoveComplete`. */
  triggerRemove: (options: { direction: 'left' | 'right'; onRemoveComplete?: () => void }) => void;
  /** Brings the content back. */
  restore: (options?: { onRemoveComplete?: () => void }) => void;
};

type UserCardRemovableWrapperProps = PropsWithChildren<{
  ref?: Ref<RemovableHandle>;
  cardHeight: number;
  animationDuration?: number;
  containerStyle?: StyleProp<ViewStyle>;
}>;

export function UserCardRemovableWrapper({
  ref,
  cardHeight,
  animationDuration = 300,
  containerStyle,
  children,
}: UserCardRemovableWrapperProps) {
  const isRemoving = useRef(false);
  const offset = useSharedValue(0);
  /** Part of the height that is left, so that a card that grows does so at once. */
  const openness = useSharedValue(1);
  const timing = { duration: animationDuration };

  useImperativeHandle(ref, () => ({
    triggerRemove({ direction, onRemoveComplete }) {
      isRemoving.current = true;
      const { width } = Dimensions.get('window');
      offset.set(withTiming(direction === 'left' ? -width : width, timing));
      // A list may let go of the row meanwhile; its entry has to go all the same.
      const complete = () => {
        if (isRemoving.current) onRemoveComplete?.();
      };
      setTimeout(() => {
        if (!isRemoving.current) return;
        openness.set(withTiming(0, timing, () => scheduleOnRN(complete)));
      }, animationDuration / 2);
    },
    restore({ onRemoveComplete } = {}) {
      isRemoving.current = false;
      openness.set(withTiming(1, timing));
      const complete = () => onRemoveComplete?.();
      setTimeout(() => {
        if (isRemoving.current) return;
        offset.set(withTiming(0, timing, () => scheduleOnRN(complete)));
      }, animationDuration / 2);
    },
  }));

  const movement = useAnimatedStyle(() => ({
    height: cardHeight * openness.get(),
    transform: [{ translateX: offset.get() }],
  }));

  return <Animated.View style={[styles.box, movement, containerStyle]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
