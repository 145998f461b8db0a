import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { PromptAnswer } from '@/core/api/records/person';
import { Touchable } from '@/ui/components/Touchable';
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
  const { t } = useTranslation();
  const buttonText = isDisabledAnswer
    ? t('앞 문답부터 추가해주세요.t')
    : t('문답 추가하고 결과 보기.t');
  return (
    <View style={styles.card}>
      <Typography variant="body2Sb" color="black-op-40">
        {question}
      </Typography>
      {isShowAnswer ? (
        <Typography variant="bigBody1B">{answer}</Typography>
      ) : (
        <Touchable
          label={buttonText}
          disabled={isDisabledAnswer}
          hitSlop={4}
          onPress={onPressAddAnswer}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Typography
            variant="buttonSb"
            color={isDisabledAnswer ? 'black-op-20' : 'black'}
            numberOfLines={1}
          >
            {buttonText}
          </Typography>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderRadius: 16, backgroundColor: MirvoColor.Gray200 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 36,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: MirvoColor.Gray300,
    backgroundColor: MirvoColor.PureWhite,
  },
  pressed: { opacity: 0.6 },
});
