import { useEffect, useState } from 'react';

import { envConfig } from '@/core/config/envConfig';
import { useCountry } from '@/core/market';
import { installUpdate } from '@/core/updates/installUpdate';
import { updateRuntime } from '@/platform/updates';

/** Looks for an update once, before the app is shown, and restarts into it if there is one. */
export function useUpdateGate() {
  const { selectByCountry } = useCountry();
  // Taken once: a later change of the market doesn't change where this start asked.
  const [baseUrl] = useState(() =>
    selectByCountry({ KR: envConfig.BASE_URL, JP: envConfig.BASE_URL_JP }),
  );
  const [progress, setProgress] = useState<number>();
  const [isDone, setIsDone] = useState(false);

  useEffect(() => {
    const start = () => setIsDone(true);
    const stop = updateRuntime.onNothingNewer(start);
    void installUpdate(baseUrl, setProgress).then((next) => next === 'start' && start());
    return stop;
  }, [baseUrl]);

  return { isDownloading: progress !== undefined && !isDone, isDone, progress: progress ?? 0 };
}
