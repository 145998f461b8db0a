import { useEffect, useState } from 'react';

import { reportBugsnag } from '@/core/crash';

/**
 * A part of the program that may arrive after the first page. The app's start tells where it comes from:
 * phones have it at hand, browsers load it when it `isNeeded`, or ahead of that.
 */
export function createLatePart<Part>(name: string) {
  let loaded: Part | undefined;
  let load = (): Promise<Part> => Promise.reject(new Error(`Nobody supplies the ${name}`));

  async function getPart(): Promise<Part> {
    try {
      return (loaded ??= await load());
    } catch (error) {
      // Whoever asked tells the user of a bad connection; it may as well be a fault of the part itself.
      reportBugsnag(error, { section: 'latePart', values: { name } });
      throw error;
    }
  }

  /** Undefined until the part is there. A download that failed waits for `retry`. */
  function usePart(isNeeded = true) {
    const [part, setPart] = useState(() => loaded);
    const [error, setError] = useState<unknown>();
    const isMissing = isNeeded && part === undefined && error === undefined;

    useEffect(() => {
      if (isMissing) getPart().then((it) => setPart(() => it), setError);
    }, [isMissing]);

    return { part, error, retry: () => setError(undefined) };
  }

  return {
    supply: (part: Part) => {
      loaded = part;
    },
    supplyLater: (loadPart: () => Promise<Part>) => {
      load = loadPart;
    },
    getPart,
    usePart,
  };
}
