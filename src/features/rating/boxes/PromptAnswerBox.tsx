import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { PromptAnswer } from '@/core/api/records/person';
import { EarnAnswerButton } from '@/features/prompts/EarnAnswerButton';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { useIsTextCut } from '@/ui/hooks/useIsTextCut';
import { MirvoColor } from '@/ui/tokens/colors';

import type { PromptAnswerToggle } from '../deck/ratingDeck';

type PromptAnswerBoxProps = {
  promptAnswer: Pick<PromptAnswer, 'answerId' | 'question' | 'answer'>;
  /** The user has answered the same place of their own profile. */
  isShowAnswer: boolean;
  /** An earlier place has to be answered first. */
  isDisabledAnswer: boolean;
  isOpenPromptAnswer: boolean;
  onOpenProfilePromptQnaScreen?: () => void;
  onTogglePromptAnswer: (answer: PromptAnswerToggle) => void;
};

/** One of the person's answers, or the way to earn it. */
export function PromptAnswerBox({
  promptAnswer: { answerId, question, answer },
  isShowAnswer,
  isDisabledAnswer,
  isOpenPromptAnswer,
  onOpenProfilePromptQnaScreen,
  onTogglePromptAnswer,
}: PromptAnswerBoxProps) {
  return (
    <View style={styles.card}>
      <Typography color="white-op-60" style={styles.untouchable}>
        {question}
      </Typography>
      {isShowAnswer ? (
        <Answer
          key={answerId}
          text={answer.replace(/\n/g, ' ')}
          isOpen={isOpenPromptAnswer}
          onOpen={() => onTogglePromptAnswer({ answerId, value: true })}
        />
      ) : (
        <EarnAnswerButton
          disabled={isDisabledAnswer}
          pressedOpacity={0.8}
          onPress={onOpenProfilePromptQnaScreen}
          style={styles.button}
        />
      )}
    </View>
  );
}

type AnswerProps = { text: string; isOpen: boolean; onOpen: () => void };

/** On one line at first. An answer that fits there counts as open. */
function Answer({ text, isOpen, onOpen }: AnswerProps) {
  const { t } = useTranslation();
  const { isCut, onLayoutShown, onLayoutWhole } = useIsTextCut();
  const open = useEffectEvent(onOpen);
  useEffect(() => {
    if (isCut === false) open();
  }, [isCut]);

  if (isOpen) {
    return (
      <Typography variant="bigBody1B" color="white" style={styles.untouchable}>
        {text}
      </Typography>
    );
  }
  return (
    <View style={styles.line}>
      <Typography
        variant="bigBody1B"
        color="white"
        numberOfLines={1}
        onLayout={onLayoutShown}
        style={[styles.answer, styles.untouchable]}
      >
        {text}
      </Typography>
      <Touchable
        label={t('더보기#내용.t')}
        hitSlop={12}
        onPress={onOpen}
        style={!isCut && styles.unseen}
      >
        <Typography variant="bigBody1B" color="white-op-40">
          {t('더보기#내용.t')}
        </Typography>
      </Touchable>
      <Typography
        aria-hidden
        variant="bigBody1B"
        onLayout={onLayoutWhole}
        style={[styles.copy, styles.untouchable]}
      >
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    paddingVertical: 16,
    paddingHorizontal: 20,
    borderRadius: 16,
    backgroundColor: MirvoColor.BlackOp40,
    pointerEvents: 'box-none',
  },
  untouchable: { pointerEvents: 'none' },
  line: { flexDirection: 'row', gap: 8, pointerEvents: 'box-none' },
  answer: { flex: 1 },
  unseen: { opacity: 0 },
  copy: { position: 'absolute', width: '100%', opacity: 0 },
  button: { backgroundColor: MirvoColor.White },
});
