import { createListeners } from '@/platform/createListeners';
import { storeErrorCodes } from '@/platform/billing/storeErrorCodes';
import type { PurchaseAnswer, StorePurchaseRequest } from '@/platform/billing/types';

import { isSamePurchase, type PurchaseMachine, type PurchaseParts } from './purchaseMachine';
import type { PurchaseMetadata, StorePurchase } from './types';

export type Order = {
  productId: string;
  /** Called when the store is about to be asked. */
  prepareRequest: () => Promise<StorePurchaseRequest>;
  metadata: PurchaseMetadata;
};

/** How a sale ended. */
export type SaleEnd =
  | { result: 'bought'; purchase: StorePurchase }
  /**
   * "refused": the server has not taken what was paid for; the next sale of the same product goes on with it.
   * "otherBuyer": the store holds this product for another user of the app.
   */
  | { result: 'cancelled' | 'failed' | 'refused' | 'otherBuyer'; error: unknown }
  /**
   * Another sale is running; the payment was called off; or it has yet to be made, and what is bought arrives
   * with it.
   */
  | { result: 'busy' | 'void' | 'pending' };

type StoreAnswer = PurchaseAnswer | { error: unknown };

const codeOf = (error: unknown) =>
  typeof error === 'object' && error !== null && 'code' in error ? error.code : undefined;

/** Sells one product at a time, and hears what the store says of purchases. */
export function createSales(machine: PurchaseMachine, { store }: Pick<PurchaseParts, 'store'>) {
  let isSelling = false;
  let asked: Promise<StoreAnswer> | undefined;
  const listeners = createListeners();

  const setSelling = (next: boolean) => {
    isSelling = next;
    listeners.tell();
  };

  const askStore = async ({ prepareRequest }: Order): Promise<StoreAnswer> => {
    const buyer = machine.getBuyer();
    if (!buyer) throw new Error('Nobody is signed in');
    asked = prepareRequest()
      .then((request) => store.requestPurchase(request, buyer.name))
      .catch((error: unknown) => ({ error }));
    try {
      return await asked;
    } finally {
      asked = undefined;
    }
  };

  /** Takes what the store holds for the user who has asked for it, be it new or old. */
  const receive = async (
    purchase: StorePurchase,
    { metadata }: Order,
    wasCredited: (purchase: StorePurchase) => boolean,
  ): Promise<SaleEnd> => {
    if (!machine.isOwn(purchase)) {
      return { result: 'otherBuyer', error: new Error('Somebody else has bought this') };
    }
    if (purchase.isPending) return { result: 'pending' };
    if (wasCredited(purchase)) {
      return { result: 'failed', error: new Error('The store can not forget the last purchase') };
    }
    const word = await machine.deliver(purchase, metadata);
    return word === 'nothing' ? { result: 'void' } : { result: 'bought', purchase };
  };

  const sell = async (order: Order): Promise<SaleEnd> => {
    const { productId } = order;
    // Without the list, what was bought long ago could pass for new.
    const listed = await store.getAvailablePurchases().catch((error: unknown) => ({ error }));
    if ('error' in listed) return { result: 'failed', ...listed };
    const held = listed.filter((purchase) => purchase.productId === productId);
    // Nobody pays twice: what has been paid for and never arrived is the purchase.
    const earlier = await machine.deliverEarlier(order, held);
    if (earlier) return { result: 'bought', purchase: earlier };

    const wasCredited = machine.rememberCredited();
    const answer = await askStore(order);
    if ('isScheduled' in answer) return { result: 'bought', purchase: { productId } };
    if ('purchase' in answer) return receive(answer.purchase, order, wasCredited);
    const { error } = answer;
    const code = codeOf(error);
    if (code === storeErrorCodes.alreadyOwned && held[0]) {
      return receive(held[0], order, wasCredited);
    }
    return { result: code === storeErrorCodes.userCancelled ? 'cancelled' : 'failed', error };
  };

  return {
    isSelling: () => isSelling,
    subscribe: listeners.add,

    async sell(order: Order): Promise<SaleEnd> {
      if (isSelling) return { result: 'busy' };
      setSelling(true);
      const buyer = machine.getBuyer();
      const end = await sell(order).catch((error: unknown): SaleEnd => ({
        result: 'refused',
        error,
      }));
      setSelling(false);
      // Whoever has signed in meanwhile is to hear nothing of it.
      return machine.getBuyer()?.name === buyer?.name ? end : { result: 'void' };
    },

    /** Takes what the store reports. True when a purchase has arrived that nobody here waits for. */
    async hearPurchase(purchase: StorePurchase): Promise<boolean> {
      // What a request is answered with is reported too, and belongs to the sale. All else is none of its
      // business, such as an earlier payment that is made while the store's window is open.
      const answer = await asked;
      const isSold = answer && 'purchase' in answer && isSamePurchase(answer.purchase, purchase);
      if (isSold || !machine.isOwn(purchase)) return false;
      try {
        return (await machine.deliver(purchase)) === 'credited';
      } catch {
        // Whoever listens sees to it that it is asked for again.
        listeners.tell();
        return false;
      }
    },
  };
}

export type Sales = ReturnType<typeof createSales>;
