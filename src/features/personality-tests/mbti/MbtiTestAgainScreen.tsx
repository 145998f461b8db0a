import { useEffect, useRef } from 'react';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useProfileMutation } from '@/core/profile/useProfileMutation';

import type { MbtiTestResult } from './calculateMbtiTestResult';
import { MbtiTest } from './MbtiTest';

/** Takes the MBTI test and puts its result on the user's profile. */
export function MbtiTestAgainScreen() {
  const { updateProfile } = useProfileMutation();
  const isOpen = useRef(false);

  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);

  const save = async ({ mbti, mbtiDetail }: MbtiTestResult) => {
    // The result page shows what the server has, be it the new type or still the old one.
    await updateProfile.mutateAsync({ property: { mbti, mbtiDetail } }).catch(() => undefined);
    if (!isOpen.current) return;
    safeRouter.dismissTo({
      pathname: ScreenName.MyPageMbtiScreen,
      params: { scrollToTop: 'true' },
    });
  };

  return <MbtiTest onClose={safeRouter.back} onAnalyzingComplete={(result) => void save(result)} />;
}
