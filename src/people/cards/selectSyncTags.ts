import type { SyncResult } from '@/core/api/records/person';
import { translate } from '@/core/i18n';
import {
  getSortedQnaResults,
  type QnaResult,
} from '@/people/personality-tests/getSortedQnaResults';

export type SyncAnswers = Record<string, SyncResult>;

export const getGoodResults = (syncAnswers?: SyncAnswers) =>
  getSortedQnaResults({ syncAnswers }).filter(({ rating }) => rating === 'good');

export function getSyncTagLabel({ categoryType, titlePair, badgeLabel }: QnaResult) {
  if (categoryType === 'toki') return translate('두근두근 매치.t');
  return titlePair || (badgeLabel && translate(badgeLabel));
}

const MOST_TAGS = 2;

type TagSelection = { syncAnswers?: SyncAnswers; collapsible: boolean; isExpanded: boolean };

/** The good matches to show, and how many remain unseen. */
export function selectSyncTags({ syncAnswers, collapsible, isExpanded }: TagSelection) {
  const results = getGoodResults(syncAnswers);
  const limit = collapsible ? 1 : MOST_TAGS;
  const shown = collapsible && isExpanded ? results : results.slice(0, limit);
  return {
    shown,
    restCount: results.length - shown.length,
    hasToggle: collapsible && results.length > 1,
  };
}
