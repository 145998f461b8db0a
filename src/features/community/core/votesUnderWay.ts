import type { QueryClient } from '@tanstack/react-query';

import type { CommunityVoteType } from '@/core/api/records/community';

export type Votes = {
  myReaction: CommunityVoteType | null;
  upvoteCount: number;
  downvoteCount?: number;
};

type Target = { known: Votes | undefined; presses: number };

const targetsOfClient = new WeakMap<QueryClient, Map<string, Target>>();

/**
 * Keeps what the server has last said of a target for as long as votes for it are under way. A second press
 * begins with what the first one has only promised, and would leave that behind when both fail.
 *
 * Call `end` with the server's answer, or with nothing after a failure: it gives what holds now.
 */
export function beginVote(queryClient: QueryClient, name: string, shown: Votes | undefined) {
  const targets = targetsOfClient.get(queryClient) ?? new Map<string, Target>();
  targetsOfClient.set(queryClient, targets);
  const target = targets.get(name) ?? { known: shown, presses: 0 };
  targets.set(name, target);
  target.presses += 1;
  return {
    end(answer?: Votes): Votes | undefined {
      if (answer) target.known = answer;
      target.presses -= 1;
      if (target.presses === 0) targets.delete(name);
      return target.known;
    },
  };
}

export type VoteUnderWay = ReturnType<typeof beginVote>;
