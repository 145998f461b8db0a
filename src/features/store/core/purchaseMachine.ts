import { sleep } from '@/core/sleep';
import type { Billing } from '@/platform/billing/types';

import { getPurchaseType } from './productKinds';
import type { PurchaseMetadata, StorePurchase } from './types';

/**
 * What has become of a purchase: the server has credited it now, it had done so before, or there is nothing to
 * credit, as with a payment that was cancelled or has yet to be made.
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

type Held = {
  purchase: StorePurchase;
  stage: 'paid' | 'credited';
  crediting?: Promise<Credit>;
  finishing?: Promise<void>;
  /** A sale of it has ended without the server's word, and the user was told so. */
  isOpen?: boolean;
};

const ASK_SERVER_AGAIN_MS = [1000, 2000, 4000];
/** The user looks at a loading sheet meanwhile. */
const PATIENCE_MS = 20_000;
const FINISH_AGAIN_MS = [2000, 10_000, 60_000];

const receiptOf = ({ transactionId, purchaseToken, productId, transactionDate }: StorePurchase) =>
  transactionId || purchaseToken || `${productId} ${transactionDate}`;

export const isSamePurchase = (one: StorePurchase, other: StorePurchase) =>
  receiptOf(one) === receiptOf(other);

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

  const finish = (held: Held) =>
    (held.finishing ??= store
      .finishTransaction(held.purchase, { isConsumable: isPack(held.purchase) })
      .then(() => void unfinished.delete(receiptOf(held.purchase)))
      .finally(() => {
        held.finishing = undefined;
      }));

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
    const answer = await askServer(held.purchase, metadata).catch((error: unknown) => {
      held.isOpen ||= !!metadata;
      throw error;
    });
    if (answer === 'nothing') {
      // A payment that was only pending comes again when it has been made.
      void finish(held).catch(() => unfinished.delete(receiptOf(held.purchase)));
      return answer;
    }
    held.stage = 'credited';
    void finishInTime(held);
    return held.isOpen ? 'credited' : answer;
  };

  /** Of what the store lists, holds all that is paid for and perhaps has not arrived. */
  const holdWaiting = (listed: readonly StorePurchase[]) =>
    listed
      .filter((purchase) => !purchase.isPending && isOwn(purchase))
      .filter((purchase) => isPack(purchase) || !purchase.isAcknowledged)
      .forEach(hold);

  /** Resolves with the server's word. Only one caller hears "credited", so that the user is told once. */
  const deliver: PurchaseParts['credit'] = async (purchase, metadata) => {
    if (!isOwn(purchase)) throw new Error('Somebody else has bought this');
    if (purchase.isPending) return 'nothing';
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

    /** Tells of a purchase whether it had been credited by now. */
    rememberCredited() {
      const credited = new Set(
        [...unfinished].flatMap(([receipt, { stage }]) => (stage === 'credited' ? [receipt] : [])),
      );
      return (purchase: StorePurchase) => credited.has(receiptOf(purchase));
    },

    /**
     * Answers the user's purchase of this product that was paid for and arrives only now. `listed` are those
     * that the store holds.
     */
    async deliverEarlier(
      { productId, metadata }: { productId: string; metadata: PurchaseMetadata },
      listed: readonly StorePurchase[],
    ) {
      holdWaiting(listed);
      for (const held of [...unfinished.values()]) {
        const { purchase } = held;
        if (purchase.productId !== productId || !isOwn(purchase)) continue;
        const word = await (held.crediting ?? deliver(purchase, metadata));
        if (word === 'credited') return purchase;
        // The store sells no pack again before it has forgotten the last one.
        if (word === 'known') await finish(held).catch(() => undefined);
      }
      return undefined;
    },

    /** Whether the user has paid for something that has not arrived. */
    isOwing: () =>
      [...unfinished.values()].some(({ stage, purchase }) => stage === 'paid' && isOwn(purchase)),

    /** Delivers what the store still waits for, as after the app was closed too early; tells what is new. */
    async deliverUnfinished(): Promise<StorePurchase[]> {
      holdWaiting(await store.getAvailablePurchases());
      const waiting = [...unfinished.values()].filter(({ purchase }) => isOwn(purchase));
      const ends = await Promise.allSettled(
        waiting.map(async (held) => {
          if (held.stage === 'paid') return deliver(held.purchase);
          return finish(held).catch(() => undefined);
        }),
      );
      return waiting.flatMap(({ purchase }, index) => {
        const end = ends[index];
        return end?.status === 'fulfilled' && end.value === 'credited' ? [purchase] : [];
      });
    },
  };
}

export type PurchaseMachine = ReturnType<typeof createPurchaseMachine>;
