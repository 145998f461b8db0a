import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from 'react-i18next';

import { MirvoButton } from '@/ui/components/MirvoButton';
import { Typography } from '@/ui/components/Typography';

import { ProfilePromptAddButton } from './ProfilePromptAddButton';
import { ProfilePromptQnaDashboardList } from './ProfilePromptQnaDashboardList';
import { MAX_PROMPT_COUNT, type PromptQuestion, type SavedPromptAnswer } from './promptQuestion';

export type PromptIntro = {
  title: string;
  description?: string;
  primaryButtonLabel: string;
  primaryButtonDisabled?: boolean;
  primaryButtonOnPress: () => void;
  secondaryButtonLabel?: string;
  secondaryButtonOnPress?: () => void;
  addButtonOnPress: () => void;
};

type ProfilePromptQnaDashboardIntroProps = PromptIntro & {
  questionList: readonly PromptQuestion[];
  promptAnswers: readonly SavedPromptAnswer[];
  maxPromptCount?: number;
  onItemPress: (item: PromptQuestion) => void;
  onRemoveItem: (answerId: number) => void;
};

/** What the user has answered so far. */
export function ProfilePromptQnaDashboardIntro({
  title,
  description,
  primaryButtonLabel,
  primaryButtonDisabled,
  primaryButtonOnPress,
  secondaryButtonLabel,
  secondaryButtonOnPress,
  addButtonOnPress,
  questionList,
  promptAnswers,
  maxPromptCount = MAX_PROMPT_COUNT,
  onItemPress,
  onRemoveItem,
}: ProfilePromptQnaDashboardIntroProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const answeredQuestions = promptAnswers.flatMap(
    ({ questionId }) => questionList.find(({ id }) => id === questionId) ?? [],
  );
  return (
    <View style={styles.page}>
      <ProfilePromptQnaDashboardList
        questionList={answeredQuestions}
        promptAnswers={promptAnswers}
        maxPromptCount={maxPromptCount}
        listInnerTop={
          <View style={[styles.title, description ? styles.titleWithDescription : undefined]}>
            <Typography variant="titleB" role="heading">
              {title}
            </Typography>
            {description ? (
              <Typography variant="bigBody3M" color="black-op-40">
                {description}
              </Typography>
            ) : null}
          </View>
        }
        listInnerBottomItem={
          promptAnswers.length < maxPromptCount ? (
            <ProfilePromptAddButton
              label={promptAnswers.length === 0 ? t('질문 선택하기.t') : t('추가 질문 선택하기.t')}
              onPress={addButtonOnPress}
              style={styles.addButton}
            />
          ) : undefined
        }
        // No question is open here.
        onChangeInput={() => undefined}
        onItemPress={(item) => item && onItemPress(item)}
        onRemoveItem={onRemoveItem}
      />
      <View style={[styles.buttons, { paddingBottom: 16 + bottom }]}>
        <MirvoButton size="large" disabled={primaryButtonDisabled} onPress={primaryButtonOnPress}>
          {primaryButtonLabel}
        </MirvoButton>
        {secondaryButtonLabel && secondaryButtonOnPress ? (
          <MirvoButton type="text" size="large" onPress={secondaryButtonOnPress}>
            {secondaryButtonLabel}
          </MirvoButton>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  title: { gap: 8, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 16 },
  titleWithDescription: { paddingBottom: 32 },
  addButton: { marginHorizontal: 16 },
  buttons: { gap: 8, paddingHorizontal: 16, paddingTop: 8 },
});
