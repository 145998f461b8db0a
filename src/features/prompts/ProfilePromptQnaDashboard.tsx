import { useImperativeHandle, useRef, type ReactElement, type Ref } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardAvoidingView } from '@/ui/components/KeyboardAvoidingView';
import { MirvoPager, type MirvoPagerHandle } from '@/ui/components/MirvoPager';

import { ProfilePromptQnaDashboardAddBtnBox } from './ProfilePromptQnaDashboardAddBtnBox';
import { ProfilePromptQnaDashboardIntro, type PromptIntro } from './ProfilePromptQnaDashboardIntro';
import {
  ProfilePromptQnaDashboardList,
  type PromptListHandle,
  type ScrollToQuestion,
  type ScrollToTop,
} from './ProfilePromptQnaDashboardList';
import type { PromptQuestion, SavedPromptAnswer } from './promptQuestion';

export type PromptDashboardHandle = {
  onScrollToIndexContainerSwiper: (page: number) => void;
  /** Brings a question to the top of the list page. */
  onScrollToIndexList: (target: ScrollToQuestion) => void;
  onScrollToTopList: (scroll?: ScrollToTop) => void;
};

type ProfilePromptQnaDashboardProps = {
  ref?: Ref<PromptDashboardHandle>;
  /** The page with the answers so far; without it there is the list page alone. */
  intro?: PromptIntro;
  list: {
    questionList: readonly PromptQuestion[];
    promptAnswers: readonly SavedPromptAnswer[];
    /** The question that is being answered. */
    selectedItem: PromptQuestion | null;
    listInnerTop?: ReactElement;
    /** After the last question, or alone. */
    listInnerBottomItem?: ReactElement;
  };
  listItem: {
    onChangeInput: (text: string) => void;
    onRemoveItem: (answerId: number) => void;
  };
  addBtnBox: { answerCount: number; onCreateAnswer: () => void | Promise<void> };
  onChangeIndex?: (page: number) => void;
  onItemPressIntro?: (item: PromptQuestion) => void;
  /** Nothing stands for a question that was given up. */
  onItemPressList: (item: PromptQuestion | null) => void;
};

const LIST_PAGE = 1;

/**
 * Where the questions of the profile are chosen and answered. The screen around it keeps the answers and
 * decides which question is open.
 */
export function ProfilePromptQnaDashboard({
  ref,
  intro,
  list,
  listItem,
  addBtnBox,
  onChangeIndex,
  onItemPressIntro,
  onItemPressList,
}: ProfilePromptQnaDashboardProps) {
  const pager = useRef<MirvoPagerHandle>(null);
  const questions = useRef<PromptListHandle>(null);

  /** The list page is drawn only once the pager turns to it. */
  const withList = (act: (handle: PromptListHandle) => void) => {
    if (questions.current) act(questions.current);
    else setTimeout(() => questions.current && act(questions.current));
  };

  useImperativeHandle(ref, () => ({
    onScrollToIndexContainerSwiper: (index) => pager.current?.scrollToIndex({ index }),
    onScrollToIndexList: (target) => withList((handle) => handle.onScrollToIndex(target)),
    onScrollToTopList: (scroll) => withList((handle) => handle.onScrollToTop(scroll)),
  }));

  const openFromIntro = (item: PromptQuestion) => {
    pager.current?.scrollToIndex({ index: LIST_PAGE });
    onItemPressIntro?.(item);
  };

  return (
    <KeyboardAvoidingView style={styles.dashboard}>
      <MirvoPager
        ref={pager}
        data={intro ? ['intro', 'list'] : ['list']}
        keyExtractor={(page) => page}
        onChangeIndex={({ index }) => onChangeIndex?.(index)}
        renderItem={({ item: page }) =>
          intro && page === 'intro' ? (
            <ProfilePromptQnaDashboardIntro
              {...intro}
              questionList={list.questionList.map((question) => ({
                ...question,
                isFirstItemInCategory: false,
              }))}
              promptAnswers={list.promptAnswers}
              onItemPress={openFromIntro}
              onRemoveItem={listItem.onRemoveItem}
            />
          ) : (
            <ProfilePromptQnaDashboardList
              ref={questions}
              {...list}
              {...listItem}
              onItemPress={onItemPressList}
            />
          )
        }
      />
      {list.selectedItem && <ProfilePromptQnaDashboardAddBtnBox {...addBtnBox} />}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ dashboard: { flex: 1 } });
