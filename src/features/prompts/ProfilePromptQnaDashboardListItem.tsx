import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { ProfilePromptCard } from './ProfilePromptCard';
import { PromptAnswerInput } from './PromptAnswerInput';
import type { PromptQuestion, SavedPromptAnswer } from './promptQuestion';

type ProfilePromptQnaDashboardListItemProps = {
  item: PromptQuestion;
  /** Whether the question is being answered. */
  isSelected: boolean;
  isDisabled: boolean;
  promptAnswer?: SavedPromptAnswer;
  maxAnswerCount: number;
  onChangeInput: (text: string) => void;
  onItemPress: (item: PromptQuestion | null) => void;
  onRemoveItem: (answerId: number) => void;
};

/** A question; it opens to be answered. */
export function ProfilePromptQnaDashboardListItem({
  item,
  isSelected,
  isDisabled,
  promptAnswer,
  maxAnswerCount,
  onChangeInput,
  onItemPress,
  onRemoveItem,
}: ProfilePromptQnaDashboardListItemProps) {
  const { question, category, isFirstItemInCategory } = item;
  const savedAnswer = promptAnswer?.answer ?? '';
  const openColor = isSelected || promptAnswer ? MirvoColor.BlackOp40 : MirvoColor.Black;
  return (
    <View style={styles.row}>
      {isFirstItemInCategory && (
        <Typography variant="subtitleSb" role="heading" style={styles.category}>
          {category}
        </Typography>
      )}
      <ProfilePromptCard
        question={question}
        questionColor={isDisabled ? MirvoColor.BlackOp20 : openColor}
        label={[question, savedAnswer].filter(Boolean).join('\n')}
        disabled={isDisabled}
        onPress={isSelected ? undefined : () => onItemPress(item)}
        onRemovePress={
          promptAnswer && !isSelected ? () => onRemoveItem(promptAnswer.answerId) : undefined
        }
      >
        {isSelected ? (
          <PromptAnswerInput
            question={question}
            savedAnswer={savedAnswer}
            maxAnswerCount={maxAnswerCount}
            onChangeInput={onChangeInput}
            onContinue={() => onItemPress(item)}
            onGiveUp={() => onItemPress(null)}
          />
        ) : (
          savedAnswer !== '' && (
            <Typography variant="bigBody1B" color="mirvo-purple">
              {savedAnswer}
            </Typography>
          )
        )}
      </ProfilePromptCard>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingBottom: 8 },
  category: { paddingTop: 16, paddingBottom: 12 },
});
