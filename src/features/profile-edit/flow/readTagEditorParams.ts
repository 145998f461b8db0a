import * as v from 'valibot';

import { parsePayload, type ParamValue } from '@/core/navigation/routeParams';

import { getEditTagCategoryMap, type TagCategory } from './tagCategories';
import type { EditNavigationParams } from './useEditNavigationFlow';

const categories = ['mbti', 'datingStyle', 'interest', 'avoid', 'lifestyle'] as const;

const flow = v.object({
  limit: v.optional(v.number()),
  navigationFlow: v.optional(v.array(v.picklist(categories))),
  stackCount: v.optional(v.number()),
});

/** What an editor was opened with. A link can open it with anything: then it edits the first of its lists. */
export function readTagEditorParams<Category extends TagCategory>(
  payload: ParamValue,
  editable: readonly [Category, ...Category[]],
): EditNavigationParams<Category> {
  const schema = v.object({ key: v.picklist(editable), ...flow.entries });
  const standard = { key: editable[0] };
  let params: v.InferOutput<typeof schema> = standard;
  try {
    params = v.parse(schema, parsePayload(payload));
  } catch {
    // Nothing usable came along.
  }
  const { limit = getEditTagCategoryMap()[params.key].limit, ...rest } = params;
  return { ...rest, limit };
}
