import { useTranslation } from 'react-i18next';

import { readId, type RouteParams } from '@/core/navigation/routeParams';
import { StackNavigationView } from '@/ui/components/StackNavigationView';
import { withRouteParams } from '@/ui/navigation/withRouteParams';

import { CommunityBestPostList } from './CommunityBestPostList';

function readCategory(params: RouteParams) {
  const categoryId = readId(params.categoryId);
  return categoryId === undefined ? undefined : { categoryId };
}

/** Every BEST post of a category. */
export const CommunityBestScreen = withRouteParams(readCategory, ({ categoryId }) => {
  const { t } = useTranslation();
  return (
    <StackNavigationView title={t('BEST 글.t')}>
      <CommunityBestPostList categoryId={categoryId} />
    </StackNavigationView>
  );
});
