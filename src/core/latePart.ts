import { useEffect, useState } from 'react';

/** A part of the program that browsers load apart from the first page. */
export function createLatePart<Part>(load: () => Promise<Part>) {
  let loaded: Part | undefined;

  /** Starts the download early, so that whoever needs the part later finds it there. */
  const preload = async () => (loaded ??= await load());

  /** The part once it is there; a failed download waits for `retry`. */
  function usePart() {
    const [part, setPart] = useState(() => loaded);
    const [attempt, setAttempt] = useState(0);
    const [failedAttempt, setFailedAttempt] = useState<number>();

    useEffect(() => {
      if (part) return;
      preload().then(
        (it) => setPart(() => it),
        () => setFailedAttempt(attempt),
      );
    }, [part, attempt]);

    return { part, hasFailed: failedAttempt === attempt, retry: () => setAttempt(attempt + 1) };
  }

  return { preload, usePart };
}
