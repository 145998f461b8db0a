import { Stack } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { UserEventTarget, userEvent } from '@/core/analytics';
import { useCountry } from '@/core/market';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { readText } from '@/core/navigation/routeParams';
import { useScreenParams } from '@/core/navigation/useParams';
import { useSession } from '@/core/session';
import { sleep } from '@/core/sleep';
import { getQnaTestItem } from '@/people/personality-tests/qnaTestList';
import { useAnswerMutation } from '@/features/personality-tests/catalog/useAnswerMutation';
import type { MirvoPagerHandle } from '@/ui/components/MirvoPager';
import { StackNavigationView } from '@/ui/components/StackNavigationView';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';
import { useWhenInFront } from '@/ui/hooks/useWhenInFront';
import { useLeaveScreen } from '@/ui/hooks/useLeaveScreen';
import { gestureOptions } from '@/ui/navigation/stackPresets';
import { useTagNotification } from '@/ui/overlays';

import { INTRO_COVER_INDEX, QnaTestFlow } from '../questions/QnaTestFlow';
import { coverOfAllTests } from '../questions/coverOfAllTests';
import { getCalculateQnaResult, getShuffledQnaTestData } from './personalityTests';
import type { TestQuestion } from './questions/question';
import { useQuitTestSheet } from './useQuitTestSheet';

type TestParams = { categoryType: string; from: string; eventContext?: string; returnTo?: string };

const readers = {
  categoryType: readText,
  from: readText,
  eventContext: readText,
  returnTo: readText,
};

const TOAST_PAUSE_MS = 200;

/** A link from outside can name a test that doesn't exist. */
function drawQuestions(test: Parameters<typeof getShuffledQnaTestData>[0]): TestQuestion[] {
  try {
    return getShuffledQnaTestData(test);
  } catch {
    return [];
  }
}

export function PersonalityQnaTestScreen() {
  const { categoryType = '', from = 'my-page', ...params } = useScreenParams(readers);
  const { gender } = useSession();
  return (
    <PersonalityQnaTest
      // Another test, or the texts for another gender, begin anew.
      key={`${categoryType} ${gender ?? ''}`}
      categoryType={categoryType}
      from={from}
      {...params}
    />
  );
}

function PersonalityQnaTest({ categoryType, from, eventContext, returnTo }: TestParams) {
  const { t } = useTranslation();
  const { isJapan } = useCountry();
  const { gender } = useSession();
  const toasts = useTagNotification();
  const { createQuestionParticipants } = useAnswerMutation();
  const openQuitSheet = useQuitTestSheet();
  const leave = useLeaveScreen();
  const pager = useRef<MirvoPagerHandle>(null);
  const isSubmitting = useRef(false);
  const whenInFront = useWhenInFront();

  const [questions] = useState(() => drawQuestions({ categoryType, gender }));
  const [selectedAnswerList, setSelectedAnswerList] = useState<(number | null)[]>(() =>
    questions.map(() => null),
  );
  const [focusedQnaIndex, setFocusedQnaIndex] = useState(INTRO_COVER_INDEX);
  const isIntro = focusedQnaIndex === INTRO_COVER_INDEX;

  const test = getQnaTestItem(categoryType);
  const categoryName = test?.getCategoryName(isJapan) ?? '';

  const logEntry = useEffectEvent(() =>
    userEvent.log(
      'enter_personality_test_page',
      { personalitytest_title: categoryType, context: eventContext },
      [UserEventTarget.AMPLITUDE],
    ),
  );
  useEffect(() => logEntry(), []);

  const goBack = () => {
    if (isIntro) openQuitSheet();
    else if (focusedQnaIndex === 0) setFocusedQnaIndex(INTRO_COVER_INDEX);
    else pager.current?.scrollToIndex({ index: focusedQnaIndex - 1 });
    return true;
  };
  useFocusedBackHandler(goBack);

  const readAnswerValues = (answerList: readonly (number | null)[]) =>
    questions.map(({ answers }, index) => {
      const values = answers[answerList[index] ?? -1]?.values;
      if (!values) throw new Error(`Question ${index + 1} has no answer`);
      return values;
    });

  const showResult = (answerList: readonly (number | null)[]) => {
    const answers = readAnswerValues(answerList);
    const syncType = getCalculateQnaResult({ categoryType, answers, gender });
    safeRouter.replace({
      pathname: ScreenName.PersonalityQnaTestResultScreen,
      params: {
        category: categoryType,
        syncType,
        from,
        isNewResult: 'true',
        eventContext,
        returnTo,
      },
    });
  };

  const showResultOrLeave = async (answerList: readonly (number | null)[]) => {
    try {
      showResult(answerList);
    } catch {
      toasts.open({ type: 'negative', message: t('오류가 발생했어요.t') });
      await sleep(TOAST_PAUSE_MS);
      leave();
    }
  };

  const submit = async (answerList: readonly (number | null)[]) => {
    if (isSubmitting.current) return;
    isSubmitting.current = true;
    // The count of participants is no reason to keep the result from the user.
    await createQuestionParticipants
      .mutateAsync({ questionType: 'personality_test', category: categoryType })
      .catch(() => undefined);
    isSubmitting.current = false;
    whenInFront(() => void showResultOrLeave(answerList));
  };

  const chooseAnswer = ({ index, answerValue }: { index: number; answerValue: number }) => {
    const answerList = selectedAnswerList.map((earlier, position) =>
      position === index ? answerValue : earlier,
    );
    setSelectedAnswerList(answerList);
    if (index + 1 === questions.length) void submit(answerList);
    else pager.current?.scrollToIndex({ index: index + 1 });
  };

  if (questions.length === 0) {
    return <StackNavigationView backButtonType="close" />;
  }
  return (
    <StackNavigationView backButtonType={isIntro ? 'close' : 'back'} onPressBack={goBack}>
      <Stack.Screen options={gestureOptions(isIntro)} />
      <QnaTestFlow
        swiperRef={pager}
        qnaList={questions.map(({ question, answers }, index) => ({
          id: index,
          question,
          answer: answers.map(({ answer }) => answer),
          category: categoryName,
        }))}
        selectedAnswerList={selectedAnswerList}
        focusedQnaIndex={focusedQnaIndex}
        categoryName={categoryName}
        introTitle={t('내 {{value}} 알아보기.t', { value: categoryName })}
        introDescription={t('문답을 통해 궁합 딱 맞는 친구를 소개해 드려요.t')}
        introPrimaryButtonLabel={t('시작하기.t')}
        introSecondaryButtonLabel={t('다음에 할게요.t')}
        coverImageView={test?.thumbnail ?? coverOfAllTests}
        onIntroPrimaryButtonPress={() => setFocusedQnaIndex(0)}
        onIntroSecondaryButtonPress={goBack}
        onChangeIndex={({ index }) => setFocusedQnaIndex(index)}
        onChangeAnswer={chooseAnswer}
      />
    </StackNavigationView>
  );
}
