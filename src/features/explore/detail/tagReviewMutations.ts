import { useMutation, type UseMutationOptions } from '@tanstack/react-query';

import { type ApiClient, failureWords, useDataSource } from '@/core/api';

type TagCalls = ApiClient['tag'];

type OptionsOf<Name extends 'postTagReview' | 'deleteTagReview'> = Omit<
  UseMutationOptions<Awaited<ReturnType<TagCalls[Name]>>, Error, Parameters<TagCalls[Name]>[0]>,
  'mutationFn'
>;

/** A second review takes the place of the first. */
export function useCreateTagReviewMutation(options: OptionsOf<'postTagReview'> = {}) {
  const { apiClient } = useDataSource();
  return useMutation({
    mutationFn: apiClient.tag.postTagReview,
    meta: failureWords.byCaller,
    ...options,
  });
}

export function useDeleteTagReviewMutation(options: OptionsOf<'deleteTagReview'> = {}) {
  const { apiClient } = useDataSource();
  return useMutation({
    mutationFn: apiClient.tag.deleteTagReview,
    meta: failureWords.byCaller,
    ...options,
  });
}
