import { useTranslation } from 'react-i18next';

import { amplitudeClient, userEvent, UserEventTarget } from '@/core/analytics';
import { isAnswerLost } from '@/core/api';
import { raceTimeout } from '@/core/raceTimeout';
import { estimateDeletionTime, useSession } from '@/core/session';
import { useGlobalLoading, usePopup, useTagNotification } from '@/ui/overlays';

import { useDeleteAccountRepository } from './useDeleteAccountRepository';

type Deletion = {
  /** Why the user leaves, in their own words. */
  deleteContext: string;
  eventContext: 'request_out_page' | 'admin_block';
};

/** The sign-out forgets the user, so the last event goes first; a silent service can't hold it up. */
const longestFlushMs = 5000;

export function useDeleteAccountAction() {
  const { t } = useTranslation();
  const { revokeSession, storeSession, userStateMeta } = useSession();
  const { deleteAccountMutation } = useDeleteAccountRepository();
  const veil = useGlobalLoading();
  const { open: openPopup } = usePopup();
  const { open: openToast } = useTagNotification();

  const explain = () =>
    openPopup({
      title: t('7일 후 계정이 완전히 삭제됩니다.t'),
      description: t('프로필은 즉시 비공개 처리되었어요\n삭제 취소 시 다시 이용할 수 있어요.t'),
      primaryButton: { label: t('확인.t'), onPress: () => true },
    });

  const announce = async (eventContext: string) => {
    userEvent.putUserProperties({ account_status: 'delete_pending' });
    userEvent.log('request_out', { context: eventContext }, Object.values(UserEventTarget));
    await raceTimeout(amplitudeClient.flush(), longestFlushMs).catch(() => undefined);
  };

  /** Puts the account up for deletion and signs out. False when the server refused; it never fails. */
  const deleteAccount = async ({ deleteContext, eventContext }: Deletion): Promise<boolean> => {
    veil.open();
    try {
      // Without an answer the gateway shows whether it was carried out, but not when the account ends.
      await storeSession({ userStateMeta: estimateDeletionTime() });
      await deleteAccountMutation({ context: deleteContext });
      await announce(eventContext);
      await revokeSession({ isDeleteAccount: true });
      setTimeout(explain, 1000);
      return true;
    } catch (error) {
      if (!isAnswerLost(error)) await storeSession({ userStateMeta });
      openToast({
        type: 'negative',
        message: t('계정 삭제에 실패했어요. 잠시 후 다시 시도해주세요.t'),
      });
      return false;
    } finally {
      veil.close();
    }
  };

  return { deleteAccount };
}
