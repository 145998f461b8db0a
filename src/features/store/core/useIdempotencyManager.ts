import { useState } from 'react';

import type { StorePurchase } from './types';

function createIdempotencyManager() {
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

/** Processes a purchase unless that is already under way, and ends with `onEnd` whatever happens. */
export async function processOnce(
  { checkAndAdd, delete: remove }: IdempotencyManager,
  purchase: StorePurchase,
  process: () => Promise<void>,
  onEnd: () => void,
): Promise<StorePurchase> {
  const key = purchase.transactionId ?? undefined;
  try {
    checkAndAdd(key);
  } catch {
    return purchase;
  }
  try {
    await process();
  } finally {
    remove(key);
    onEnd();
  }
  return purchase;
}
