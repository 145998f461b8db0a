import { useState } from 'react';

import type { PendingPurchaseRequest } from './types';

type Request = Pick<PendingPurchaseRequest, 'onUnanswered' | 'onDropped'>;

function createPurchaseSlot<Pending extends Request>() {
  const ref: { current?: Pending } = {};

  /** The request first leaves the slot, as it may want to come back. */
  const take = (next?: Pending) => {
    const held = ref.current;
    ref.current = next;
    return held;
  };

  return {
    ref: ref as { readonly current?: Pending },
    register: (request: Pending) => take(request)?.onUnanswered?.(),
    cleanup: () => take()?.onDropped?.(),
  };
}

export type PurchaseSlot<Pending extends Request> = ReturnType<typeof createPurchaseSlot<Pending>>;

/** Holds the one request that waits for the store's answer. */
export const usePendingPurchaseRequest = <Pending extends Request>(): PurchaseSlot<Pending> =>
  useState(() => createPurchaseSlot<Pending>())[0];
