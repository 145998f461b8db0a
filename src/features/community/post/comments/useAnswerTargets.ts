import { useRef, useState } from 'react';

import type { CommunityCommentRecord } from '@/core/api/records/community';

export type AnswerTargets = {
  /** The comment whose author the next one addresses. */
  mentionTarget?: CommunityCommentRecord;
  /** The top-level comment that the next one is posted under. */
  replyTarget?: CommunityCommentRecord;
};

const nobody: AnswerTargets = {};

/** Whom the next comment answers. */
export function useAnswerTargets() {
  const [targets, setTargets] = useState(nobody);
  /** Also for those who have waited since the last render. */
  const latest = useRef(nobody);
  const change = (next: AnswerTargets) => {
    latest.current = next;
    setTargets(next);
  };
  return {
    answerTargets: targets,
    /** Without a thread the comment goes under the one chosen before. */
    answerComment: (mentionTarget: CommunityCommentRecord, thread?: CommunityCommentRecord) =>
      change({ mentionTarget, replyTarget: thread ?? latest.current.replyTarget }),
    clearAnswerTargets: () => change(nobody),
    /** Clears those whom a sent comment has answered, unless the user has chosen anew since; tells if so. */
    clearAnswered: (answered: AnswerTargets): boolean => {
      if (latest.current !== answered) return false;
      change(nobody);
      return true;
    },
  };
}
