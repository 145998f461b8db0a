import { userEvent, UserEventTarget } from '@/core/analytics';

/** Logs the press that blocks; users who have blocked contacts before bring their list up to date. */
export const logContactsBlock = (source: 'signup' | 'mypage', blockedContactsCount: number) =>
  userEvent.log(
    'click_contacts_block_button',
    { source, type: blockedContactsCount > 0 ? 'update' : 'enroll' },
    [UserEventTarget.AMPLITUDE],
  );
