import { useTranslation } from 'react-i18next';

import type { CommunityPostSummary } from '@/core/api/records/community';

/** How often a post was read and answered, for its metadata row. */
export function usePostCounts({
  viewCount,
  commentCount,
}: Pick<CommunityPostSummary, 'viewCount' | 'commentCount'>) {
  const { t } = useTranslation();
  return [
    { content: `${t('조회.t')} ${viewCount}` },
    { content: `${t('댓글.t')} ${commentCount}` },
  ];
}
