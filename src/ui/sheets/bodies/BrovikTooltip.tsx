import { useEffect, useRef, useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Modal, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { MirvoColor } from '@/ui/tokens/colors';

import { bubbleLeft, type Rect } from './anchoredBubble';

const ARROW = 12;
const GAP = 10;

type BrovikTooltipProps = {
  isVisible: boolean;
  content: ReactNode;
  placement?: 'top' | 'bottom';
  /** The user has tapped somewhere while the hint was open. */
  onClose: () => void;
  /** What the hint points at. */
  children: ReactNode;
};

/** A hint in a speech bubble. It lies over everything else, so that no sheet cuts it off. */
export function BrovikTooltip(props: BrovikTooltipProps) {
  const { isVisible, children } = props;
  const anchorView = useRef<View>(null);
  const [anchor, setAnchor] = useState<Rect>();

  useEffect(() => {
    if (!isVisible) return;
    anchorView.current?.measureInWindow((x, y, width, height) =>
      setAnchor({ x, y, width, height }),
    );
  }, [isVisible]);

  return (
    <View ref={anchorView} collapsable={false}>
      {children}
      {isVisible && anchor && <Bubble {...props} anchor={anchor} />}
    </View>
  );
}

function Bubble({ anchor, content, placement, onClose }: BrovikTooltipProps & { anchor: Rect }) {
  const { t } = useTranslation();
  const screen = useWindowDimensions();
  const [width, setWidth] = useState<number>();
  const isAbove = placement !== 'bottom';

  const vertical = isAbove
    ? { bottom: screen.height - anchor.y + GAP }
    : { top: anchor.y + anchor.height + GAP };
  const arrow = [
    { left: anchor.x + anchor.width / 2 - ARROW / 2 },
    isAbove
      ? { bottom: screen.height - anchor.y + GAP - ARROW / 2 }
      : { top: anchor.y + anchor.height + GAP - ARROW / 2 },
  ];
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onClose}
    >
      <Touchable label={t('닫기.t')} style={StyleSheet.absoluteFill} onPress={onClose} />
      <View style={styles.layer}>
        <View style={[styles.arrow, styles.shadow, ...arrow]} />
        <View
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          style={[
            styles.bubble,
            styles.shadow,
            { maxWidth: screen.width - 32 },
            vertical,
            width === undefined
              ? styles.unmeasured
              : { left: bubbleLeft(anchor, width, screen.width) },
          ]}
        >
          {content}
        </View>
        {/* Covers the bubble's edge, so that both look like one piece. */}
        <View style={[styles.arrow, ...arrow]} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  bubble: {
    position: 'absolute',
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
