import { useEffect, useEffectEvent, useRef } from 'react';

import { useParams } from '@/core/navigation/useParams';
import { sleep } from '@/core/sleep';
import type { RemovableHandle } from '@/people/cards/UserCardRemovableWrapper';
import { haptic } from '@/ui/haptics';

import {
  clearProfileCardOutcome,
  readProfileCardOutcome,
  type ProfileCardOutcome,
} from './profileCardReturn';

/** The user sees the row in its place once more before it leaves. */
const OUTCOME_DELAY = 600;

/**
 * Slides somebody out of a list after what has happened on their card; `removePerson` then drops the entry.
 * What comes back gives each row its handle, by the person's profile.
 */
export function useCardOutcome(removePerson: (profileId: number) => void) {
  const rows = useRef(new Map<number, RemovableHandle>());
  const { action, profileId } = readProfileCardOutcome(useParams()) ?? {};

  const finish = useEffectEvent((outcome: ProfileCardOutcome) => {
    haptic('impactLight');
    if (outcome.action === 'accept-like') return;
    rows.current.get(outcome.profileId)?.triggerRemove({
      direction: outcome.action === 'block' ? 'left' : 'right',
      onRemoveComplete: () => {
        removePerson(outcome.profileId);
        clearProfileCardOutcome();
      },
    });
  });
  useEffect(() => {
    if (!action || !profileId) return;
    void sleep(OUTCOME_DELAY).then(() => finish({ action, profileId }));
  }, [action, profileId]);

  return (id: number) => (row: RemovableHandle | null) => {
    if (row) rows.current.set(id, row);
    else rows.current.delete(id);
  };
}
