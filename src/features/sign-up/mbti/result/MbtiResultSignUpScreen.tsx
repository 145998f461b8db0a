import { useCountry } from '@/core/market';

import { MbtiResultSignUpScreenJP } from './MbtiResultSignUpScreenJP';
import { MbtiResultSignUpScreenKR } from './MbtiResultSignUpScreenKR';
import type { MbtiResultSignUpScreenProps } from './mbtiResultSignUpProps';

export const MbtiResultSignUpScreen = (props: MbtiResultSignUpScreenProps) =>
  useCountry().isJapan ? (
    <MbtiResultSignUpScreenJP mbti={props.mbti} />
  ) : (
    <MbtiResultSignUpScreenKR {...props} />
  );
