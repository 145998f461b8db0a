import { useEffect } from 'react';

import { UserEventTarget, userEvent } from '@/core/analytics';

type View = {
  /** Where the page was opened from. */
  source: string;
  mbti?: string;
  isMine: string;
};

/** Logs that the result page of a type is seen, once the type is known. */
export function useViewMbtiResultLog({ source, mbti, isMine }: View): void {
  useEffect(() => {
    if (!mbti) return;
    userEvent.log('view_mbti_test_result_page', { source, mbti, is_mine: isMine }, [
      UserEventTarget.AMPLITUDE,
      UserEventTarget.BRAZE,
      UserEventTarget.FIREBASE,
    ]);
  }, [source, mbti, isMine]);
}
