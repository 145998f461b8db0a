import { useAtom, useAtomValue, useSetAtom } from 'jotai';

import type { PersistedAtom } from '@/core/session/persistedAtom';

/** The value of a persisted atom and the ways to change it, as its screens use them. */
export function usePersistedAtom<Value>(atom: PersistedAtom<Value>) {
  const [value, setValue] = useAtom(atom.value);
  return {
    value,
    setValue,
    /** Until then `value` is the atom's first one, whatever the device holds. */
    isHydrated: useAtomValue(atom.isHydrated),
    reset: useSetAtom(atom.reset),
  };
}
