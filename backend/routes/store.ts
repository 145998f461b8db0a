import { Hono } from 'hono';
import * as v from 'valibot';
import type {
  ConsumableActionType,
  ConsumableItem,
  ExpiringBalance,
  ProduceItems,
  PurchaseResult,
  StoreBalance,
  SubscriptionPlan,
  SubscriptionRegistered,
  SubscriptionStatus,
  TransactionHistories,
} from '../../src/core/api/records/store';
import { Refusal, invalidRequest } from '../refusal';
import { origin, queryNumber, readBody, readQuery, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import { produceItems, subscriptionPlans, webOffers } from '../world/seed/products';
import { day, serverTime } from '../world/time';
import {
  balanceOf,
  consumableItem,
  credit,
  currentLots,
  ledgerText,
  prices,
} from '../world/wallet';

const pageSize = 20;
const expiresSoon = 30 * day;
const pointName = { KR: '비스킷', JP: 'ビスケット' };
const actionTypes = Object.keys(prices) as ConsumableActionType[];

const receipt = v.object({
  itemCategory: v.literal('point'),
  itemId: v.number(),
  receiptType: v.string(),
  receiptCode: v.string(),
  receiptDetail: v.string(),
});

export function storeRoutes({ world, controls }: Services) {
  const routes = new Hono<SignedIn>();
  const usedReceipts = new Set<string>();

  routes.get('/produce-items', (c) => {
    const { market } = c.get('person');
    const isPromotionActive = controls.promotions.includes(market);
    const picture = `/photo/banner/store_sale_${market.toLowerCase()}.jpg`;
    return c.json({
      data: {
        produceItems: produceItems.map((item) =>
          isPromotionActive ? item : { ...item, extraAmount: 0, discountRate: 0 },
        ),
        banner: isPromotionActive ? { imagePath: new URL(picture, origin(c)).href } : null,
        promotion: { isPromotionActive },
      } satisfies ProduceItems,
    });
  });

  routes.get('/balance', (c) =>
    c.json({
      data: [
        { category: 'point', balance: balanceOf(world, c.get('person')) },
      ] satisfies StoreBalance[],
    }),
  );

  routes.get('/balance/expiring', (c) => {
    const soon = currentLots(world, c.get('person')).filter(
      (lot) => lot.expiresAt <= world.now() + expiresSoon,
    );
    return c.json({
      data: soon.map(({ id, expiresAt, left }) => ({
        id,
        expiredAt: serverTime(expiresAt),
        amount: left,
      })) satisfies ExpiringBalance[],
    });
  });

  routes.get('/transaction-history', (c) => {
    const { previousId } = readQuery(c, v.object({ previousId: v.optional(queryNumber) }));
    const person = c.get('person');
    const lots = currentLots(world, person);
    const transactions = world.transactions
      .filter(
        ({ id, userId }) => userId === person.id && (previousId === undefined || id < previousId),
      )
      .reverse()
      .slice(0, pageSize);
    return c.json({
      data: {
        transactionHistories: transactions.map(
          ({ id, at, expiresAt, increment, entry, balance }) => ({
            id,
            createdAt: serverTime(at),
            expiredAt: expiresAt === undefined ? null : serverTime(expiresAt),
            increment,
            itemName: pointName[person.market],
            context: ledgerText(person, entry),
            balance,
          }),
        ),
        expiringBalance: lots
          .filter((lot) => lot.expiresAt <= world.now() + expiresSoon)
          .reduce((sum, { left }) => sum + left, 0),
      } satisfies TransactionHistories,
    });
  });

  routes.get('/consumable-item', (c) => {
    const { consumableActionType } = readQuery(
      c,
      v.object({ consumableActionType: v.picklist(actionTypes) }),
    );
    return c.json({
      data: consumableItem(world, c.get('person'), consumableActionType) satisfies ConsumableItem,
    });
  });

  // There is no platform store to ask about a receipt, so its code tells what the store would say.
  routes.post('/item', async (c) => {
    const { itemId, receiptType, receiptCode } = await readBody(c, receipt);
    const person = c.get('person');
    const item = produceItems.find(({ id }) => id === itemId);
    if (item === undefined || receiptCode === '')
      throw invalidRequest('unknown item or empty receipt');
    if (/pending|canceled/i.test(receiptCode))
      throw invalidRequest('purchase_is_either_pending_or_canceled');
    if (usedReceipts.has(receiptCode)) throw new Refusal(400, 'duplicate_error');
    usedReceipts.add(receiptCode);
    const webBonus = receiptType === 'web' ? (webOffers[itemId]?.bonus ?? 0) : 0;
    const hasExtra = receiptType === 'web' || controls.promotions.includes(person.market);
    const amount = item.amount + (hasExtra ? (item.extraAmount ?? 0) : 0) + webBonus;
    credit(world, person, amount, 'purchase');
    person.purchases.push(amount);
    return c.json({
      data: {
        purchasedBalanceAmount: amount,
        updatedBalanceAmount: balanceOf(world, person),
      } satisfies PurchaseResult,
    });
  });

  routes.get('/subscription/plan', (c) =>
    c.json({ data: [...subscriptionPlans] satisfies SubscriptionPlan[] }),
  );

  routes.get('/subscription', (c) => {
    const { subscription } = c.get('person');
    const isActive = subscription !== undefined && subscription.endsAt > world.now();
    return c.json({
      data: {
        hasActiveSubscription: isActive,
        subscription: isActive
          ? {
              planId: subscription.planId,
              transactionToken: subscription.transactionToken,
              periodStartAt: serverTime(subscription.startsAt),
              periodEndAt: serverTime(subscription.endsAt),
              autoRenew: subscription.autoRenew,
            }
          : null,
      } satisfies SubscriptionStatus,
    });
  });

  routes.post('/subscription', async (c) => {
    const { planId, transactionToken } = await readBody(
      c,
      v.object({ planId: v.number(), transactionToken: v.pipe(v.string(), v.nonEmpty()) }),
    );
    if (!subscriptionPlans.some(({ id }) => id === planId)) throw invalidRequest('unknown plan');
    const now = world.now();
    c.get('person').subscription = {
      planId,
      transactionToken,
      startsAt: now,
      endsAt: now + 30 * day,
      autoRenew: true,
    };
    return c.json({ data: { status: 'active' } satisfies SubscriptionRegistered });
  });

  return routes;
}
