import { useMutation } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { Platform } from 'react-native';

import { failureWords } from '@/core/api';
import { userEvent } from '@/core/analytics';
import type { EventProperties } from '@/core/analytics';
import type { TextKey } from '@/core/i18n';
import { useSession } from '@/core/session';
import { billing } from '@/platform/billing';
import { useTagNotification } from '@/ui/overlays';

import { filterPurchasesByType } from './productKinds';
import { extractErrorForLogging, extractPurchaseForLogging, toEventList } from './purchaseLogging';
import type { RestoreOptions, StorePurchase, SubscriptionInfo } from './types';

type Process = (processing: { purchase: StorePurchase }) => Promise<StorePurchase>;

type Options = {
  isSubscribed: boolean;
  subscriptionInfo?: SubscriptionInfo | null;
  processConsumablePurchase: Process;
  processSubscriptionPurchase: Process;
};

type Log = (phase: string, properties: EventProperties) => void;

/** Runs every purchase through the verification again, and counts those that went through. */
async function processAgain(purchases: readonly StorePurchase[], process: Process, log: Log) {
  log('start', {
    count: purchases.length,
    purchases: toEventList(purchases.map(extractPurchaseForLogging)),
  });
  const ends = await Promise.allSettled(purchases.map((purchase) => process({ purchase })));
  const errors = ends.flatMap((end) => (end.status === 'rejected' ? [end.reason as unknown] : []));
  const succeededCount = ends.length - errors.length;
  log('complete', {
    succeededCount,
    failedCount: errors.length,
    errors: toEventList(errors.map(extractErrorForLogging)),
  });
  return succeededCount;
}

const nothingFound: TextKey = '복구할 구매 내역이 없습니다.t';

/** The server knows the running plan, but perhaps the store has not been told that it has arrived. */
async function finishRegistered(purchases: readonly StorePurchase[], token: string, log: Log) {
  const registered = purchases.find(({ purchaseToken }) => purchaseToken === token);
  if (!registered) {
    log('no_matching_purchase', { purchases_count: purchases.length });
    return nothingFound;
  }
  const fields = extractPurchaseForLogging(registered);
  const finish = { platform: Platform.OS, ...fields };
  log('already_registered', fields);
  try {
    if (!registered.isAcknowledged) {
      await billing.finishTransaction(registered, { isConsumable: false });
    }
  } catch (error) {
    log('finish_transaction', { result: 'fail', ...finish, ...extractErrorForLogging(error) });
    return nothingFound;
  }
  log('finish_transaction', { result: 'success', ...finish });
  return registered.isAcknowledged
    ? '이미 구매 내역이 적용되었습니다.t'
    : '구매 내역이 복구되었습니다.t';
}

/** Brings back what was paid for and has not arrived. */
export function usePurchaseRestoration({
  isSubscribed,
  subscriptionInfo,
  processConsumablePurchase,
  processSubscriptionPurchase,
}: Options) {
  const { t } = useTranslation();
  const { isSubscriptionAvailable } = useSession();
  const { open: openToast } = useTagNotification();

  const restorePacks = async (purchases: readonly StorePurchase[], log: Log) => {
    const succeededCount = await processAgain(purchases, processConsumablePurchase, log);
    return succeededCount > 0
      ? t('비스킷 구매 내역이 복구되었습니다.t')
      : t('복구할 비스킷 구매 내역이 없습니다.t');
  };

  const restorePlan = async (purchases: readonly StorePurchase[], log: Log) => {
    if (isSubscribed) {
      return t(await finishRegistered(purchases, subscriptionInfo?.transactionToken ?? '', log));
    }
    const first = purchases.slice(0, 1);
    const succeededCount = await processAgain(first, processSubscriptionPurchase, log);
    return t(succeededCount > 0 ? '구매 내역이 복구되었습니다.t' : nothingFound);
  };

  const { mutateAsync } = useMutation({
    meta: failureWords.byCaller,
    mutationFn: async ({
      isUserInitiated,
      restoreConsumable = false,
      restoreSubscription = false,
    }: RestoreOptions) => {
      if (!restoreConsumable && !restoreSubscription) {
        throw new Error('restoreConsumable 또는 restoreSubscription 중 하나를 선택해주세요');
      }
      const purchases = await billing.getAvailablePurchases();
      const { consumablePurchases, subscriptionPurchases } = filterPurchasesByType(purchases);
      if (isUserInitiated) {
        userEvent.log('restore_purchases', {
          phase: 'start',
          total: purchases.length,
          consumable_count: consumablePurchases.length,
          subscription_count: subscriptionPurchases.length,
        });
      }

      /** Only a user who has asked hears of the restoration; analytics only when there was something. */
      const run = async (
        event: string,
        purchases: readonly StorePurchase[],
        restore: typeof restorePacks,
      ) => {
        const message = await restore(purchases, (phase, properties) => {
          if (isUserInitiated && purchases.length > 0) {
            userEvent.log(event, { phase, ...properties });
          }
        });
        if (isUserInitiated) openToast({ type: 'positive', message });
      };
      if (restoreConsumable) await run('restore_consumable', consumablePurchases, restorePacks);
      if (restoreSubscription && isSubscriptionAvailable) {
        await run('restore_subscription', subscriptionPurchases, restorePlan);
      }
    },
  });
  return { restorePurchases: mutateAsync };
}
