import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';

import { getOptionButtonAppearance } from '../questions/optionButtonAppearance';
import type { MbtiQuestion } from './mbtiQnaTestData';

type AnswerButtonProps = { answer: string; selected: boolean; onPress: () => void };

const AnswerButton = ({ answer, selected, onPress }: AnswerButtonProps) => (
  <Touchable
    label={answer}
    role="radio"
    aria-checked={selected}
    onPress={onPress}
    style={({ pressed }) => [
      styles.answer,
      { backgroundColor: getOptionButtonAppearance({ pressed, selected }).backgroundColor },
    ]}
  >
    {({ pressed }) => (
      <Typography
        variant="bigBody2Sb"
        color={getOptionButtonAppearance({ pressed, selected }).isTextLight ? 'white' : 'black'}
      >
        {answer}
      </Typography>
    )}
  </Touchable>
);

type MbtiTestQuestionProps = {
  slide: MbtiQuestion;
  index: number;
  /** The letter that this question was answered with. */
  selectedKey?: string;
  onSelectAnswer: (letter: string) => void;
};

export const MbtiTestQuestion = ({
  slide,
  index,
  selectedKey,
  onSelectAnswer,
}: MbtiTestQuestionProps) => (
  <View style={styles.page}>
    <View style={styles.question}>
      <Typography variant="titleB" color="mirvo-purple">{`Q${index + 1}`}</Typography>
      <Typography variant="titleB" role="heading">
        {slide.question}
      </Typography>
    </View>
    <View role="radiogroup" aria-label={slide.question} style={styles.answers}>
      {slide.answers.map(({ answer, mbti }) => (
        <AnswerButton
          key={mbti}
          answer={answer}
          selected={mbti === selectedKey}
          onPress={() => onSelectAnswer(mbti)}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', paddingHorizontal: 16, paddingVertical: 12 },
  question: { gap: 8, paddingRight: 40 },
  answers: { gap: 8 },
  answer: { minHeight: 84, justifyContent: 'center', padding: 16, borderRadius: 8 },
});
