import { useEffect, useEffectEvent } from 'react';

import { translate } from '@/core/i18n';
import { useCountry } from '@/core/market';
import { useSession } from '@/core/session';
import { watchAppState } from '@/platform/app-state';
import { billing } from '@/platform/billing';
import { watchConnectivity } from '@/platform/connectivity';
import { useTagNotification } from '@/ui/overlays';

import { getPurchaseType } from './productKinds';
import type { PurchaseMachine } from './purchaseMachine';
import type { Sales } from './sales';
import { startRedelivery } from './startRedelivery';
import type { StorePurchase } from './types';

/** Delivers to whoever is signed in, beginning with what an earlier run has left. */
export function useDeliveries(machine: PurchaseMachine, sales: Sales) {
  const { hasSigninUserSession, isSubscriptionAvailable, userId } = useSession();
  const { country } = useCountry();
  const { open: openToast } = useTagNotification();
  const account = hasSigninUserSession && userId !== undefined ? `${country}:${userId}` : undefined;

  /** Nobody waits for it, so it has to be said. */
  const tellOfPacks = useEffectEvent((arrived: readonly StorePurchase[]) => {
    if (!arrived.some(({ productId }) => getPurchaseType(productId) === 'consumable')) return;
    openToast({ type: 'positive', message: translate('비스킷 구매 내역이 복구되었습니다.t') });
  });

  useEffect(() => {
    const hearPurchase = async (purchase: StorePurchase) => {
      if (await sales.hearPurchase(purchase)) tellOfPacks([purchase]);
    };
    return billing.onPurchase((purchase) => void hearPurchase(purchase));
  }, [sales]);

  useEffect(() => {
    if (!account) return undefined;
    let isCurrent = true;
    const stops: (() => void)[] = [];
    const start = async () => {
      const name = await billing.nameBuyer(account);
      if (!isCurrent) return;
      machine.setBuyer({ name, hasPlans: isSubscriptionAvailable });
      const { deliver, stop } = startRedelivery({ machine, sales, onArrival: tellOfPacks });
      stops.push(
        stop,
        watchAppState((state) => state === 'active' && deliver()),
        watchConnectivity((isConnected) => isConnected && deliver()),
      );
    };
    start().catch(() => undefined);
    return () => {
      isCurrent = false;
      stops.forEach((stop) => stop());
      machine.setBuyer();
    };
  }, [machine, sales, account, isSubscriptionAvailable]);
}
