import { sleep } from '@/core/sleep';
import { createListeners } from '@/platform/createListeners';
import { storeErrorCodes } from '@/platform/billing/storeErrorCodes';
import type { StoreError, StorePurchaseRequest } from '@/platform/billing/types';

import { getPurchaseType } from './productKinds';
import type { PurchaseMachine, PurchaseParts } from './purchaseMachine';
import type { PurchaseMetadata, SaleEnd, StorePurchase } from './types';

export type Order = {
  productId: string;
  request: StorePurchaseRequest;
  metadata: PurchaseMetadata;
};

type StoreAnswer = { purchase: StorePurchase; isLater?: boolean } | { error: unknown };

/** A cancel may be told by an event soon after the request has ended. */
const EVENT_DELAY_MS = 500;

const codeOf = (error: unknown) =>
  typeof error === 'object' && error !== null && 'code' in error ? error.code : undefined;

/** Sells one product at a time, and hears what the store says of purchases. */
export function createSales(machine: PurchaseMachine, { store, wait = sleep }: PurchaseParts) {
  let isSelling = false;
  let asked: { productId: string; answer: (answer: StoreAnswer) => void } | undefined;
  const listeners = createListeners();

  const setSelling = (next: boolean) => {
    isSelling = next;
    listeners.tell();
  };

  const askStore = ({ productId, request }: Order) =>
    new Promise<StoreAnswer>((answer) => {
      const buyer = machine.getBuyer();
      if (!buyer) throw new Error('Nobody is signed in');
      asked = { productId, answer };
      store.requestPurchase(request, buyer.name).then(
        async (reported) => {
          if (reported === 'reported') return;
          await wait(EVENT_DELAY_MS);
          answer({ purchase: { productId }, isLater: true });
        },
        (error: unknown) => answer({ error }),
      );
    }).finally(() => {
      asked = undefined;
    });

  const settle = async (answer: StoreAnswer, { metadata }: Order): Promise<SaleEnd> => {
    if ('error' in answer) {
      const isCancel = codeOf(answer.error) === storeErrorCodes.userCancelled;
      return { result: isCancel ? 'cancelled' : 'failed', error: answer.error };
    }
    const { purchase, isLater } = answer;
    const isVoid = !isLater && (await machine.deliver(purchase, metadata)) === 'nothing';
    return isVoid ? { result: 'void' } : { result: 'bought', purchase };
  };

  const sell = async (order: Order): Promise<SaleEnd> => {
    // Nobody pays twice: what has been paid for and never arrived is the purchase.
    const earlier = await machine.deliverEarlier(order);
    if (earlier) return { result: 'bought', purchase: earlier };

    const answer = await askStore(order);
    if (!('error' in answer) || codeOf(answer.error) !== storeErrorCodes.alreadyOwned) {
      return settle(answer, order);
    }
    const listed = await store.getAvailablePurchases().catch(() => []);
    const held = listed.filter(({ productId }) => productId === order.productId);
    if (held.length === 0) return settle(answer, order);
    if (!held.some(machine.isOwn)) return { result: 'otherBuyer', error: answer.error };
    const arrived = await machine.deliverEarlier(order, held);
    return arrived ? { result: 'bought', purchase: arrived } : settle(await askStore(order), order);
  };

  /** A change of plan may be reported as a purchase of the running one. */
  const isAskedFor = ({ productId }: StorePurchase) =>
    asked?.productId === productId ||
    (getPurchaseType(productId) === 'subscription' &&
      getPurchaseType(asked?.productId) === 'subscription');

  return {
    isSelling: () => isSelling,
    subscribe: listeners.add,

    async sell(order: Order): Promise<SaleEnd> {
      if (isSelling) return { result: 'busy' };
      setSelling(true);
      try {
        return await sell(order);
      } catch (error) {
        return { result: 'refused', error };
      } finally {
        setSelling(false);
      }
    },

    /** Takes what the store reports. True when a purchase has arrived that nobody here waits for. */
    async hearPurchase(purchase: StorePurchase): Promise<boolean> {
      if (isAskedFor(purchase)) {
        asked?.answer({ purchase });
        return false;
      }
      if (!machine.isOwn(purchase)) return false;
      // What fails now stays with the store, and comes again.
      return (await machine.deliver(purchase).catch(() => undefined)) === 'credited';
    },

    hearError: (error: StoreError) => asked?.answer({ error }),
  };
}

export type Sales = ReturnType<typeof createSales>;
