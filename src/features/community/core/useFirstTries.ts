import { useRef } from 'react';

import { parseServerTime } from '@/core/dates/serverTime';

/** The server's clock and the device's may differ by so much. */
const TOLERANCE_MS = 300_000;

type FirstTry = { write: string; knownIds: ReadonlySet<number>; at: number };

/**
 * Tells what a write has made from what said the same before. Who tries the same again still means the
 * first try: by then the lists may show what that one has made.
 */
export function useFirstTries(readKnownIds: () => number[]) {
  const firstTry = useRef<FirstTry>(undefined);
  return {
    begin(variables: object) {
      const write = JSON.stringify(variables);
      if (firstTry.current?.write !== write) {
        firstTry.current = { write, knownIds: new Set(readKnownIds()), at: Date.now() };
      }
      const { knownIds, at } = firstTry.current;
      return ({ id, createdAt }: { id: number; createdAt: string }): boolean =>
        !knownIds.has(id) && parseServerTime(createdAt).valueOf() > at - TOLERANCE_MS;
    },
    end: () => void (firstTry.current = undefined),
  };
}
