/** The way from a phone to a server, which a test can cut. */
export function createLine() {
  const cuts = new Set<() => void>();
  let isDown = false;
  let callsToLose = 0;
  return {
    get isDown() {
      return isDown;
    },
    /** Runs when the line is cut. */
    onCut: (cut: () => void) => void cuts.add(cut),
    cut: () => {
      isDown = true;
      for (const cut of cuts) cut();
      cuts.clear();
    },
    mend: () => {
      isDown = false;
    },
    /** The next call gets no answer, though sockets stay open. */
    loseCall: () => {
      callsToLose += 1;
    },
    carry: async <Answer>(call: () => Promise<Answer>): Promise<Answer> => {
      const isLost = isDown || callsToLose > 0;
      callsToLose = Math.max(0, callsToLose - 1);
      if (isLost) throw new TypeError('Network request failed');
      return call();
    },
  };
}

export type Line = ReturnType<typeof createLine>;
