/** Whoever wants to hear of something, and the way to tell them. */
export function createListeners<Args extends unknown[] = []>() {
  const listeners = new Set<(...args: Args) => void>();
  return {
    /** Answers how to stop listening. */
    add(listener: (...args: Args) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Those who are listening now; a listener may bring or remove others. */
    tell: (...args: Args) => [...listeners].forEach((listener) => listener(...args)),
    isEmpty: () => listeners.size === 0,
  };
}

export type Listeners<Args extends unknown[] = []> = ReturnType<typeof createListeners<Args>>;
