import { useEffect, useRef, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { AppWindow } from '@/platform/app-window';
import { useAnimatedVisibility } from '@/ui/components/useAnimatedVisibility';
import { MirvoColor } from '@/ui/tokens/colors';

const FADE_MS = 200;

type ModalWindowProps = {
  isVisible: boolean;
  /** Read out when the window opens. */
  label: string;
  /** The back button, Escape and a tap beside the content; without it the window stays. */
  onRequestClose?: () => void;
  /** Runs each time the window has faded out. */
  onHidden?: () => void;
  backdropColor?: string;
  children: ReactNode;
};

/** A window above the whole app: it fades, holds the keyboard's focus and gives it back. */
export function ModalWindow({
  isVisible,
  label,
  onRequestClose,
  onHidden,
  backdropColor = MirvoColor.BlackOp40,
  children,
}: ModalWindowProps) {
  const { visible, opacity } = useAnimatedVisibility({ isVisible, duration: FADE_MS });
  const wasVisible = useRef(false);

  useEffect(() => {
    if (wasVisible.current && !visible) onHidden?.();
    wasVisible.current = visible;
  }, [visible, onHidden]);

  if (!visible) return null;
  return (
    <AppWindow label={label} onRequestClose={onRequestClose}>
      {/* Takes the focus first, so that nobody confirms with a key pressed for the screen below. */}
      <Animated.View
        tabIndex={-1}
        style={[styles.window, !isVisible && styles.leaving, { opacity }]}
      >
        {isVisible && (
          // Not a control: the keyboard and screen readers leave by the window's own buttons.
          <View
            style={[styles.backdrop, { backgroundColor: backdropColor }]}
            onStartShouldSetResponder={() => true}
            onResponderRelease={onRequestClose}
          />
        )}
        {children}
      </Animated.View>
    </AppWindow>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  leaving: { pointerEvents: 'none' },
  // Some Android phones report a window without the bars around it.
  backdrop: { ...StyleSheet.absoluteFill, bottom: -100 },
});
