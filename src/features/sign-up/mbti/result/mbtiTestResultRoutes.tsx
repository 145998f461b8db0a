import { safeRouter } from '@/core/navigation/safeRouter';
import { useParams } from '@/core/navigation/useParams';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';

import { MbtiResultSignUpScreen } from './MbtiResultSignUpScreen';

type ResultParams = { mbti: string; subMbti: string; purity: number };

export function MbtiTestResultScreen() {
  const { mbti, subMbti, purity } = useParams<ResultParams>();
  return mbti ? (
    <MbtiResultSignUpScreen mbti={mbti} subMbti={subMbti || undefined} purity={purity} />
  ) : null;
}

export function MbtiTestResultSubScreen() {
  const { mbti, subMbti } = useParams<ResultParams>();
  useFocusedBackHandler(safeRouter.back);
  return mbti ? <MbtiResultSignUpScreen mbti={mbti} subMbti={subMbti} isSub /> : null;
}
