import { readText, type RouteParams } from '@/core/navigation/routeParams';
import { safeRouter } from '@/core/navigation/safeRouter';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';
import { withRouteParams } from '@/ui/navigation/withRouteParams';

import { MbtiResultSignUpScreen } from './MbtiResultSignUpScreen';

function readResult(params: RouteParams) {
  const mbti = readText(params.mbti);
  const purity = Number(readText(params.purity));
  return mbti && { mbti, subMbti: readText(params.subMbti), purity: purity || undefined };
}

export const MbtiTestResultScreen = withRouteParams(readResult, MbtiResultSignUpScreen);

export const MbtiTestResultSubScreen = withRouteParams(readResult, ({ mbti, subMbti }) => {
  useFocusedBackHandler(safeRouter.back);
  return <MbtiResultSignUpScreen mbti={mbti} subMbti={subMbti} isSub />;
});
