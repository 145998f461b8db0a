import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { QuestionRecord } from '@/core/api/records/question';
import { QnaCard } from '@/features/personality-tests/questions/QnaCard';
import type { AnswerButtonAppearance } from '@/features/personality-tests/questions/QnaCard';
import { Typography } from '@/ui/components/Typography';
import { haptic } from '@/ui/haptics';
import { MirvoColor } from '@/ui/tokens/colors';

import type { PromptCardAnswer } from '../useRatingController';
import { RATING_TOP_BAR_HEIGHT } from './ratingFrame';

type RatingNightAndDayPromptQnaCardProps = {
  data: QuestionRecord;
  /** The place of the chosen answer. Once there is one, the card takes no other. */
  selectedAnswer: number | null;
  isDisabled?: boolean;
  onSubmitAnswer?: (answer: PromptCardAnswer) => void;
};

/** A question between the people to rate: its answer brings people who think alike. */
export function RatingNightAndDayPromptQnaCard({
  data,
  selectedAnswer,
  isDisabled = false,
  onSubmitAnswer,
}: RatingNightAndDayPromptQnaCardProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();

  const getAppearance = ({ isSelected }: { isSelected: boolean }): AnswerButtonAppearance => {
    if (isSelected) return { backgroundColor: MirvoColor.MirvoPurple, textColor: 'white' };
    const backgroundColor = selectedAnswer === null ? MirvoColor.White : MirvoColor.WhiteOp40;
    return { backgroundColor, textColor: 'black' };
  };

  const submit = (answerValue: number, answer: string) => {
    haptic();
    const { id: questionId, questionType, priority } = data;
    onSubmitAnswer?.({ answerValue, answerParams: { questionId, questionType, answer, priority } });
  };

  return (
    <QnaCard
      question={data.question}
      answers={data.answer}
      maxAnswers={2}
      selectedAnswer={selectedAnswer}
      isDisabled={isDisabled || selectedAnswer !== null}
      questionColor="white"
      backgroundColor={MirvoColor.Black}
      containerStyle={{ paddingTop: top + RATING_TOP_BAR_HEIGHT + 36 }}
      getAnswerButtonAppearance={getAppearance}
      onSelectAnswer={submit}
      footerComponent={
        <Typography variant="caption1M" color="white-op-40" align="center" style={styles.footer}>
          {t('답변을 토대로 잘 맞는 친구를 추천해줄게요.t')}
        </Typography>
      }
    />
  );
}

const styles = StyleSheet.create({ footer: { marginTop: 8 } });
