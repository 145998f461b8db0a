import { useCallback } from 'react';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';

type Types = {
  /** The page that shows a sub type. */
  screenName: 'MyPageMbtiSubScreen' | 'ProfileMbtiSubScreen' | 'MbtiTestResultSubScreen';
  mbti?: string;
  subMbti?: string;
};

/** Opens the result page of the sub type, for which the main type is the other one. */
export const useGoToSubMbti = ({ screenName, mbti = '', subMbti = '' }: Types) =>
  // Callers may depend on its identity.
  useCallback(() => {
    safeRouter.push({ pathname: ScreenName[screenName], params: { mbti: subMbti, subMbti: mbti } });
  }, [screenName, mbti, subMbti]);
