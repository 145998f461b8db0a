import { useMutation, type UseMutationOptions } from '@tanstack/react-query';

/** What a caller may add to a write: its own handlers above all, which run after the cache is right. */
export type MutationChoices<Data, Variables, Kept = unknown> = Omit<
  UseMutationOptions<Data, Error, Variables, Kept>,
  'mutationFn' | 'retry'
>;

/** A write that brings the cache up to date before its caller hears of the success. */
export const useCommunityMutation = <Data, Variables>(
  mutationFn: (variables: Variables) => Promise<Data>,
  updateCache: (variables: Variables) => void,
  choices: MutationChoices<Data, Variables> = {},
) =>
  useMutation({
    ...choices,
    mutationFn,
    onSuccess: (...outcome) => {
      updateCache(outcome[1]);
      return choices.onSuccess?.(...outcome);
    },
  });
