import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

const GROUND = '#F4F4F4';
const STARS = 5;

const SpeechBubbleTail = () => (
  <Svg aria-hidden width={18} height={14} viewBox="0 0 18 14">
    <Path d="M0 0h18C16 6 10 12 2 13.5 5 10 4 5 0 0z" fill={GROUND} />
  </Svg>
);

type MbtiSignUpReviewCardProps = { author: string; text: string; side: 'left' | 'right' };

export const MbtiSignUpReviewCard = ({ author, text, side }: MbtiSignUpReviewCardProps) => (
  <View>
    <View style={styles.bubble}>
      <View aria-hidden style={styles.stars}>
        {Array.from({ length: STARS }, (_, index) => (
          <Icon key={index} name="FilledStar" size={14} color={MirvoColor.Gray600} />
        ))}
      </View>
      <Typography variant="subButtonSb" align="center">
        {text}
      </Typography>
      <Typography variant="caption2R" color="black-op-40" align="center" style={styles.author}>
        {author}
      </Typography>
    </View>
    <View style={[styles.tail, side === 'left' ? styles.leftTail : styles.rightTail]}>
      <SpeechBubbleTail />
    </View>
  </View>
);

const styles = StyleSheet.create({
  bubble: {
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 32,
    paddingVertical: 18,
    borderRadius: 999,
    backgroundColor: GROUND,
  },
  stars: { flexDirection: 'row', gap: 2 },
  author: { marginTop: 4 },
  tail: { position: 'absolute', bottom: -10 },
  leftTail: { left: 90 },
  rightTail: { right: 100, transform: [{ scaleX: -1 }] },
});
