import { useQueryClient } from '@tanstack/react-query';

import { isAlreadyDoneError } from '../refusals';
import { beginDeed } from './recordDeed';
import type { DoneDeed } from './recordDeed';
import { renewIfGone } from './renewIfGone';
import { useTellRefusal } from './useTellRefusal';

/** "done-before" tells that the server knew of it already, perhaps from another device. */
export type DeedOutcome = 'done' | 'done-before' | 'refused';

/**
 * Does something to a person that costs nothing: all lists show it at once. When the server refuses, they
 * take it back and the user is told. Never fails.
 */
export function useDeed() {
  const queryClient = useQueryClient();
  const tellRefusal = useTellRefusal();

  return async (deed: DoneDeed, call: () => Promise<unknown>): Promise<DeedOutcome> => {
    const begun = beginDeed(queryClient, deed);
    let outcome: DeedOutcome = 'done';
    try {
      await call();
    } catch (error) {
      if (!isAlreadyDoneError(error)) {
        begun.undo();
        tellRefusal(error);
        renewIfGone(queryClient, error);
        return 'refused';
      }
      outcome = 'done-before';
    }
    void begun.settle();
    return outcome;
  };
}
