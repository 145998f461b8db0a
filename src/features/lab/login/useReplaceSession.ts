import { useSession, useSignInMutation } from '@/core/session';

type SignIn = { phoneVerificationId: string; phoneNumber: string; code: string };

/** Signs in first and only then lets go of the present user, who stays when the sign-in fails. */
export function useReplaceSession() {
  const { hasSigninUserSession, revokeSession, storeSession } = useSession();
  const { mutateAsync: signIn, isPending: isSigningIn } = useSignInMutation();

  const replaceSession = async ({ phoneVerificationId, phoneNumber, code }: SignIn) => {
    const { data } = await signIn({
      phoneVerificationId,
      phoneVerificationCode: code,
      loginAccountIdentification: phoneNumber,
    });
    // Clears the device, so it has to be over before the new session is written there.
    if (hasSigninUserSession) await revokeSession();
    const { accessToken, refreshToken, userState, userStateMeta, userId } = data;
    await storeSession({
      accessToken,
      refreshToken,
      userState,
      userStateMeta: userStateMeta ?? undefined,
      userId,
    });
  };

  return { isSigningIn, replaceSession };
}
