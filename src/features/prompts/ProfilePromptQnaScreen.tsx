import { useTranslation } from 'react-i18next';

import { Stack } from '@/ui/components/Stack';
import { StatusView } from '@/ui/components/StatusView';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';

import { ProfilePromptQnaDashboard } from './ProfilePromptQnaDashboard';
import { useProfilePromptQna } from './useProfilePromptQna';

/** Where users write what their profile answers. */
export function ProfilePromptQnaScreen() {
  const { t } = useTranslation();
  const qna = useProfilePromptQna();
  const { dashboard, back, promptAnswers } = qna;

  useFocusedBackHandler(back);

  return (
    <Stack.View
      title={qna.isOnIntro ? undefined : t('프로필 문답.t')}
      backButtonType="close"
      onPressBack={back}
    >
      {qna.hasFailed ? (
        <StatusView.NetworkError isLoading={qna.isFetching} onRetry={() => void qna.refetch()} />
      ) : (
        <ProfilePromptQnaDashboard
          ref={dashboard}
          intro={
            qna.showIntro
              ? {
                  title: t('상대에게 궁금한 질문에 답하세요.t'),
                  description: t('문답 추가하고 무료로 친구 신청해보세요.t'),
                  primaryButtonLabel: t('완료.t'),
                  primaryButtonDisabled: promptAnswers.length === 0,
                  primaryButtonOnPress: qna.leave,
                  addButtonOnPress: qna.openList,
                }
              : undefined
          }
          list={{
            questionList: qna.questionList,
            promptAnswers,
            selectedItem: qna.selectedItem,
          }}
          listItem={{ onChangeInput: qna.setAnswer, onRemoveItem: qna.remove }}
          addBtnBox={{ answerCount: qna.answerCount, onCreateAnswer: qna.save }}
          onChangeIndex={qna.setPage}
          onItemPressIntro={qna.openFromIntro}
          onItemPressList={qna.openFromList}
        />
      )}
    </Stack.View>
  );
}
