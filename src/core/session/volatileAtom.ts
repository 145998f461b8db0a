import { atom, getDefaultStore } from 'jotai';

const resets = new Set<() => void>();

/** A cell of cross-screen state that lives in memory; signing out brings it back to its start value. */
export function createVolatileAtom<Value>(initialValue: Value) {
  const cell = atom(initialValue);
  // Wrapped, because the cell would call a function instead of holding it.
  resets.add(() => getDefaultStore().set(cell, () => initialValue));
  return cell;
}

export const resetAllVolatileAtoms = () => resets.forEach((reset) => reset());
