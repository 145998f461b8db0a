import { StyleSheet } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

import { ChipRow } from './ChipRow';
import { RatingAdditionalChip } from './RatingAdditionalChip';

/** The answer that the person and the user share. */
export const NightAndDayMatchingCardTagBox = ({
  nightAndDayQnaAnswer,
}: {
  nightAndDayQnaAnswer: string;
}) => (
  <ChipRow>
    <RatingAdditionalChip
      fontFamily="PretendardSemiBold"
      fontSize={14}
      lineHeight={18}
      containerStyle={styles.chip}
    >
      {nightAndDayQnaAnswer}
    </RatingAdditionalChip>
  </ChipRow>
);

const styles = StyleSheet.create({
  chip: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: MirvoColor.MirvoPurple,
  },
});
