import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { MatchShortFormAnswers } from '@/core/api/records/person';
import { useCountry } from '@/core/market';
import { pickShortFormAnswers } from '@/features/profile-card/sections/pickShortFormAnswers';
import { getLocalizedMbtiText } from '@/ui/components/getLocalizedMbtiText';
import { MbtiChip } from '@/ui/components/MbtiChip';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { ChipRow } from './ChipRow';
import { RatingAdditionalChip } from './RatingAdditionalChip';

const picks = new WeakMap<MatchShortFormAnswers, string[]>();

/** The copy that slides away has to show the same ones as the card. */
function pickOnce(answers: MatchShortFormAnswers): string[] {
  const picked = picks.get(answers) ?? pickShortFormAnswers(answers);
  picks.set(answers, picked);
  return picked;
}

type MatchShortFormAnswersBoxProps = {
  /** Lower case. */
  mbti?: string;
  matchShortFormAnswers: MatchShortFormAnswers;
};

/** A few of the person's traits. */
export function MatchShortFormAnswersBox({
  mbti,
  matchShortFormAnswers,
}: MatchShortFormAnswersBoxProps) {
  const { t } = useTranslation();
  const { country } = useCountry();
  const answers = pickOnce(matchShortFormAnswers);
  if (answers.length === 0) return null;
  return (
    <View style={styles.box}>
      <Typography variant="bigBody1B" color="white">
        {t('특징.t')}
      </Typography>
      <ChipRow>
        {mbti ? (
          <MbtiChip
            mbti={mbti}
            displayText={getLocalizedMbtiText({ mbti, country })}
            style={styles.mbti}
          />
        ) : null}
        {answers.map((answer) => (
          <RatingAdditionalChip key={answer}>{answer}</RatingAdditionalChip>
        ))}
      </ChipRow>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, pointerEvents: 'none' },
  mbti: { backgroundColor: MirvoColor.BlackOp40 },
});
