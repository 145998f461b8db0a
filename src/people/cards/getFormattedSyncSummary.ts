import { translate } from '@/core/i18n';

import { getGoodResults, type SyncAnswers } from './selectSyncTags';

/** In which tests the user and a person fit well, in a few words; nothing when there are none. */
export function getFormattedSyncSummary({
  syncAnswers,
}: {
  syncAnswers?: SyncAnswers;
}): string | undefined {
  const [best, ...others] = getGoodResults(syncAnswers);
  if (!best) return undefined;
  const item = best.getCategoryName().split(' ')[0];
  return others.length === 0
    ? translate('{{item}} 궁합#좋은.t', { item })
    : translate('{{item}} 외 {{value}}궁합.t', { item, value: others.length });
}
