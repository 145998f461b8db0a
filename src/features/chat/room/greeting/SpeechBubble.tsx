import { StyleSheet } from 'react-native';

import { Bubble, type BubbleCorner } from '@/ui/components/chat';
import { MirvoColor } from '@/ui/tokens/colors';
import type { ColorInput } from '@/ui/tokens/colorToken';

type SpeechBubbleProps = {
  type: 'incoming' | 'outgoing';
  /** The bubble that begins what somebody says, or one that follows on it. */
  position: 'top' | 'middle';
  message: string;
  backgroundColor?: string;
  color?: ColorInput;
};

const looks = {
  incoming: { backgroundColor: '#EDEDED', color: '#333333', align: 'flex-start', side: 'left' },
  outgoing: {
    backgroundColor: MirvoColor.PureBlack,
    color: MirvoColor.PureWhite,
    align: 'flex-end',
    side: 'right',
  },
} as const;

export function SpeechBubble({
  type,
  position,
  message,
  backgroundColor,
  color,
}: SpeechBubbleProps) {
  const { align, side, ...colors } = looks[type];
  const corners: BubbleCorner[] = position === 'top' ? [] : [`${side}-top`];
  return (
    <Bubble
      smallRadius={4}
      smallRadiusPosition={[...corners, `${side}-bottom`]}
      backgroundColor={backgroundColor ?? colors.backgroundColor}
      textColor={color ?? colors.color}
      containerStyle={[styles.bubble, { alignSelf: align }]}
    >
      {message}
    </Bubble>
  );
}

const styles = StyleSheet.create({ bubble: { maxWidth: '85%' } });
