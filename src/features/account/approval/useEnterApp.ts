import { useState } from 'react';

import { useDataSource } from '@/core/api';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useSession } from '@/core/session';
import { sleep } from '@/core/sleep';
import { useWhenInFront } from '@/ui/hooks/useWhenInFront';

import { sendReviewApproval } from './sendReviewApproval';

/** Ends the wait of an approved sign-up. Who is liked already sees by whom, everybody else meets people. */
export function useEnterApp() {
  const { apiClient } = useDataSource();
  const { gender, setSignupApprovalWaitingState } = useSession();
  const whenInFront = useWhenInFront();
  const [isEntering, setIsEntering] = useState(false);

  const countInterest = async () => {
    try {
      const { data } = await apiClient.notification.getBadge();
      return (data.likeFromCount ?? 0) + (data.ratedUpCount ?? 0);
    } catch {
      return 0;
    }
  };

  const enterApp = async () => {
    setIsEntering(true);
    const interest = await countInterest();
    sendReviewApproval(gender);
    await setSignupApprovalWaitingState(false);
    await sleep(300);
    const first = interest > 0 ? ScreenName.StationReceivedTopTabScreen : ScreenName.HomeTabScreen;
    whenInFront(() => safeRouter.replace(first));
    setIsEntering(false);
  };

  return { isEntering, enterApp };
}
