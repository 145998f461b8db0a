import { useState, useSyncExternalStore } from 'react';

function createProcessingFlag() {
  let isProcessing = false;
  const listeners = new Set<() => void>();
  return {
    get: () => isProcessing,
    set: (next: boolean) => {
      isProcessing = next;
      for (const listener of [...listeners]) listener();
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** Whether a purchase is running. Whoever starts one asks `get`, which knows it before the next drawing. */
export function useProcessingFlag() {
  const [{ get, set, subscribe }] = useState(createProcessingFlag);
  return {
    isProcessing: useSyncExternalStore(subscribe, get, get),
    getIsProcessing: get,
    setIsProcessing: set,
  };
}
