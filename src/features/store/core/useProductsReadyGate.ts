import { useEffect, useState } from 'react';

function createGate() {
  let isReady = false;
  let waiting: (() => void)[] = [];
  return {
    setIsReady(next: boolean) {
      isReady = next;
      if (!isReady) return;
      waiting.forEach((goOn) => goOn());
      waiting = [];
    },
    waitUntilReady: () =>
      new Promise<void>((goOn) => {
        if (isReady) goOn();
        else waiting.push(goOn);
      }),
  };
}

/** Holds back purchases that the store reports before the products are known. */
export function useProductsReadyGate(isReady: boolean) {
  const [{ setIsReady, waitUntilReady }] = useState(createGate);
  useEffect(() => setIsReady(isReady), [isReady, setIsReady]);
  return { waitUntilReady };
}
