import type { CommunityCategory, CommunityMetadataRecord } from '@/core/api/records/community';
import type { TextKey } from '@/core/i18n';

type CategoryName = CommunityCategory['name'];

/** What the tabs are made of until the server's categories are there. */
export const fallbackCategories: { id: number; name: CategoryName; label: TextKey }[] = [
  { id: 1, name: 'mild', label: '순한맛.t' },
  { id: 2, name: 'spicy', label: '매운맛.t' },
];

/** Of a path such as "/main/community/spicy"; paths without a category belong to the first one. */
export function getCategoryNameOfPath(pathname: string): CategoryName {
  const lastSegment = pathname.split('/').at(-1);
  return fallbackCategories.find(({ name }) => name === lastSegment)?.name ?? 'mild';
}

type CategoryTab = { name: string; label: string; categoryId: number };

export const getCategoryTabs = (
  categories: readonly CommunityCategory[],
  t: (key: TextKey) => string,
): CategoryTab[] =>
  categories.length > 0
    ? categories.map(({ id, name, displayName }) => ({ name, label: displayName, categoryId: id }))
    : fallbackCategories.map(({ id, name, label }) => ({ name, label: t(label), categoryId: id }));

/** A category about which the server says nothing is open. */
export const getTabAccess = (
  tabs: readonly CategoryTab[],
  user: CommunityMetadataRecord['user'] | undefined,
): Record<string, boolean> =>
  Object.fromEntries(tabs.map(({ name }) => [name, user?.categoryAccess[name] !== false]));

/**
 * Where somebody who is barred from the community can be sent back to. Other screens need more than
 * their path to open.
 */
export const isOtherMainTab = (pathname: string): boolean =>
  pathname.startsWith('/main/') && !pathname.startsWith('/main/community');
