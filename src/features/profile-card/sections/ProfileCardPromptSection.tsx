import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { PromptAnswer } from '@/core/api/records/person';

import { ProfileCardPromptCard } from './ProfileCardPromptCard';
import { ProfileCardSection } from './ProfileCardSection';
import { SectionIcon } from './SectionIcon';

type ProfileCardPromptSectionProps = {
  promptAnswers: readonly PromptAnswer[];
  /** The viewer sees as many answers as they have given themself; without a number all of them. */
  answeredQuestionCount?: number;
  onPressAddAnswer?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

export function ProfileCardPromptSection({
  promptAnswers,
  answeredQuestionCount = Infinity,
  onPressAddAnswer,
  containerStyle,
}: ProfileCardPromptSectionProps) {
  const { t } = useTranslation();
  if (promptAnswers.length === 0) return null;
  return (
    <ProfileCardSection
      title={t('프로필 문답.t')}
      leftIcon={<SectionIcon name="PromptMessage" />}
      containerStyle={containerStyle}
    >
      <View style={styles.cards}>
        {promptAnswers.map((promptAnswer, index) => (
          <ProfileCardPromptCard
            key={`${promptAnswer.answerId}-${index}`}
            promptAnswer={promptAnswer}
            isShowAnswer={index < answeredQuestionCount}
            isDisabledAnswer={index > answeredQuestionCount}
            onPressAddAnswer={onPressAddAnswer}
          />
        ))}
      </View>
    </ProfileCardSection>
  );
}

const styles = StyleSheet.create({ cards: { gap: 16 } });
