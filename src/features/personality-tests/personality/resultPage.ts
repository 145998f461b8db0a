import * as v from 'valibot';

import type { PersonalityTestDetail, ProfileResource } from '@/core/api/records/resource';
import { route } from '@/core/bridge/requestSchemas';
import { isWayOnward } from '@/core/navigation/isRoute';
import { WEB_PAGE_PATHS } from '@/core/navigation/webPagePaths';

export type ResultPageParams = {
  category: string;
  syncType: string;
  from: string;
  isNewResult?: boolean;
  eventContext?: string;
};

export function createResultPageAddress(params: ResultPageParams): string {
  const { category, eventContext, from, isNewResult, syncType } = params;
  const query = Object.entries({ category, eventContext, from, isNewResult, syncType })
    .flatMap(([name, value]) => (value ? `${name}=${encodeURIComponent(value)}` : []))
    .join('&');
  return `${WEB_PAGE_PATHS.personalityQnaTestResult}?${query}`;
}

export const findResult = (
  resource: ProfileResource | undefined,
  { category, syncType }: Pick<ResultPageParams, 'category' | 'syncType'>,
): PersonalityTestDetail | undefined =>
  Object.values(resource?.personalityTestDetail ?? {}).find(
    (detail) => detail.name.startsWith(`${category}_`) && detail.syncType === syncType,
  );

const destination = v.object({
  pathname: route,
  params: v.optional(v.record(v.string(), v.unknown())),
  invalidateQueryKey: v.optional(v.array(v.unknown())),
});

export type Destination = v.InferOutput<typeof destination>;

/** Where to go from the result. */
export function readDestination(value: unknown): Destination | undefined {
  const result = v.safeParse(destination, value);
  return result.success ? result.output : undefined;
}

/** The same from the screen's address: links from outside name it too, so it can be anything. */
export function parseDestination(text: string): Destination | undefined {
  try {
    const target = readDestination(JSON.parse(text));
    return target && isWayOnward(target.pathname) ? target : undefined;
  } catch {
    return undefined;
  }
}
