import { useTranslation } from 'react-i18next';

import { UserEventTarget } from '@/core/analytics';
import { useCountry } from '@/core/market';
import { getQnaTestItem } from '@/people/personality-tests/qnaTestList';
import { coverOfAllTests } from '@/features/personality-tests/questions/coverOfAllTests';
import { QnaTestFlow } from '@/features/personality-tests/questions/QnaTestFlow';
import { Stack } from '@/ui/components/Stack';
import { StatusView } from '@/ui/components/StatusView';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';

import { useViewLog } from '../useViewLog';
import { useSignUpSyncQna } from './useSignUpSyncQna';

/** Asks new users the questions whose answers show who fits whom. */
export function SyncPromptQnaSignUpScreen() {
  const { t } = useTranslation();
  const { isJapan } = useCountry();
  const qna = useSignUpSyncQna();
  const { pager, list, answers, index, back } = qna;
  useViewLog('view_signup_sync_test_page', UserEventTarget.AMPLITUDE);
  useFocusedBackHandler(back);

  if (list.length === 0) {
    return qna.hasFailed ? (
      <Stack.View onPressBack={back}>
        <StatusView.NetworkError isLoading={qna.isFetching} onRetry={() => void qna.refetch()} />
      </Stack.View>
    ) : null;
  }
  return (
    <Stack.View onPressBack={back}>
      <QnaTestFlow
        swiperRef={pager}
        qnaList={list}
        selectedAnswerList={answers}
        focusedQnaIndex={index}
        isShowSkipButton
        categoryName={getQnaTestItem(list[index]?.categoryType ?? '')?.getCategoryName(isJapan)}
        introTitle={t('내 성향 문답하기.t')}
        introDescription={t('문답을 통해 궁합 딱 맞는 친구를 소개해 드려요.t')}
        introPrimaryButtonLabel={t('시작하기.t')}
        introSecondaryButtonLabel={t('다음에 할게요.t')}
        coverImageView={coverOfAllTests}
        onIntroPrimaryButtonPress={qna.start}
        onIntroSecondaryButtonPress={qna.skipAll}
        onChangeIndex={(page) => qna.setIndex(page.index)}
        onChangeAnswer={qna.answer}
        onPressSkipCategory={qna.skip}
      />
    </Stack.View>
  );
}
