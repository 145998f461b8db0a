import { readOneOf, readText, type RouteParams } from '@/core/navigation/routeParams';
import { safeRouter } from '@/core/navigation/safeRouter';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';
import { MBTI_CODES } from '@/ui/illustrations/mbtiArt';
import { withRouteParams } from '@/ui/navigation/withRouteParams';

import { MbtiResultSignUpScreen } from './MbtiResultSignUpScreen';

const readType = readOneOf(MBTI_CODES);

function readResult(params: RouteParams) {
  const mbti = readType(params.mbti);
  const purity = Number(readText(params.purity));
  return mbti && { mbti, subMbti: readType(params.subMbti), purity: purity || undefined };
}

export const MbtiTestResultScreen = withRouteParams(readResult, MbtiResultSignUpScreen);

export const MbtiTestResultSubScreen = withRouteParams(readResult, ({ mbti, subMbti }) => {
  useFocusedBackHandler(safeRouter.back);
  return <MbtiResultSignUpScreen mbti={mbti} subMbti={subMbti} isSub />;
});
