import { Platform } from 'react-native';

import { userEvent, type EventProperties } from '@/core/analytics';
import { translate, type TextKey } from '@/core/i18n';
import type { Billing } from '@/platform/billing/types';
import type { TagNotificationType } from '@/ui/overlays';

import { filterPurchasesByType } from './productKinds';
import { extractErrorForLogging, extractPurchaseForLogging, toEventList } from './purchaseLogging';
import type { PurchaseMachine } from './purchaseMachine';
import { pendingText } from './sellAndTell';
import type { StorePurchase, SubscriptionStatus } from './types';

type Options = {
  store: Pick<Billing, 'getAvailablePurchases' | 'finishTransaction'>;
  machine: Pick<PurchaseMachine, 'isOwn' | 'deliver'>;
  /** Given when the user is offered plans. */
  fetchSubscription?: () => Promise<SubscriptionStatus>;
  tell: (type: TagNotificationType, message: string) => void;
};

const createLog =
  (event: string, purchases: readonly StorePurchase[]) =>
  (phase: string, properties: EventProperties) => {
    if (purchases.length > 0) userEvent.log(event, { phase, ...properties });
  };

type Log = ReturnType<typeof createLog>;

/** Sends every purchase to the server again, and counts what that has come to. */
async function deliverAgain(purchases: readonly StorePurchase[], { machine }: Options, log: Log) {
  log('start', {
    count: purchases.length,
    purchases: toEventList(purchases.map(extractPurchaseForLogging)),
  });
  const ends = await Promise.allSettled(purchases.map((purchase) => machine.deliver(purchase)));
  const errors = ends.flatMap((end) => (end.status === 'rejected' ? [end.reason as unknown] : []));
  log('complete', {
    succeededCount: ends.length - errors.length,
    failedCount: errors.length,
    errors: toEventList(errors.map(extractErrorForLogging)),
  });
  return {
    hasArrived: ends.some((end) => end.status === 'fulfilled' && end.value !== 'nothing'),
    hasFailed: errors.length > 0,
  };
}

const failed = () => translate('구매 내역을 복구하지 못했어요. 다시 시도해주세요.t');

async function restorePacks(purchases: readonly StorePurchase[], options: Options) {
  const log = createLog('restore_consumable', purchases);
  const { hasArrived, hasFailed } = await deliverAgain(purchases, options, log);
  if (hasArrived) {
    options.tell('positive', translate('비스킷 구매 내역이 복구되었습니다.t'));
  }
  if (hasFailed) options.tell('warn', failed());
  if (!hasArrived && !hasFailed) {
    options.tell('positive', translate('복구할 비스킷 구매 내역이 없습니다.t'));
  }
}

/** The server knows the running plan, but perhaps the store has not been told that it has arrived. */
async function finishRegistered(
  purchases: readonly StorePurchase[],
  token: string | undefined,
  { store, machine }: Options,
  log: Log,
): Promise<TextKey> {
  const registered = purchases.find(({ purchaseToken }) => purchaseToken === token);
  if (!registered) {
    log('no_matching_purchase', { purchases_count: purchases.length });
    return '복구할 구매 내역이 없습니다.t';
  }
  const fields = extractPurchaseForLogging(registered);
  const finish = { platform: Platform.OS, ...fields };
  log('already_registered', fields);
  try {
    if (!registered.isAcknowledged) {
      await store.finishTransaction(registered, { isConsumable: false });
    }
  } catch (error) {
    log('finish_transaction', { result: 'fail', ...finish, ...extractErrorForLogging(error) });
    // The plan runs all the same, and the store is told later.
    void machine.deliver(registered).catch(() => undefined);
    return '이미 구매 내역이 적용되었습니다.t';
  }
  log('finish_transaction', { result: 'success', ...finish });
  return registered.isAcknowledged
    ? '이미 구매 내역이 적용되었습니다.t'
    : '구매 내역이 복구되었습니다.t';
}

async function restorePlan(
  purchases: readonly StorePurchase[],
  { hasActiveSubscription, subscription }: SubscriptionStatus,
  options: Options,
) {
  const log = createLog('restore_subscription', purchases);
  if (hasActiveSubscription) {
    const token = subscription?.transactionToken;
    options.tell('positive', translate(await finishRegistered(purchases, token, options, log)));
    return;
  }
  const { hasArrived, hasFailed } = await deliverAgain(purchases.slice(0, 1), options, log);
  if (hasFailed) options.tell('warn', failed());
  else {
    const text = hasArrived ? '구매 내역이 복구되었습니다.t' : '복구할 구매 내역이 없습니다.t';
    options.tell('positive', translate(text));
  }
}

/** Brings back what the user has paid for and never got, and tells what became of it. */
export async function restorePurchases(options: Options): Promise<void> {
  const { store, machine, fetchSubscription, tell } = options;
  let purchases: StorePurchase[];
  try {
    purchases = (await store.getAvailablePurchases()).filter(machine.isOwn);
  } catch {
    tell('warn', translate('스토어에서 구매 내역을 불러오지 못했어요. 다시 시도해주세요.t'));
    return;
  }
  const { consumablePurchases, subscriptionPurchases } = filterPurchasesByType(purchases);
  userEvent.log('restore_purchases', {
    phase: 'start',
    total: purchases.length,
    consumable_count: consumablePurchases.length,
    subscription_count: subscriptionPurchases.length,
  });
  if (purchases.some(({ isPending }) => isPending)) tell('accent', translate(pendingText));
  await restorePacks(consumablePurchases, options);
  if (!fetchSubscription) return;
  try {
    await restorePlan(subscriptionPurchases, await fetchSubscription(), options);
  } catch {
    tell('warn', failed());
  }
}
