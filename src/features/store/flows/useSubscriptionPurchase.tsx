import { useTranslation } from 'react-i18next';

import { userEvent } from '@/core/analytics';
import { formatDate } from '@/core/dates/formatDate';
import { sleep } from '@/core/sleep';
import type { SheetPurchase } from '@/people/points/pointSale';
import { billing } from '@/platform/billing';
import { useTagNotification } from '@/ui/overlays';
import { pauseBetweenSheets, useBottomSheet, type BottomSheetOperations } from '@/ui/sheets';
import { openTextMenu } from '@/ui/sheets/openTextMenu';

import { usePurchaseContext } from '../core/PurchaseProvider';
import type { SubscriptionSheetType } from '../core/types';
import { CancelSubscriptionButtons } from './CancelSubscriptionButtons';
import { askForPlan } from '../sheets/askForPlan';
import { sellInSheet } from './sellInSheet';

type PlanSale = SheetPurchase<{ type: SubscriptionSheetType; context: string }>;

export type SubscriptionPurchase = {
  purchaseSubscriptionWithBottomSheet: PlanSale;
  /** Opens the menu from which the user changes or cancels the plan. */
  changeSubscription: (options: { changeType: 'upgrade' | 'downgrade' }) => void;
  openManageSubscriptions: () => Promise<void>;
};

/** The store's page opens over the app, which first clears its own sheet away. */
const BEFORE_STORE_PAGE_MS = 200;

/** Sells monthly plans in the given sheets. */
export function usePlanSale(): (sheets: BottomSheetOperations) => PlanSale {
  const { buyPlan, subscription } = usePurchaseContext();
  return (sheets) =>
    ({ args: { type, context }, onSuccess, onClose }) => {
      userEvent.log('view_purchase_bottom_sheet', { is_subscription: true, context });
      return sellInSheet({
        choose: async () => {
          const choice = await askForPlan(sheets, { type, subscription });
          return choice.action === 'primary'
            ? { action: 'primary', product: choice.value.product }
            : choice;
        },
        showBusy: () => void askForPlan(sheets, { type, subscription, primaryButtonLoading: true }),
        sheets,
        buy: (product) => buyPlan(product, { source: 'subscription_dialog', context }),
        onSuccess,
        onClose,
      });
    };
}

/** Sells monthly plans, and changes and cancels them. */
export function useSubscriptionPurchase(): SubscriptionPurchase {
  const { t } = useTranslation();
  const { subscribedProduct, subscriptionInfo } = usePurchaseContext().subscription;
  const sheets = useBottomSheet();
  const purchaseSubscriptionWithBottomSheet = usePlanSale()(sheets);
  const { open: openToast } = useTagNotification();

  const openManageSubscriptions = async () => {
    const productId = subscribedProduct?.iapItem.id;
    if (!productId) {
      openToast({ type: 'warn', message: t('구독 상품 정보를 불러오지 못했어요.t') });
      return;
    }
    try {
      await billing.openSubscriptionPage({
        productId,
        purchaseToken: subscriptionInfo?.transactionToken ?? '',
      });
    } catch {
      openToast({ type: 'warn', message: t('오류가 발생했어요.t') });
    }
  };

  type ChangeType = Parameters<SubscriptionPurchase['changeSubscription']>[0]['changeType'];

  const changePlan = async (type: ChangeType) => {
    await pauseBetweenSheets();
    await purchaseSubscriptionWithBottomSheet({
      args: { type, context: 'subscription_page' },
      onSuccess: () => undefined,
    }).catch(() => undefined);
  };

  const confirmCancel = async (changeType: ChangeType) => {
    await pauseBetweenSheets();
    const lastDay = subscriptionInfo ? formatDate(subscriptionInfo.periodEndAt) : '';
    const isUpgrade = changeType === 'upgrade';
    const { action } = await sheets.ask<{ action: 'keep' | 'cancel' }>((choose, close) => ({
      title: isUpgrade
        ? t('더 이상 혜택을 받을 수 없어요.t')
        : t('무료 혜택 모두 포기하시겠어요?.t'),
      description:
        lastDay +
        (isUpgrade
          ? t('까지만 혜택이 유지됩니다.t')
          : t('이후로는 무료로 제공되던 서비스가 유료로 전환됩니다.t')),
      // Keeps the texts clear of the hint that stands above the buttons.
      buttonContainerStyle: !isUpgrade && { paddingTop: 64 },
      ButtonComponent: (
        <CancelSubscriptionButtons
          changeType={changeType}
          onKeep={() => {
            choose({ action: 'keep' });
            close();
          }}
          onCancel={() => {
            choose({ action: 'cancel' });
            close();
          }}
        />
      ),
    }));
    if (action === 'keep' && !isUpgrade) return changePlan('downgrade');
    if (action !== 'cancel') return undefined;
    await sleep(BEFORE_STORE_PAGE_MS);
    return openManageSubscriptions();
  };

  return {
    purchaseSubscriptionWithBottomSheet,
    changeSubscription: ({ changeType }) =>
      openTextMenu(sheets, {
        title: t('구독 상품을 변경하시겠어요?.t'),
        textMenuList: [
          { id: 'change', label: t('변경하기.t') },
          { id: 'cancel', label: t('해지하기.t'), style: { color: '#EF3F3F' } },
        ],
        onSuccess: ({ id }) =>
          id === 'change' ? changePlan(changeType) : confirmCancel(changeType),
      }),
    openManageSubscriptions,
  };
}
