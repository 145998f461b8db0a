import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useSession, useTakeNewState } from '@/core/session';
import { sleep } from '@/core/sleep';
import { useGlobalLoading, useTagNotification } from '@/ui/overlays';

import { useSignOut } from '../useSignOut';
import { daysUntilDeletion } from './daysUntilDeletion';
import { useDeleteAccountRepository } from './useDeleteAccountRepository';

/** A quick answer would make the veil flash. */
const shortestVeilMs = 1500;

export function useDeleteAccountPending() {
  const { t } = useTranslation();
  const { userStateMeta, storeSession } = useSession();
  const [days] = useState(() => daysUntilDeletion(userStateMeta));
  const { cancelDeletionMutation } = useDeleteAccountRepository();
  const takeNewState = useTakeNewState();
  const veil = useGlobalLoading();
  const { open } = useTagNotification();
  const goBack = useSignOut();

  const performCancelDeleteAccount = async () => {
    veil.open();
    try {
      const [{ state }] = await Promise.all([cancelDeletionMutation(), sleep(shortestVeilMs)]);
      await storeSession({ userState: state });
    } catch (error) {
      if (!(await takeNewState(error, 'delete_pending'))) {
        open({
          type: 'negative',
          message: t('삭제 취소에 실패했어요. 잠시 후 다시 시도해주세요.t'),
        });
      }
    } finally {
      veil.close();
    }
  };

  return { days, goBack, performCancelDeleteAccount };
}
