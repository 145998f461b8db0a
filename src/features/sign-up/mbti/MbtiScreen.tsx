import { UserEventTarget } from '@/core/analytics';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import type { MbtiTestResult } from '@/features/personality-tests/mbti/calculateMbtiTestResult';
import { MbtiTest } from '@/features/personality-tests/mbti/MbtiTest';

import { useProfileDraft } from '../state/useProfileDraft';
import { useViewLog } from '../useViewLog';

const { AMPLITUDE, BRAZE, FIREBASE } = UserEventTarget;

/** The test and the screen that opened it: nobody goes back into either from the result. */
const SCREENS_BEHIND = 2;

export function MbtiScreen() {
  const { changeDraft } = useProfileDraft();
  useViewLog('view_mbti_test_page', AMPLITUDE, FIREBASE, BRAZE);

  const showResult = ({ mbti, subMbti, purity, mbtiDetail }: MbtiTestResult) => {
    changeDraft({ mbti, mbtiDetail });
    safeRouter.dismiss(SCREENS_BEHIND);
    safeRouter.navigate({
      pathname: ScreenName.MbtiTestResultScreen,
      params: { mbti, subMbti: subMbti ?? '', purity },
    });
  };

  return <MbtiTest onClose={safeRouter.back} onAnalyzingComplete={showResult} />;
}
