import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import type { QuestionRecord } from '@/core/api/records/question';
import { MirvoPager, type MirvoPagerHandle } from '@/ui/components/MirvoPager';

import { QnaTestCard } from './QnaTestCard';
import { QnaTestCoverView } from './QnaTestCoverView';
import { QnaTestProgressBar } from './QnaTestProgressBar';

type QnaTestQuestion = Pick<QuestionRecord, 'id' | 'question' | 'answer' | 'category'> & {
  isFirstItemInCategory?: boolean;
};

/** In place of a question's position: the page before the first question. */
export const INTRO_COVER_INDEX = -1;

export type QnaTestFlowProps = {
  /** Turns the question pages; whoever holds it learns the page from `onChangeIndex`. */
  swiperRef?: Ref<MirvoPagerHandle>;
  qnaList: readonly QnaTestQuestion[];
  /** The chosen position for each question. */
  selectedAnswerList: readonly (number | null)[];
  /** `INTRO_COVER_INDEX`, or the position of the visible question. */
  focusedQnaIndex: number;
  isCompleted?: boolean;
  /** Offers to pass over a whole category on its first question. */
  isShowSkipButton?: boolean;
  /** Stands above every question in place of its own category. */
  categoryName?: string;
  introTitle: string;
  introDescription?: string;
  introPrimaryButtonLabel: string;
  introSecondaryButtonLabel?: string;
  completedTitle?: string;
  completedDescription?: string;
  completedPrimaryButtonLabel?: string;
  completedSecondaryButtonLabel?: string;
  coverImageView?: () => ReactNode;
  onIntroPrimaryButtonPress: () => void;
  onIntroSecondaryButtonPress?: () => void;
  onCompletedPrimaryButtonPress?: () => void;
  onCompletedSecondaryButtonPress?: () => void;
  onChangeIndex: (page: { index: number }) => void;
  onChangeAnswer: (change: { index: number; answerValue: number }) => void;
  onPressSkipCategory?: (index: number) => void;
};

const doNothing = () => undefined;

/** Questions one after the other, with a cover before and after them. All state is the screen's. */
export function QnaTestFlow({
  swiperRef,
  qnaList,
  selectedAnswerList,
  focusedQnaIndex,
  isCompleted = false,
  isShowSkipButton = false,
  categoryName,
  introTitle,
  introDescription,
  introPrimaryButtonLabel,
  introSecondaryButtonLabel,
  completedTitle = '',
  completedDescription,
  completedPrimaryButtonLabel = '',
  completedSecondaryButtonLabel,
  coverImageView,
  onIntroPrimaryButtonPress,
  onIntroSecondaryButtonPress,
  onCompletedPrimaryButtonPress = doNothing,
  onCompletedSecondaryButtonPress,
  onChangeIndex,
  onChangeAnswer,
  onPressSkipCategory,
}: QnaTestFlowProps) {
  if (focusedQnaIndex === INTRO_COVER_INDEX) {
    return (
      <QnaTestCoverView
        title={introTitle}
        description={introDescription}
        thumbnail={coverImageView}
        primaryButtonLabel={introPrimaryButtonLabel}
        secondaryButtonLabel={introSecondaryButtonLabel}
        primaryButtonOnPress={onIntroPrimaryButtonPress}
        secondaryButtonOnPress={onIntroSecondaryButtonPress}
      />
    );
  }
  if (isCompleted) {
    return (
      <QnaTestCoverView
        title={completedTitle}
        description={completedDescription}
        thumbnail={coverImageView}
        primaryButtonLabel={completedPrimaryButtonLabel}
        secondaryButtonLabel={completedSecondaryButtonLabel}
        primaryButtonOnPress={onCompletedPrimaryButtonPress}
        secondaryButtonOnPress={onCompletedSecondaryButtonPress}
      />
    );
  }
  return (
    <View style={styles.flow}>
      <MirvoPager
        ref={swiperRef}
        data={qnaList}
        initialPage={focusedQnaIndex}
        keyExtractor={({ id }) => String(id)}
        onChangeIndex={onChangeIndex}
        renderItem={({ item, index }) => (
          <QnaTestCard
            index={index}
            description={categoryName ?? item.category}
            question={item.question}
            answers={item.answer}
            selectedAnswer={selectedAnswerList[index] ?? null}
            isShowSkipButton={isShowSkipButton && item.isFirstItemInCategory}
            onPressSkipCategory={onPressSkipCategory}
            onChangeAnswer={onChangeAnswer}
          />
        )}
      />
      <QnaTestProgressBar toValue={(focusedQnaIndex + 1) / qnaList.length} />
    </View>
  );
}

const styles = StyleSheet.create({ flow: { flex: 1 } });
