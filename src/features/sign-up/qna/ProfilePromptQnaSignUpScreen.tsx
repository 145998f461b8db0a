import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { UserEventTarget } from '@/core/analytics';
import { ProfilePromptQnaDashboard } from '@/features/prompts/ProfilePromptQnaDashboard';
import { QueryView } from '@/ui/components/QueryView';
import { Stack } from '@/ui/components/Stack';
import { Typography } from '@/ui/components/Typography';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';

import { useViewLog } from '../useViewLog';
import { useCreateProfile } from './useCreateProfile';
import { usePostProfileRequest } from './usePostProfileRequest';
import { useSignUpPromptQna } from './useSignUpPromptQna';

/** Where new users write what their profile answers; the profile is created when they leave it. */
export function ProfilePromptQnaSignUpScreen() {
  const { t } = useTranslation();
  const request = usePostProfileRequest();
  const createProfile = useCreateProfile();
  const qna = useSignUpPromptQna(request?.gender);
  const { dashboard, answers, back } = qna;
  useViewLog('view_signup_prompt_page', UserEventTarget.AMPLITUDE);
  useFocusedBackHandler(back);

  const finish = () => void createProfile(request);
  const hasAnswers = answers.length > 0;

  return (
    <Stack.View onPressBack={back}>
      <ProfilePromptQnaDashboard
        ref={dashboard}
        intro={{
          title: t('거의 다 왔어요\n상대에게 궁금한 질문에 답하세요.t'),
          description: t('나와 더 잘 맞는 사람과 만날 수 있어요.t'),
          primaryButtonLabel: t('완료.t'),
          primaryButtonDisabled: !hasAnswers,
          primaryButtonOnPress: finish,
          secondaryButtonLabel: hasAnswers ? undefined : t('다음에 할게요.t'),
          secondaryButtonOnPress: finish,
          addButtonOnPress: qna.openList,
        }}
        list={{
          questionList: qna.list,
          promptAnswers: answers,
          selectedItem: qna.selectedItem,
          listInnerTop: (
            <Typography variant="titleB" role="heading" style={styles.heading}>
              {t('프로필 문답을 작성하면\n상대가 나를 더 잘 알 수 있어요.t')}
            </Typography>
          ),
          listInnerBottomItem:
            qna.list.length > 0 ? undefined : (
              <View style={styles.missing}>
                <QueryView query={qna.query} empty={null}>
                  {() => null}
                </QueryView>
              </View>
            ),
        }}
        listItem={{ onChangeInput: qna.setAnswer, onRemoveItem: qna.askToRemove }}
        addBtnBox={{ answerCount: qna.answer.length, onCreateAnswer: qna.save }}
        onChangeIndex={qna.setPage}
        onItemPressIntro={qna.openFromIntro}
        onItemPressList={qna.openFromList}
      />
    </Stack.View>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 16, paddingVertical: 16 },
  missing: { height: 300 },
});
