import type { TagCategory } from '@/core/api/records/tag';
import { readId, readText, type RouteParams } from '@/core/navigation/routeParams';
import { getEditTagCategoryMap } from '@/features/profile-edit/flow/tagCategories';

import { decodeParentheses } from '../tags/parentheses';

/** The tag that a screen is about. */
export type ExploreTagDetailParams = {
  tagId: number;
  category: TagCategory;
  /** May be empty. */
  emoji: string;
  name: string;
};

const isTagCategory = (text: unknown): text is TagCategory =>
  typeof text === 'string' && Object.hasOwn(getEditTagCategoryMap(), text);

/**
 * Takes the router's own texts: a tag can be called "2002" or "true". Nothing comes back for a link that
 * names no tag.
 */
export function readExploreTagDetailParams({
  tagId,
  category,
  emoji,
  name,
}: RouteParams): ExploreTagDetailParams | undefined {
  const id = readId(tagId);
  if (id === undefined || !isTagCategory(category)) return undefined;
  return {
    tagId: id,
    category,
    emoji: readText(emoji) ?? '',
    name: decodeParentheses(readText(name) ?? ''),
  };
}
