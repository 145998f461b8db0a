import type { QuestionRecord } from '@/core/api/records/question';

import { getCategorizedQuestionData, type QnaTestEntry } from './testCompletion';

export type TestListEntry = QnaTestEntry & { isCompleted: boolean };

type TestSection = { isCompleted: boolean; data: TestListEntry[] };

type Tests = {
  personalityQuestions?: readonly QuestionRecord[];
  syncQuestions?: readonly QuestionRecord[];
  isCompleted: (test: QnaTestEntry) => boolean;
};

/** The tests still to take, then those taken; a section without tests is left out. */
export function createTestSections({
  personalityQuestions,
  syncQuestions,
  isCompleted,
}: Tests): TestSection[] {
  const entries = [personalityQuestions, syncQuestions]
    .flatMap((questions) => getCategorizedQuestionData(questions))
    .map((test) => ({ ...test, isCompleted: isCompleted(test) }));
  return [false, true]
    .map((isTaken) => ({
      isCompleted: isTaken,
      data: entries.filter((entry) => entry.isCompleted === isTaken),
    }))
    .filter(({ data }) => data.length > 0);
}
