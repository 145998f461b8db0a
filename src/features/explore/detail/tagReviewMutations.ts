import { useMutation, type UseMutationOptions } from '@tanstack/react-query';

import { useDataSource, type ApiClient } from '@/core/api';

type TagCalls = ApiClient['tag'];

type OptionsOf<Name extends 'postTagReview' | 'deleteTagReview'> = Omit<
  UseMutationOptions<Awaited<ReturnType<TagCalls[Name]>>, Error, Parameters<TagCalls[Name]>[0]>,
  'mutationFn'
>;

/** A second review takes the place of the first. */
export function useCreateTagReviewMutation(options: OptionsOf<'postTagReview'> = {}) {
  const { apiClient } = useDataSource();
  return useMutation({ mutationFn: apiClient.tag.postTagReview, ...options });
}

export function useDeleteTagReviewMutation(options: OptionsOf<'deleteTagReview'> = {}) {
  const { apiClient } = useDataSource();
  return useMutation({ mutationFn: apiClient.tag.deleteTagReview, ...options });
}
