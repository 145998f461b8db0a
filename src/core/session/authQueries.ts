import { queryOptions, useMutation, useQuery } from '@tanstack/react-query';
import type { QueryClient, UseMutationOptions } from '@tanstack/react-query';

import { createQueryKey, failureWords, queryRetry, useDataSource } from '@/core/api';
import type { ApiClient } from '@/core/api';
import type { GatewayRecord, UserState } from '@/core/api/records/auth';
import type { ApiBody } from '@/core/api/records/common';

type Auth = ApiClient['auth'];

type AuthMutationOptions<Operation extends (request: never) => Promise<unknown>> = Omit<
  UseMutationOptions<Awaited<ReturnType<Operation>>, Error, Parameters<Operation>[0]>,
  'mutationFn'
>;

export function useCreateTokenMutation(options?: AuthMutationOptions<Auth['postToken']>) {
  const { apiClient } = useDataSource();
  return useMutation({ mutationFn: apiClient.auth.postToken, meta: failureWords.none, ...options });
}

export function usePhoneVerificationMutation(
  options?: AuthMutationOptions<Auth['postPhoneVerification']>,
) {
  const { apiClient } = useDataSource();
  return useMutation({
    mutationFn: apiClient.auth.postPhoneVerification,
    meta: failureWords.byCaller,
    ...options,
  });
}

export function useSignInMutation(options?: AuthMutationOptions<Auth['postSignIn']>) {
  const { apiClient } = useDataSource();
  return useMutation({
    mutationFn: apiClient.auth.postSignIn,
    meta: failureWords.byCaller,
    ...options,
  });
}

export function useSignUpMutation(options?: AuthMutationOptions<Auth['postSignUp']>) {
  const { apiClient } = useDataSource();
  return useMutation({
    mutationFn: apiClient.auth.postSignUp,
    meta: failureWords.byCaller,
    ...options,
  });
}

/** For those who need the server's word outside a component, or beside its hook. */
export const gatewayQuery = ({ auth }: Pick<ApiClient, 'auth'>) =>
  queryOptions({
    queryKey: createQueryKey('AuthGateway'),
    queryFn: () => auth.postGateway(),
    staleTime: Infinity,
    gcTime: Infinity,
    retry: queryRetry(5),
  });

/**
 * For a state that the server has told in another answer: the last gateway, which would put the session back
 * to the old one at the next news of the profile, then says the same.
 */
export function changeGatewayState(cache: QueryClient, userState: UserState): void {
  const queryKey = createQueryKey('AuthGateway');
  const gateway = cache.getQueryData<ApiBody<GatewayRecord>>(queryKey);
  if (!gateway || gateway.data.userState === userState) return;
  cache.setQueryData<ApiBody<GatewayRecord>>(queryKey, {
    ...gateway,
    data: { ...gateway.data, userState },
  });
}

/** The server's word on the user's state. Who only wants it asked again passes nothing. */
export function useAuthGatewayQuery(enabled = false) {
  const { apiClient } = useDataSource();
  const {
    data: authGatewayData,
    isError: hasAuthGatewayFailed,
    refetch: refetchAuthGateway,
  } = useQuery({ ...gatewayQuery(apiClient), enabled });
  return { authGatewayData, hasAuthGatewayFailed, refetchAuthGateway };
}
