import { useCreateTokenMutation } from './authQueries';
import { renewTokens } from './renewTokens';
import { shouldRetryTokenCall, TOKEN_CALL_RETRY_DELAY } from './tokenCall';

/** The call that gives new tokens for the refresh token. */
export function useRefreshTokenAction() {
  const { mutateAsync: refreshTokenMutate } = useCreateTokenMutation({
    retry: shouldRetryTokenCall,
    retryDelay: TOKEN_CALL_RETRY_DELAY,
  });
  return {
    refreshTokenMutate,
    requestTokens: (refreshToken: string) => renewTokens(refreshToken, refreshTokenMutate),
  };
}
