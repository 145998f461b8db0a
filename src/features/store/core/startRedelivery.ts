import type { PurchaseMachine } from './purchaseMachine';
import type { Sales } from './sales';
import type { StorePurchase } from './types';

const PAUSES_MS = [5_000, 15_000, 60_000, 300_000];

type Options = {
  machine: Pick<PurchaseMachine, 'deliverUnfinished' | 'isOwing'>;
  sales: Pick<Sales, 'isSelling' | 'subscribe'>;
  onArrival: (purchases: readonly StorePurchase[]) => void;
};

/**
 * Brings what the user has paid for and not received, beginning with what an earlier run of the app has left.
 * After a failure it tries again, with growing pauses; `deliver` is for moments with a better chance.
 */
export function startRedelivery({ machine, sales, onArrival }: Options) {
  let state: 'idle' | 'delivering' | 'stopped' = 'idle';
  let failures = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  // A sale delivers by itself, and tells its own user.
  const isReady = () => state === 'idle' && !sales.isSelling();

  const run = async () => {
    clearTimeout(timer);
    if (!isReady()) return;
    state = 'delivering';
    // Without a store there is nothing new to deliver.
    const arrived = await machine.deliverUnfinished().catch(() => []);
    if (isStopped()) return;
    state = 'idle';
    onArrival(arrived);
    failures += 1;
    if (machine.isOwing()) planNext();
  };
  const isStopped = () => state === 'stopped';

  const planNext = () => {
    clearTimeout(timer);
    const pause = PAUSES_MS[failures];
    if (pause && isReady()) timer = setTimeout(() => void run(), pause);
  };

  const begin = () => {
    failures = 0;
    void run();
  };

  // Also a sale that the store has called a failure may have been paid for.
  const stopListening = sales.subscribe(() => {
    failures = 0;
    planNext();
  });
  begin();
  return {
    deliver: begin,
    stop() {
      state = 'stopped';
      stopListening();
      clearTimeout(timer);
    },
  };
}
