import type { MbtiDetail } from '@/core/api/records/person';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';

/** Opens the result of a finished MBTI test; a type that was picked by hand has none. */
export function navigateToMbtiResultIfReady(mbtiDetail: MbtiDetail | undefined): boolean {
  const { score, type } = mbtiDetail ?? {};
  if (score?.e === undefined || score.e === -1) return false;
  const [mbti, purity] = type?.public ?? [];
  if (!mbti || purity === undefined) return false;
  const [subMbti] = type?.sub ?? [];
  safeRouter.navigate({
    pathname: ScreenName.MbtiTestResultScreen,
    params: { mbti, purity, ...(subMbti && { subMbti }) },
  });
  return true;
}
