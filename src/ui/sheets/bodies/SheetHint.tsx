import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { pageLeft } from '@/platform/page-frame';
import { useAnimatedVisibility } from '@/ui/components/useAnimatedVisibility';
import { MirvoColor } from '@/ui/tokens/colors';

import { useTouchInSheet } from '../useTouchInSheet';
import { bubbleLeft, SIDE_MARGIN, type Rect } from './anchoredBubble';

const ARROW = 12;
const GAP = 10;

type SheetHintProps = {
  isVisible: boolean;
  content: ReactNode;
  placement?: 'top' | 'bottom';
  /** The user has tapped somewhere while the hint was open. */
  onClose: () => void;
  /** What the hint points at. */
  children: ReactNode;
};

/** A hint in a speech bubble. It never stands in the way: the tap that closes it also counts. */
export function SheetHint(props: SheetHintProps) {
  const { isVisible, onClose, children } = props;
  const anchorView = useRef<View>(null);
  const [anchor, setAnchor] = useState<Rect>();
  const { visible, opacity } = useAnimatedVisibility({ isVisible: isVisible && !!anchor });
  useTouchInSheet(isVisible, onClose);

  useEffect(() => {
    if (!isVisible) return;
    anchorView.current?.measureInWindow((x, y, width, height) =>
      setAnchor({ x: x - pageLeft(), y, width, height }),
    );
  }, [isVisible]);

  return (
    <View ref={anchorView} collapsable={false}>
      {children}
      {visible && anchor && (
        <Animated.View aria-live="polite" style={[styles.layer, { opacity }]}>
          <Bubble {...props} anchor={anchor} />
        </Animated.View>
      )}
    </View>
  );
}

function Bubble({ anchor, content, placement }: SheetHintProps & { anchor: Rect }) {
  const screen = useWindowDimensions();
  const [width, setWidth] = useState<number>();
  const isAbove = placement !== 'bottom';

  const beside = (distance: number) =>
    isAbove ? { bottom: anchor.height + distance } : { top: anchor.height + distance };
  const arrow = [{ left: anchor.width / 2 - ARROW / 2 }, beside(GAP - ARROW / 2)];
  return (
    <>
      <View style={[styles.arrow, styles.shadow, ...arrow]} />
      <View
        style={[
          styles.room,
          { left: SIDE_MARGIN - anchor.x, width: screen.width - 2 * SIDE_MARGIN },
          beside(GAP),
        ]}
      >
        <View
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          style={[
            styles.bubble,
            styles.shadow,
            width === undefined
              ? styles.unmeasured
              : { left: bubbleLeft(anchor, width, screen.width) - SIDE_MARGIN },
          ]}
        >
          {content}
        </View>
      </View>
      {/* Covers the bubble's edge, so that both look like one piece. */}
      <View style={[styles.arrow, ...arrow]} />
    </>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  room: { position: 'absolute', alignItems: 'flex-start' },
  bubble: {
    padding: 12,
    borderRadius: 8,
    backgroundColor: MirvoColor.White,
  },
  shadow: { boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)' },
  unmeasured: { opacity: 0 },
  arrow: {
    position: 'absolute',
    width: ARROW,
    height: ARROW,
    transform: [{ rotate: '45deg' }],
    borderRadius: 2,
    backgroundColor: MirvoColor.White,
  },
});
