import { userEvent } from '@/core/analytics';

import { isUnanswered } from './creditPurchase';
import { getPurchaseType } from './productKinds';
import { extractErrorForLogging } from './purchaseLogging';
import type { Order, Sales } from './sales';
import type { SaleEnd } from './types';

/** What the server has refused by its own word is logged where it is asked. */
const isLoggedHere = (end: SaleEnd): end is Extract<SaleEnd, { error: unknown }> =>
  'error' in end &&
  end.result !== 'cancelled' &&
  (end.result !== 'refused' || isUnanswered(end.error));

/** Sells, and lets analytics know of the request and of its failure. */
export async function sellWithEvents(sales: Sales, order: Order): Promise<SaleEnd> {
  const { productId, metadata } = order;
  const event = {
    type: getPurchaseType(productId),
    source: metadata.source,
    context: metadata.context,
  };
  if (!sales.isSelling()) userEvent.log('request_purchase', { ...event, product_id: productId });
  const end = await sales.sell(order);
  if (isLoggedHere(end)) {
    userEvent.log('fail_purchase', { ...event, ...extractErrorForLogging(end.error) });
  }
  return end;
}
