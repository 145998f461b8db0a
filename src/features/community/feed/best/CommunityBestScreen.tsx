import { useTranslation } from 'react-i18next';

import { useParams } from '@/core/navigation/useParams';
import { StackNavigationView } from '@/ui/components/StackNavigationView';

import { CommunityBestPostList } from './CommunityBestPostList';

/** Every BEST post of a category. */
export function CommunityBestScreen() {
  const { t } = useTranslation();
  const { categoryId } = useParams<{ categoryId: number }>();
  return (
    <StackNavigationView title={t('BEST 글.t')}>
      {categoryId !== undefined && <CommunityBestPostList categoryId={categoryId} />}
    </StackNavigationView>
  );
}
