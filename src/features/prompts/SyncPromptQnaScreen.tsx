import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { getQnaTestItem } from '@/people/personality-tests/qnaTestList';
import { isQnaTestCompleted } from '@/features/personality-tests/catalog/testCompletion';
import { Stack } from '@/ui/components/Stack';
import { StatusView } from '@/ui/components/StatusView';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';
import { coverOfAllTests } from '@/features/personality-tests/questions/coverOfAllTests';
import { QnaTestFlow } from '@/features/personality-tests/questions/QnaTestFlow';

import { useSyncQna } from './useSyncQna';

/** The questions whose answers show who fits whom. */
export function SyncPromptQnaScreen() {
  const { t } = useTranslation();
  const { isJapan } = useCountry();
  const qna = useSyncQna();
  const { questions, categoryType, focusedQnaIndex, isCompleted, query, back } = qna;

  useFocusedBackHandler(back);

  if (questions.length === 0) {
    return query.isError ? (
      <Stack.View backButtonType="close" onPressBack={back}>
        <StatusView.NetworkError
          isLoading={query.isFetching}
          onRetry={() => void query.refetch()}
        />
      </Stack.View>
    ) : null;
  }

  const category = getQnaTestItem(categoryType ?? questions[focusedQnaIndex]?.categoryType ?? '');
  const categoryName = category?.getCategoryName(isJapan);
  const value = (categoryType && categoryName) || t('성향.t');
  const wasCompleted = isQnaTestCompleted(questions);
  const finished = {
    title: t('내 {{value}} 문답이 끝났어요.t', { value }),
    description: t('궁합 딱 맞는 친구를 소개 받을 수 있어요.t'),
  };
  const intro = wasCompleted
    ? { ...finished, start: t('테스트 다시하기.t'), leave: t('닫기.t') }
    : {
        title: t('내 {{value}} 알아보기.t', { value }),
        description: t('문답을 통해 궁합 딱 맞는 친구를 소개해 드려요.t'),
        start: t('시작하기.t'),
        leave: t('다음에 할게요.t'),
      };
  const isFirstView = focusedQnaIndex === (qna.hasIntro ? -1 : 0);

  return (
    <Stack.View
      backButtonType={isCompleted ? 'none' : isFirstView ? 'close' : 'back'}
      onPressBack={back}
    >
      <QnaTestFlow
        swiperRef={qna.pager}
        qnaList={questions}
        selectedAnswerList={qna.answers}
        focusedQnaIndex={focusedQnaIndex}
        isCompleted={isCompleted}
        isShowSkipButton={categoryType === undefined}
        categoryName={categoryName}
        introTitle={intro.title}
        introDescription={intro.description}
        introPrimaryButtonLabel={intro.start}
        introSecondaryButtonLabel={intro.leave}
        completedTitle={finished.title}
        completedDescription={finished.description}
        completedPrimaryButtonLabel={t('궁합 딱 맞는 친구 만나러 가기.t')}
        completedSecondaryButtonLabel={t('닫기.t')}
        coverImageView={category?.thumbnail ?? coverOfAllTests}
        onIntroPrimaryButtonPress={() => qna.setFocusedQnaIndex(0)}
        onIntroSecondaryButtonPress={back}
        onCompletedPrimaryButtonPress={() => safeRouter.dismissTo(ScreenName.RatingTabScreen)}
        onCompletedSecondaryButtonPress={back}
        onChangeIndex={({ index }) => qna.setFocusedQnaIndex(index)}
        onChangeAnswer={qna.answer}
        onPressSkipCategory={qna.skip}
      />
    </Stack.View>
  );
}
