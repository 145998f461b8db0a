import { useState } from 'react';

export function createIdempotencyManager() {
  const keys = new Set<string | undefined>();
  return {
    checkAndAdd(key?: string) {
      if (keys.has(key)) throw new Error('already_processing');
      keys.add(key);
    },
    delete: (key?: string) => void keys.delete(key),
  };
}

export type IdempotencyManager = ReturnType<typeof createIdempotencyManager>;

/** Keeps a transaction that the store reports twice from being processed twice at the same time. */
export const useIdempotencyManager = () => useState(createIdempotencyManager)[0];
