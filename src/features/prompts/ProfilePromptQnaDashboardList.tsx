import {
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ReactElement,
  type Ref,
} from 'react';
import { useWindowDimensions, type FlatList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { deviceKeyboard } from '@/platform/keyboard';
import { SafeFlatList } from '@/ui/components/SafeFlatList';

import { ProfilePromptQnaDashboardListItem } from './ProfilePromptQnaDashboardListItem';
import {
  MAX_ANSWER_COUNT,
  MAX_PROMPT_COUNT,
  type PromptQuestion,
  type SavedPromptAnswer,
} from './promptQuestion';

const BOTTOM_ROOM = 250;
const KEYBOARD_SETTLES_MS = 300;

type Scroll = {
  /** Milliseconds before the list moves. */
  delay?: number;
  /** Runs when the movement starts. */
  callback?: () => void;
};

export type ScrollToQuestion = Scroll & { questionId: number; viewOffset?: number };

export type PromptListHandle = {
  /** Brings a question to the top of the list, also the last one. */
  onScrollToIndex: (target: ScrollToQuestion) => void;
  onScrollToTop: (scroll?: Scroll) => void;
};

export type { Scroll as ScrollToTop };

type ProfilePromptQnaDashboardListProps = {
  ref?: Ref<PromptListHandle>;
  questionList: readonly PromptQuestion[];
  promptAnswers: readonly SavedPromptAnswer[];
  selectedItem?: PromptQuestion | null;
  maxPromptCount?: number;
  maxAnswerCount?: number;
  /** Above the first row. */
  listInnerTop?: ReactElement;
  /** After the last row, or alone. */
  listInnerBottomItem?: ReactElement;
  onChangeInput: (text: string) => void;
  onItemPress: (item: PromptQuestion | null) => void;
  onRemoveItem: (answerId: number) => void;
};

export function ProfilePromptQnaDashboardList({
  ref,
  questionList,
  promptAnswers,
  selectedItem = null,
  maxPromptCount = MAX_PROMPT_COUNT,
  maxAnswerCount = MAX_ANSWER_COUNT,
  listInnerTop,
  listInnerBottomItem,
  onChangeInput,
  onItemPress,
  onRemoveItem,
}: ProfilePromptQnaDashboardListProps) {
  const list = useRef<FlatList<PromptQuestion>>(null);
  const { height: windowHeight } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [bottomRoom, setBottomRoom] = useState(BOTTOM_ROOM);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopWatching = deviceKeyboard.watch((isVisible) => {
      if (!isVisible) return;
      clearTimeout(timer);
      timer = setTimeout(() => setBottomRoom(BOTTOM_ROOM), KEYBOARD_SETTLES_MS);
    });
    return () => {
      stopWatching();
      clearTimeout(timer);
    };
  }, []);

  useImperativeHandle(ref, () => ({
    onScrollToIndex({ questionId, viewOffset = 0, delay = 0, callback }) {
      setBottomRoom(windowHeight);
      setTimeout(() => {
        const index = questionList.findIndex(({ id }) => id === questionId);
        list.current?.scrollToIndex({ index, viewOffset, animated: true });
        callback?.();
      }, delay);
    },
    onScrollToTop({ delay = 0, callback } = {}) {
      setTimeout(() => {
        list.current?.scrollToOffset({ offset: 0, animated: true });
        callback?.();
      }, delay);
    },
  }));

  /** The open question asks first whether it may be closed. */
  const unlessWriting = (act: () => void) => {
    if (selectedItem) deviceKeyboard.dismiss();
    else act();
  };

  return (
    <SafeFlatList
      ref={list}
      data={questionList}
      keyExtractor={({ id }) => String(id)}
      removeClippedSubviews={false}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={listInnerTop}
      ListEmptyComponent={listInnerBottomItem}
      ListFooterComponent={questionList.length > 0 ? listInnerBottomItem : undefined}
      contentContainerStyle={{ paddingBottom: bottomRoom + bottom }}
      renderItem={({ item }) => {
        const promptAnswer = promptAnswers.find(({ question }) => question === item.question);
        const isSelected = item.id === selectedItem?.id;
        return (
          <ProfilePromptQnaDashboardListItem
            item={item}
            isSelected={isSelected}
            isDisabled={promptAnswers.length >= maxPromptCount && !promptAnswer}
            promptAnswer={promptAnswer}
            maxAnswerCount={maxAnswerCount}
            onChangeInput={onChangeInput}
            onItemPress={isSelected ? onItemPress : (it) => unlessWriting(() => onItemPress(it))}
            onRemoveItem={(answerId) => unlessWriting(() => onRemoveItem(answerId))}
          />
        );
      }}
    />
  );
}
