import { useEffect } from 'react';

import { userEvent, UserEventTarget } from '@/core/analytics';

const { AMPLITUDE, BRAZE, FIREBASE } = UserEventTarget;

/** Tells analytics of each time the step's page comes up. */
export function useStepEntryEventLog(eventName: string, isActive: boolean): void {
  useEffect(() => {
    if (isActive) userEvent.log(eventName, {}, [AMPLITUDE, BRAZE, FIREBASE]);
  }, [eventName, isActive]);
}
