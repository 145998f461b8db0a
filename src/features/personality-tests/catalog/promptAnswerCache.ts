import type { PromptAnswer } from '@/core/api/records/person';
import type { MyProfileBody } from '@/core/api/records/profile';

/** New answers take the place of those with the same id; the others follow at the end. */
export function mergePromptAnswers(
  known: readonly PromptAnswer[],
  added: readonly PromptAnswer[],
): PromptAnswer[] {
  const newById = new Map(added.map((answer) => [answer.answerId, answer]));
  const knownIds = new Set(known.map(({ answerId }) => answerId));
  return [
    ...known.map((answer) => newById.get(answer.answerId) ?? answer),
    ...added.filter(({ answerId }) => !knownIds.has(answerId)),
  ];
}

/** Changes the prompt answers of a cached profile, if there is one. */
export const withPromptAnswers =
  (change: (answers: readonly PromptAnswer[]) => PromptAnswer[]) =>
  (body: MyProfileBody | undefined): MyProfileBody | undefined => {
    if (!body) return undefined;
    const { profile } = body.data;
    const promptAnswers = change(profile.property.promptAnswers ?? []);
    return {
      ...body,
      data: {
        ...body.data,
        profile: { ...profile, property: { ...profile.property, promptAnswers } },
      },
    };
  };
