import { atom, getDefaultStore } from 'jotai';
import type { Atom, WritableAtom } from 'jotai';

import { deviceStorage } from '@/platform/storage';

type Update<Value> = Value | ((current: Value) => Value);

export type PersistedAtom<Value> = {
  value: WritableAtom<Value, [Update<Value>], void>;
  /** Whether the stored value is in. */
  isHydrated: Atom<boolean>;
  reset: WritableAtom<null, [], void>;
};

type Resettable = Pick<PersistedAtom<unknown>, 'reset'>;

const registry = new Set<Resettable>();

/** Storage that fails leaves the cell right for this run. */
function attempt<Result>(step: () => Result): Result | undefined {
  try {
    return step();
  } catch {
    return undefined;
  }
}

const isUpdater = <Value>(update: Update<Value>): update is (current: Value) => Value =>
  typeof update === 'function';

/**
 * A cell of cross-screen state that outlives the run: kept as JSON under `key`, read when it is first
 * used. Device storage answers at once, so nothing can be written while it is being read.
 */
export function createPersistedAtom<Value>(key: string, initialValue: Value): PersistedAtom<Value> {
  const base = atom({ value: initialValue, isHydrated: false });
  const parse = (text: string | undefined) =>
    text === undefined ? initialValue : (JSON.parse(text) as Value);
  /** What this cell has last read or written: anything else comes from another window of the browser. */
  let knownText: string | undefined;

  const hydrate = atom(null, (get, set) => {
    const { value, isHydrated } = get(base);
    if (isHydrated) return;
    const stored = attempt(() => {
      knownText = deviceStorage.get(key);
      return { value: parse(knownText) };
    });
    set(base, { value, ...stored, isHydrated: true });
  });
  hydrate.onMount = (run) => run();

  const value = atom(
    (get) => {
      get(hydrate);
      return get(base).value;
    },
    (get, set, update: Update<Value>) => {
      // Who adds to the value before any screen reads it adds to the stored one.
      set(hydrate);
      const current = get(base);
      const next = isUpdater(update) ? update(current.value) : update;
      if (next === current.value) return;
      set(base, { ...current, value: next });
      attempt(() => {
        const storedText = deviceStorage.get(key);
        const isChangedElsewhere = isUpdater(update) && storedText !== knownText;
        const kept = isChangedElsewhere ? update(parse(storedText)) : next;
        knownText = kept === undefined ? undefined : JSON.stringify(kept);
        if (knownText === undefined) deviceStorage.remove(key);
        else deviceStorage.set(key, knownText);
      });
    },
  );

  const reset = atom(null, (_get, set) => {
    set(base, (current) => ({ ...current, value: initialValue }));
    knownText = undefined;
    attempt(() => deviceStorage.remove(key));
  });

  const cell = { value, isHydrated: atom((get) => get(base).isHydrated), reset };
  registry.add(cell);
  return cell;
}

export function resetPersistedAtoms(cells: Iterable<Resettable>): void {
  const store = getDefaultStore();
  for (const { reset } of cells) store.set(reset);
}

export const resetAllPersistedAtoms = () => resetPersistedAtoms(registry);
