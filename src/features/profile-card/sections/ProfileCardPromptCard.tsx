import { StyleSheet, View } from 'react-native';

import type { PromptAnswer } from '@/core/api/records/person';
import { EarnAnswerButton } from '@/features/prompts/EarnAnswerButton';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

type ProfileCardPromptCardProps = {
  promptAnswer: Pick<PromptAnswer, 'question' | 'answer'>;
  isShowAnswer: boolean;
  /** An earlier answer has to be earned first. */
  isDisabledAnswer: boolean;
  onPressAddAnswer?: () => void;
};

/** A question with the person's answer, or the way to earn it. */
export function ProfileCardPromptCard({
  promptAnswer: { question, answer },
  isShowAnswer,
  isDisabledAnswer,
  onPressAddAnswer,
}: ProfileCardPromptCardProps) {
  return (
    <View style={styles.card}>
      <Typography variant="body2Sb" color="black-op-40">
        {question}
      </Typography>
      {isShowAnswer ? (
        <Typography variant="bigBody1B">{answer}</Typography>
      ) : (
        <EarnAnswerButton
          disabled={isDisabledAnswer}
          pressedOpacity={0.6}
          onPress={onPressAddAnswer}
          style={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderRadius: 16, backgroundColor: MirvoColor.Gray200 },
  button: {
    borderWidth: 1,
    borderColor: MirvoColor.Gray300,
    backgroundColor: MirvoColor.PureWhite,
  },
});
