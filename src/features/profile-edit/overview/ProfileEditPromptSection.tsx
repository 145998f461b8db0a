import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useMyProfile } from '@/core/session';
import { useAnswerMutation } from '@/features/personality-tests/catalog/useAnswerMutation';
import { useQuestionListQuery } from '@/features/personality-tests/catalog/useQuestionListQuery';
import { ProfilePromptAddButton } from '@/features/prompts/ProfilePromptAddButton';
import { ProfilePromptCard } from '@/features/prompts/ProfilePromptCard';
import { useAskToRemoveAnswer } from '@/features/prompts/useAskToRemoveAnswer';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { useTagNotification } from '@/ui/overlays';
import { MirvoColor } from '@/ui/tokens/colors';

const MAX_ANSWERS = 3;

const openQuestions = (questionId?: number) =>
  safeRouter.navigate({
    pathname: ScreenName.ProfilePromptQnaScreen,
    params: { questionId, eventLogSource: 'click_edit_my_profile' },
  });

/** The questions that the profile answers. */
export function ProfileEditPromptSection() {
  const { t } = useTranslation();
  const toast = useTagNotification();
  const gender = useMyProfile().data?.data.profile.gender;
  const { promptQuestionList } = useQuestionListQuery({
    questionType: 'prompt',
    targetGender: gender,
    options: { enabled: gender !== undefined },
  });
  const answered = promptQuestionList.filter(({ userAnswer }) => userAnswer);
  const { removeProfilePromptAnswer } = useAnswerMutation();
  const askToRemove = useAskToRemoveAnswer(async (answerId) => {
    try {
      await removeProfilePromptAnswer.mutateAsync({ answerId });
    } catch {
      toast.open({ type: 'warn', message: t('잠시 후 다시 시도해주세요.t') });
    }
  });

  const count = `${answered.length}/${MAX_ANSWERS}`;
  return (
    <View style={styles.section}>
      <View style={styles.titleRow}>
        <Typography variant="bigBody3M">{t('프로필 문답.t')}</Typography>
        <Touchable
          label={`${t('프로필 문답.t')}, ${count}`}
          hitSlop={10}
          onPress={() => openQuestions()}
          style={({ pressed }) => [styles.count, pressed && styles.pressed]}
        >
          <Typography color="black-op-40">{count}</Typography>
          <Icon name="RightThinOutlined" size={20} color={MirvoColor.BlackOp40} />
        </Touchable>
      </View>
      {answered.map(({ id, question, userAnswer, answerId }) => (
        <ProfilePromptCard
          key={id}
          question={question}
          label={`${question}, ${userAnswer}`}
          onPress={() => openQuestions(id)}
          onRemovePress={() => askToRemove(answerId)}
        >
          <Typography variant="bigBody1B" color="mirvo-purple">
            {userAnswer}
          </Typography>
        </ProfilePromptCard>
      ))}
      {answered.length < MAX_ANSWERS && (
        <ProfilePromptAddButton label={t('추가 질문 선택하기.t')} onPress={() => openQuestions()} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8, paddingHorizontal: 16 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    marginBottom: -8,
  },
  count: { flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.6 },
});
