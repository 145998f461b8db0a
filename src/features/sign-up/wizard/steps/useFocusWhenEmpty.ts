import { useEffect, type RefObject } from 'react';

import type { TextField } from '@/ui/components/MirvoTextInput';

/** A page that comes up without an answer is ready for typing, and so it is once all has been deleted. */
export function useFocusWhenEmpty(
  field: RefObject<TextField | null>,
  isActive: boolean,
  text: string,
): void {
  useEffect(() => {
    if (isActive && text === '') field.current?.focus();
  }, [field, isActive, text]);
}
