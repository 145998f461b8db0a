/** Sets of event handlers, one for each key. */
export function createEventKeys<Events extends object>() {
  const byKey = new Map<string, Events>();
  return {
    set: (key: string, events: Events) => void byKey.set(key, events),
    remove: (key: string) => void byKey.delete(key),
    removeAll: () => byKey.clear(),
    /** Calls everybody; handlers may come and go meanwhile. */
    tell: (call: (events: Events) => void) => [...byKey.values()].forEach(call),
  };
}
