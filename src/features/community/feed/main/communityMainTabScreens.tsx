import { readId } from '@/core/navigation/routeParams';
import { useScreenParams } from '@/core/navigation/useParams';
import { useIsFocused } from '@/ui/hooks/useIsFocused';

import { CommunityMainTabContainer } from '../list/CommunityMainTabContainer';
import { fallbackCategories } from './categories';

type CategoryPageProps = { name: string; showAdBanner?: boolean };

/** A category's page, which is built when it is first looked at and then stays. */
function CategoryPage({ name, showAdBanner }: CategoryPageProps) {
  const hasBeenFocused = useIsFocused({ once: true });
  const { categoryId = fallbackCategories.find((category) => category.name === name)?.id } =
    useScreenParams({ categoryId: readId });
  if (!hasBeenFocused || categoryId === undefined) return null;
  return <CommunityMainTabContainer categoryId={categoryId} showAdBanner={showAdBanner} />;
}

export const CommunityMainMildTabScreen = () => <CategoryPage name="mild" />;
export const CommunityMainSpicyTabScreen = () => <CategoryPage name="spicy" showAdBanner />;
