/** Events that wait while nobody listens: the store may report a paid purchase as soon as it is connected. */
export function createHeldEvents<Event>() {
  const listeners = new Set<(event: Event) => void>();
  let held: Event[] = [];

  return {
    emit(event: Event) {
      if (listeners.size === 0) held.push(event);
      for (const listener of [...listeners]) listener(event);
    },

    listen(listener: (event: Event) => void) {
      listeners.add(listener);
      const waiting = held;
      held = [];
      for (const event of waiting) listener(event);
      return () => void listeners.delete(listener);
    },
  };
}
