import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';
import type { ColorInput } from '@/ui/tokens/colorToken';
import type { TextVariant } from '@/ui/tokens/textStyles';

import { getOptionButtonAppearance } from './optionButtonAppearance';

export type AnswerButtonAppearance = { backgroundColor: string; textColor: ColorInput };
export type AnswerButtonState = { pressed: boolean; isSelected: boolean };
type QnaCardVariant = 'default' | 'compact';

type QnaCardProps = {
  /** A small line above the question. */
  description?: string;
  question: string;
  answers: readonly string[];
  /** Position of the chosen answer. */
  selectedAnswer: number | null;
  isDisabled?: boolean;
  /** Shows only the first so many answers. */
  maxAnswers?: number;
  questionColor?: ColorInput;
  backgroundColor?: string;
  footerComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  variant?: QnaCardVariant;
  getAnswerButtonAppearance?: (state: AnswerButtonState) => AnswerButtonAppearance;
  onSelectAnswer: (index: number, answer: string) => void;
};

type VariantLook = {
  description: TextVariant;
  question: TextVariant;
  answer: TextVariant;
  buttonHeight: number;
};

const looks: Record<QnaCardVariant, VariantLook> = {
  default: {
    description: 'bigBody2Sb',
    question: 'titleB',
    answer: 'bigBody2Sb',
    buttonHeight: 84,
  },
  compact: {
    description: 'body3M',
    question: 'subtitleSb',
    answer: 'buttonSb',
    buttonHeight: 72,
  },
};

function getDefaultAnswerButtonAppearance({
  pressed,
  isSelected,
}: AnswerButtonState): AnswerButtonAppearance {
  const { backgroundColor, isTextLight } = getOptionButtonAppearance({
    pressed,
    selected: isSelected,
  });
  return { backgroundColor, textColor: isTextLight ? 'white' : 'black' };
}

/** One multiple-choice question over its whole parent. */
export function QnaCard({
  description,
  question,
  answers,
  selectedAnswer,
  isDisabled = false,
  maxAnswers,
  questionColor = 'black',
  backgroundColor = MirvoColor.White,
  footerComponent,
  containerStyle,
  variant = 'default',
  getAnswerButtonAppearance = getDefaultAnswerButtonAppearance,
  onSelectAnswer,
}: QnaCardProps) {
  const look = looks[variant];
  const shownAnswers = maxAnswers ? answers.slice(0, maxAnswers) : answers;

  return (
    <View style={[styles.card, { backgroundColor }, containerStyle]}>
      <View style={styles.question}>
        {description ? (
          <Typography variant={look.description} color="black-op-40">
            {description}
          </Typography>
        ) : null}
        <Typography variant={look.question} color={questionColor}>
          {question}
        </Typography>
      </View>
      <View role="radiogroup" aria-label={question} style={styles.answers}>
        {shownAnswers.map((answer, index) => {
          const isSelected = selectedAnswer === index;
          return (
            <Touchable
              key={index}
              label={answer}
              role="radio"
              aria-checked={isSelected}
              disabled={isDisabled}
              onPress={() => onSelectAnswer(index, answer)}
              style={({ pressed }) => [
                styles.answer,
                { minHeight: look.buttonHeight },
                {
                  backgroundColor: getAnswerButtonAppearance({ pressed, isSelected })
                    .backgroundColor,
                },
              ]}
            >
              {({ pressed }) => (
                <Typography
                  variant={look.answer}
                  color={getAnswerButtonAppearance({ pressed, isSelected }).textColor}
                >
                  {answer}
                </Typography>
              )}
            </Touchable>
          );
        })}
        {footerComponent}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, justifyContent: 'space-between', gap: 16, padding: 16 },
  question: { gap: 8 },
  answers: { gap: 8 },
  answer: {
    width: '100%',
    justifyContent: 'center',
    paddingHorizontal: 20,
    paddingVertical: 8,
    borderRadius: 16,
  },
});
