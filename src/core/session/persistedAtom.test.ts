import { getDefaultStore } from 'jotai';

import { deviceStorage } from '@/platform/storage';

import { createPersistedAtom, resetAllPersistedAtoms, resetPersistedAtoms } from './persistedAtom';

const store = getDefaultStore();
const key = 'profileDraft';

/** What a screen that uses the cell sees. */
function read<Value>(cell: ReturnType<typeof createPersistedAtom<Value>>) {
  store.sub(cell.value, () => undefined);
  return { value: store.get(cell.value), isHydrated: store.get(cell.isHydrated) };
}

beforeEach(() => deviceStorage.clear());

test.each([
  ['nothing', undefined, [0]],
  ['a list', '[1,2]', [1, 2]],
  ['no JSON', '[1,', [0]],
])('with %s stored the first reader finds %p as %p', (_, stored, value) => {
  if (stored !== undefined) deviceStorage.set(key, stored);
  const cell = createPersistedAtom(key, [0]);
  expect(store.get(cell.isHydrated)).toBe(false);
  expect(read(cell)).toEqual({ value, isHydrated: true });
  expect(deviceStorage.get(key)).toBe(stored);
});

test('keeps every new value on the device, but not the very same one', () => {
  const cell = createPersistedAtom(key, { step: 0 });
  read(cell);
  store.set(cell.value, (current) => current);
  expect(deviceStorage.get(key)).toBeUndefined();
  store.set(cell.value, { step: 0 });
  expect(deviceStorage.get(key)).toBe('{"step":0}');
  store.set(cell.value, ({ step }) => ({ step: step + 1 }));
  expect(deviceStorage.get(key)).toBe('{"step":1}');
});

test.each([
  ['replaces', [3], [3]],
  ['adds to', (list: number[]) => [...list, 3], [1, 2, 3]],
])('a write before the first reader %s what was stored', (_, update, value) => {
  deviceStorage.set(key, '[1,2]');
  const cell = createPersistedAtom<number[]>(key, []);
  store.set(cell.value, update);
  expect(read(cell).value).toEqual(value);
});

test('two windows that add to the same value keep what the other one has added', () => {
  const [one, other] = [1, 2].map(() => createPersistedAtom<number[]>(key, []));
  if (!one || !other) throw new Error('No windows');
  [one, other].forEach(read);
  const add = (cell: typeof one, item: number) =>
    store.set(cell.value, (list: number[]) => [...list, item]);
  add(one, 1);
  add(other, 2);
  add(one, 3);
  expect(deviceStorage.get(key)).toBe('[1,2,3]');
  expect(read(other).value).toEqual([2]);
});

test('resets the given cells or all of them, also on the device', () => {
  const cells = ['a', 'b', 'c'].map((name) => createPersistedAtom(name, 0));
  cells.forEach((cell) => store.set(cell.value, 5));
  const values = () => cells.map((cell) => read(cell).value);

  resetPersistedAtoms(cells.slice(0, 1));
  expect(values()).toEqual([0, 5, 5]);
  resetAllPersistedAtoms();
  expect(values()).toEqual([0, 0, 0]);
  expect(['a', 'b', 'c'].map(deviceStorage.get)).toEqual([undefined, undefined, undefined]);
});

test('a cell without a value leaves nothing on the device', () => {
  const cell = createPersistedAtom<string | undefined>(key, undefined);
  store.set(cell.value, 'x');
  store.set(cell.value, undefined);
  expect(deviceStorage.get(key)).toBeUndefined();
});

test('storage that fails leaves the cell working', () => {
  const failing = jest.spyOn(deviceStorage, 'get').mockImplementation(() => {
    throw new Error('no storage');
  });
  expect(read(createPersistedAtom(key, 1))).toEqual({ value: 1, isHydrated: true });
  failing.mockRestore();
});
