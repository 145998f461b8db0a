import { useEffect, useRef } from 'react';

import { userEvent } from '@/core/analytics';

/** Tells analytics what the user answered on an earlier page, once. */
export function useStepEntryUserProperty(
  name: string,
  value: string | undefined,
  isActive: boolean,
): void {
  const isPut = useRef(false);
  useEffect(() => {
    if (!isActive || value === undefined || isPut.current) return;
    isPut.current = true;
    userEvent.putUserProperties({ [name]: value });
  }, [name, value, isActive]);
}
