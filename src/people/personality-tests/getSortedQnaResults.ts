import type { SyncResult } from '@/core/api/records/person';

import { getQnaTestItem, type QnaTestItem, type TestCategory } from './qnaTestList';

/** How well two people fit in one test. */
export type QnaResult = QnaTestItem & SyncResult;

const resultOrder: readonly TestCategory[] = [
  'mbti',
  'toki',
  'avoid',
  'love',
  'bdsm',
  'hormone',
  'jealousy',
  'yasu',
  'fetish',
  'touch',
  'alcohol',
  'dating',
  'money',
];

/** A person's compatibility with the user, the most telling tests first. */
export const getSortedQnaResults = ({
  syncAnswers = {},
}: {
  syncAnswers?: Record<string, SyncResult>;
}): QnaResult[] =>
  resultOrder.flatMap((categoryType) => {
    const item = getQnaTestItem(categoryType);
    const result = syncAnswers[categoryType];
    return item && result ? { ...item, ...result } : [];
  });
