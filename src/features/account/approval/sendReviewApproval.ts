import { userEvent, UserEventTarget } from '@/core/analytics';
import type { Gender } from '@/core/session';

/** Tells analytics that a user whose sign-up has been approved enters the app. */
export const sendReviewApproval = (gender: Gender | undefined) =>
  userEvent.log('review_approval', { gender }, [
    UserEventTarget.FIREBASE,
    UserEventTarget.SINGULAR,
    UserEventTarget.AMPLITUDE,
  ]);
