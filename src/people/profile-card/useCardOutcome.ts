import { useEffect, useEffectEvent } from 'react';

import { useRouteParams } from '@/core/navigation/useParams';
import { sleep } from '@/core/sleep';

import { readProfileCardOutcome, type ProfileCardOutcome } from './profileCardReturn';

/** The user sees the row in its place once more before it leaves. */
const OUTCOME_DELAY = 600;

/** Tells a screen what has happened on a card that it had opened, a moment after the return. */
export function useCardOutcome(onReturn: (outcome: ProfileCardOutcome) => void): void {
  const { action, profileId } = readProfileCardOutcome(useRouteParams()) ?? {};
  const finish = useEffectEvent(onReturn);
  useEffect(() => {
    // Another row that leaves meanwhile clears the parameters; this one has to leave all the same.
    if (action && profileId) void sleep(OUTCOME_DELAY).then(() => finish({ action, profileId }));
  }, [action, profileId]);
}
