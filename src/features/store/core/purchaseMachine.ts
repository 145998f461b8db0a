import { sleep } from '@/core/sleep';
import type { Billing } from '@/platform/billing/types';

import { getPurchaseType } from './productKinds';
import type { PurchaseMetadata, StorePurchase } from './types';

/**
 * The server's word on a receipt: it has credited it now, it had done so before, or there is nothing to
 * credit, as with a payment that was cancelled.
 */
export type Credit = 'credited' | 'known' | 'nothing';

/** Whose purchases are delivered. */
export type Buyer = { name: string; hasPlans: boolean };

export type PurchaseParts = {
  store: Pick<Billing, 'requestPurchase' | 'finishTransaction' | 'getAvailablePurchases'>;
  /** Asks the server, which credits a receipt only once. */
  credit: (purchase: StorePurchase, metadata?: PurchaseMetadata) => Promise<Credit>;
  /** Whether nobody knows what the server has done, so that it has to be asked again. */
  isUnanswered: (error: unknown) => boolean;
  wait?: (ms: number) => Promise<unknown>;
};

type Held = { purchase: StorePurchase; stage: 'paid' | 'credited'; crediting?: Promise<Credit> };

const ASK_SERVER_AGAIN_MS = [1000, 2000, 4000];
/** The user looks at a loading sheet meanwhile. */
const PATIENCE_MS = 20_000;
const FINISH_AGAIN_MS = [2000, 10_000, 60_000];

const receiptOf = ({ transactionId, purchaseToken, productId, transactionDate }: StorePurchase) =>
  transactionId || purchaseToken || `${productId} ${transactionDate}`;

const isPack = ({ productId }: StorePurchase) => getPurchaseType(productId) === 'consumable';

/**
 * Takes every payment to its end, kept by its receipt: paid → credited → finished.
 *
 * The server's credit is the success. After it the store is told to forget the purchase, which may take
 * some tries, and nobody waits for that. Each step can be repeated, also by a later run of the app.
 */
export function createPurchaseMachine({
  store,
  credit,
  isUnanswered,
  wait = sleep,
}: PurchaseParts) {
  const unfinished = new Map<string, Held>();
  let buyer: Buyer | undefined;

  const isOwn = (purchase: StorePurchase): boolean => {
    const type = getPurchaseType(purchase.productId);
    if (!buyer || type === 'unknown' || (type === 'subscription' && !buyer.hasPlans)) return false;
    return !purchase.buyer || purchase.buyer === buyer.name;
  };

  const hold = (purchase: StorePurchase): Held => {
    const receipt = receiptOf(purchase);
    const held = unfinished.get(receipt) ?? { purchase, stage: 'paid' };
    unfinished.set(receipt, held);
    return held;
  };

  const finish = async ({ purchase }: Held) => {
    await store.finishTransaction(purchase, { isConsumable: isPack(purchase) });
    unfinished.delete(receiptOf(purchase));
  };

  const finishInTime = async (held: Held) => {
    for (const pause of [0, ...FINISH_AGAIN_MS]) {
      if (pause > 0) await wait(pause);
      if (!unfinished.has(receiptOf(held.purchase))) return;
      try {
        return await finish(held);
      } catch {
        // What fails to the last is finished with the next sale, or at the next start.
      }
    }
  };

  const askServer: PurchaseParts['credit'] = async (purchase, metadata) => {
    const startedAt = Date.now();
    const payer = buyer?.name;
    for (const pause of ASK_SERVER_AGAIN_MS) {
      try {
        return await credit(purchase, metadata);
      } catch (error) {
        const isHopeless = Date.now() - startedAt > PATIENCE_MS;
        if (isHopeless || !isUnanswered(error)) throw error;
      }
      await wait(pause);
      // The server credits whoever is signed in.
      if (buyer?.name !== payer) throw new Error('The buyer has signed out');
    }
    return credit(purchase, metadata);
  };

  const take = async (held: Held, metadata?: PurchaseMetadata) => {
    const answer = await askServer(held.purchase, metadata);
    if (answer === 'nothing') {
      // A payment that was only pending comes again when it has been made.
      void finish(held).catch(() => unfinished.delete(receiptOf(held.purchase)));
    } else {
      held.stage = 'credited';
      void finishInTime(held);
    }
    return answer;
  };

  /** Resolves with the server's word. Only one caller hears "credited", so that the user is told once. */
  const deliver: PurchaseParts['credit'] = async (purchase, metadata) => {
    if (!isOwn(purchase)) throw new Error('Somebody else has bought this');
    const held = hold(purchase);
    if (held.stage === 'credited') return 'known';
    if (held.crediting) return (await held.crediting) === 'nothing' ? 'nothing' : 'known';
    held.crediting = take(held, metadata).finally(() => {
      held.crediting = undefined;
    });
    return held.crediting;
  };

  return {
    setBuyer(next?: Buyer) {
      buyer = next;
    },
    getBuyer: () => buyer,
    isOwn,
    deliver,

    /**
     * Answers the user's purchase of this product that was paid for and arrives only now. `listed` are those
     * that the store holds, if it has been asked.
     */
    async deliverEarlier(
      { productId, metadata }: { productId: string; metadata: PurchaseMetadata },
      listed: readonly StorePurchase[] = [],
    ) {
      listed.forEach(hold);
      for (const held of [...unfinished.values()]) {
        const { purchase } = held;
        if (purchase.productId !== productId || !isOwn(purchase)) continue;
        // The store sells no pack again before it has forgotten the last one.
        if (held.stage === 'credited') await finish(held).catch(() => undefined);
        else if ((await deliver(purchase, metadata)) !== 'nothing') return purchase;
      }
      return undefined;
    },

    /** Delivers what the store still waits for, as after the app was closed too early; tells what is new. */
    async deliverUnfinished(): Promise<StorePurchase[]> {
      const purchases = await store.getAvailablePurchases();
      const waiting = purchases.filter(
        (purchase) => isOwn(purchase) && (isPack(purchase) || !purchase.isAcknowledged),
      );
      const ends = await Promise.allSettled(waiting.map((purchase) => deliver(purchase)));
      return waiting.filter((_, index) => {
        const end = ends[index];
        return end?.status === 'fulfilled' && end.value === 'credited';
      });
    },
  };
}

export type PurchaseMachine = ReturnType<typeof createPurchaseMachine>;
