import { useCountry } from '@/core/market';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { getQnaTestItem } from '@/features/personality-tests/catalog/qnaTestList';
import { isQnaTestCompleted } from '@/features/personality-tests/catalog/testCompletion';
import { Stack } from '@/ui/components/Stack';
import { StatusView } from '@/ui/components/StatusView';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';

import { coverOfAllTests } from './coverOfAllTests';
import { QnaTestFlow } from './QnaTestFlow';
import { useSyncQna } from './useSyncQna';

/** The questions whose answers show who fits whom. */
export function SyncPromptQnaScreen() {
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
  const name = (categoryType && categoryName) || '성향';
  const wasCompleted = isQnaTestCompleted(questions);
  const finished = {
    title: `내 ${name} 문답이 끝났어요`,
    description: '궁합 딱 맞는 친구를 소개 받을 수 있어요',
  };
  const intro = wasCompleted
    ? { ...finished, start: '테스트 다시하기', leave: '닫기' }
    : {
        title: `내 ${name} 알아보기`,
        description: '문답을 통해 궁합 딱 맞는 친구를 소개해 드려요',
        start: '시작하기',
        leave: '다음에 할게요',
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
        completedPrimaryButtonLabel="궁합 딱 맞는 친구 만나러 가기"
        completedSecondaryButtonLabel="닫기"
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
