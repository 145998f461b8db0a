import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MirvoPager, type MirvoPagerHandle } from '@/ui/components/MirvoPager';
import { Stack } from '@/ui/components/Stack';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';
import { useWhenInFront } from '@/ui/hooks/useWhenInFront';
import { MirvoColor } from '@/ui/tokens/colors';

import {
  calculateMbtiTestResult,
  type MbtiAnswer,
  type MbtiTestResult,
} from './calculateMbtiTestResult';
import { getMbtiQnaTestData } from './mbtiQnaTestData';
import { MbtiTestAnalyzing } from './MbtiTestAnalyzing';
import { MbtiTestProgressBar } from './MbtiTestProgressBar';
import { MbtiTestQuestion } from './MbtiTestQuestion';

/** Time to see the last answer chosen, or to change it. */
const BEFORE_ANALYSIS_MS = 200;
const ANALYSIS_MS = 2000;
/** A second tap on an answer must not skip a question. */
const PAGE_MOVE_MS = 200;

type MbtiTestProps = {
  /** The user goes back from the first question. */
  onClose: () => void;
  onAnalyzingComplete: (result: MbtiTestResult) => void;
  /** Pages count from 1. */
  onChangePage?: (page: number) => void;
};

type Answers = Readonly<Record<number, MbtiAnswer>>;

/** The MBTI test from its first question to its result, which the screen around it keeps. */
export function MbtiTest({ onClose, onAnalyzingComplete, onChangePage }: MbtiTestProps) {
  const { bottom } = useSafeAreaInsets();
  const [questions] = useState(getMbtiQnaTestData);
  const [page, setPage] = useState(0);
  const [answers, setAnswers] = useState<Answers>({});
  const [isAnalyzing, setIsAnalyzing] = useState(false);
  const pager = useRef<MirvoPagerHandle>(null);
  const pageMove = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(pageMove.current), []);

  const whenInFront = useWhenInFront();
  const complete = useEffectEvent((result: MbtiTestResult) =>
    whenInFront(() => onAnalyzingComplete(result)),
  );

  useEffect(() => {
    const given = Object.values(answers);
    if (given.length < questions.length) return;
    const result = calculateMbtiTestResult(given, false);
    const analysis = setTimeout(() => setIsAnalyzing(true), BEFORE_ANALYSIS_MS);
    const end = setTimeout(() => complete(result), BEFORE_ANALYSIS_MS + ANALYSIS_MS);
    return () => {
      clearTimeout(analysis);
      clearTimeout(end);
    };
  }, [answers, questions.length]);

  const moveTo = (index: number) => {
    if (pageMove.current) return;
    pageMove.current = setTimeout(() => (pageMove.current = undefined), PAGE_MOVE_MS);
    pager.current?.scrollToIndex({ index });
  };

  const selectAnswer = (index: number, key: string, score: number) => {
    setAnswers((earlier) => ({ ...earlier, [index]: { key, score } }));
    if (index + 1 < questions.length) moveTo(index + 1);
  };

  const goBack = () => {
    if (isAnalyzing) return;
    if (page === 0) onClose();
    else moveTo(page - 1);
  };

  useFocusedBackHandler(goBack);

  if (isAnalyzing) return <MbtiTestAnalyzing />;
  return (
    <Stack.View backButtonType="back" onPressBack={goBack}>
      <View style={[styles.body, { paddingBottom: bottom }]}>
        <MirvoPager
          ref={pager}
          data={questions}
          // A hasty answer counts: its page stays until it is answered again.
          touchableWhileTurning
          keyExtractor={(_, index) => `mbti-q-${index}`}
          renderItem={({ item, index }) => (
            <MbtiTestQuestion
              slide={item}
              index={index}
              selectedKey={answers[index]?.key}
              onSelectAnswer={(key) => selectAnswer(index, key, item.score)}
            />
          )}
          onChangeIndex={({ index }) => {
            setPage(index);
            onChangePage?.(index + 1);
          }}
        />
        <MbtiTestProgressBar current={page + 1} total={questions.length} />
      </View>
    </Stack.View>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, backgroundColor: MirvoColor.White } });
