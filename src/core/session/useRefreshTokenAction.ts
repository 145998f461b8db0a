import { useCreateTokenMutation } from './authQueries';
import { renewTokensPatiently } from './renewTokens';

/** The call that gives new tokens for the refresh token. */
export function useRefreshTokenAction() {
  const { mutateAsync: refreshTokenMutate } = useCreateTokenMutation();
  return {
    refreshTokenMutate,
    requestTokens: (refreshToken: string) => renewTokensPatiently(refreshToken, refreshTokenMutate),
  };
}
