import { ScreenName } from '@/core/navigation/ScreenName';
import type { Gender, ReviewState, SessionRecord, UserState } from '@/core/session/session';

type GateInput = Pick<SessionRecord, 'accessToken' | 'userState' | 'reviewState' | 'gender'> & {
  isWaitingForApproval?: boolean;
};

const livenessStates: readonly (ReviewState | undefined)[] = [
  'liveness_image_server_request',
  'liveness_image_rejected',
  'liveness_image_requested',
];

/** Where a user belongs: a screen to be sent to, the main tabs, or nowhere until more is known. */
export function gateUser(session: GateInput): { redirect: string } | 'main' | 'unknown' {
  const { accessToken, userState, reviewState, gender, isWaitingForApproval } = session;
  if (!accessToken || !userState) return { redirect: ScreenName.IntroScreen };
  if (userState === 'sign_up_progressing') return { redirect: ScreenName.AgreementSignUpScreen };
  if (userState === 'delete_pending') return { redirect: ScreenName.DeleteAccountPendingScreen };
  if (userState === 'suspended') {
    return {
      redirect: livenessStates.includes(reviewState)
        ? ScreenName.LivenessOnBoardingScreen
        : ScreenName.SuspensionOfUseScreen,
    };
  }
  if (!gender) return 'unknown';
  const isKeptWaiting = gender === 'M' && (userState === 'review' || isWaitingForApproval);
  return isKeptWaiting ? { redirect: ScreenName.WaitingForApproval } : 'main';
}

/** A woman whose review ends in approval has been using the app all along. */
export function staysInPlace(
  previous: UserState | undefined,
  next: UserState | undefined,
  gender: Gender | undefined,
): boolean {
  if (next === undefined) return false;
  return next === previous || (gender === 'F' && previous === 'review' && next === 'active');
}
