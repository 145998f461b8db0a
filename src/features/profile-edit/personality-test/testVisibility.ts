import type { PersonalityTestTag } from '@/core/api/records/person';
import type { PersonalityTestEntry } from '@/core/session';
import { createResultEntry } from '@/features/personality-tests/catalog/createActivatedTests';
import type { PersonalityTestListEntry } from '@/ui/components/PersonalityTestListItem';

/** The ids of the tests whose results the profile shows, and of the others. */
export type TestVisibility = { publicIds: number[]; privateIds: number[] };

type Result = Pick<PersonalityTestEntry, 'personalityTestId'>;

const idOf = ({ personalityTestId }: Result) => personalityTestId;

export function createVisibility(
  shown: readonly Result[],
  results: readonly Result[],
): TestVisibility {
  const publicIds = shown.map(idOf);
  const ids = [...new Set(results.map(idOf))];
  return { publicIds, privateIds: ids.filter((id) => !publicIds.includes(id)) };
}

/** Moves a test to the end of the other list. */
export function toggleVisibility(
  { publicIds, privateIds }: TestVisibility,
  id: number,
): TestVisibility {
  const without = (ids: number[]) => ids.filter((other) => other !== id);
  return publicIds.includes(id)
    ? { publicIds: without(publicIds), privateIds: [...privateIds, id] }
    : { publicIds: [...publicIds, id], privateIds: without(privateIds) };
}

/** What the server keeps of the results that the profile shows. */
export const createTags = (
  publicIds: readonly number[],
  results: readonly PersonalityTestTag[],
): PersonalityTestTag[] =>
  publicIds.flatMap((id) => {
    const result = results.find(({ personalityTestId }) => personalityTestId === id);
    if (!result) return [];
    const { personalityTestId, personalityTestDetailId, personalityTestResultId } = result;
    return { personalityTestId, personalityTestDetailId, personalityTestResultId };
  });

export function convertPersonalityTestIdsToDisplayItems(
  ids: readonly number[],
  results: readonly PersonalityTestEntry[],
  isJapan: boolean,
): PersonalityTestListEntry[] {
  const resultsById = new Map(results.map((result) => [result.personalityTestId, result]));
  return ids.flatMap((id) => {
    const result = resultsById.get(id);
    return result ? createResultEntry(result, isJapan) : [];
  });
}
