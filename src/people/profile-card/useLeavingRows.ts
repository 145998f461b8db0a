import { useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';

import { haptic } from '@/ui/haptics';

import type { RemovableHandle } from '../cards/UserCardRemovableWrapper';
import { dropFromList } from '../deeds/recordDeed';
import type { PeopleListName } from '../lists/listsOfPeople';
import { clearProfileCardOutcome } from './profileCardReturn';
import type { ProfileCardOutcome } from './profileCardReturn';

/** Lets people slide out of a list before it drops them. */
export function useLeavingRows(list: PeopleListName) {
  const queryClient = useQueryClient();
  const rows = useRef(new Map<number, RemovableHandle>());

  /** `known` ends when the server knows of it, unless it does already. */
  const slideOut = (
    profileId: number,
    direction: 'left' | 'right',
    known?: Promise<unknown>,
  ): void => {
    haptic('impactLight');
    const drop = () => {
      clearProfileCardOutcome();
      void dropFromList(queryClient, list, profileId, known);
    };
    const row = rows.current.get(profileId);
    // Whoever has been scrolled away from leaves unseen.
    if (row) row.triggerRemove({ direction, onRemoveComplete: drop });
    else drop();
  };

  return {
    slideOut,
    /** For what has happened on a card that the list had opened. New friends have left it already. */
    followOutcome({ action, profileId }: ProfileCardOutcome): void {
      if (action === 'accept-like') haptic('impactLight');
      else slideOut(profileId, action === 'block' ? 'left' : 'right');
    },
    /** Gives each row its handle, by the person's profile. */
    holdRow: (profileId: number) => (row: RemovableHandle | null) => {
      if (row) rows.current.set(profileId, row);
      else rows.current.delete(profileId);
    },
  };
}
