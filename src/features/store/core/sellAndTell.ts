import { userEvent } from '@/core/analytics';
import { translate, type TextKey } from '@/core/i18n';
import type { TagNotificationOption } from '@/ui/overlays';

import { isUnanswered } from './creditPurchase';
import { getPurchaseType } from './productKinds';
import { extractErrorForLogging } from './purchaseLogging';
import type { Order, SaleEnd, Sales } from './sales';

type Toast = { type: TagNotificationOption['type']; text: TextKey };

const unfinished: Toast = {
  type: 'warn',
  text: '결제가 완료되지 않았어요. 다시 시도해주세요.t',
};

/** The money is gone, and perhaps the goods are there: trying again asks for them and costs nothing. */
const unanswered: Toast = {
  type: 'warn',
  text: '결제 결과를 확인하지 못했어요. 다시 시도해주세요.t',
};

export const pendingText: TextKey = '결제 확인을 기다리고 있어요. 확인되면 자동으로 반영돼요.t';

/** Whoever has called a sale off knows. */
const toasts: Partial<Record<SaleEnd['result'], Toast>> = {
  failed: unfinished,
  refused: unfinished,
  pending: { type: 'accent', text: pendingText },
  otherBuyer: { type: 'warn', text: '다른 계정이 구매한 상품이라 지금은 살 수 없어요.t' },
};

function chooseToast(end: SaleEnd, boughtText: TextKey): Toast | undefined {
  if (end.result === 'bought') return { type: 'positive', text: boughtText };
  if (end.result === 'refused' && isUnanswered(end.error)) return unanswered;
  return toasts[end.result];
}

/** What the server has refused by its own word is logged where it is asked. */
const isLoggedHere = (end: SaleEnd): end is Extract<SaleEnd, { error: unknown }> =>
  'error' in end &&
  end.result !== 'cancelled' &&
  (end.result !== 'refused' || isUnanswered(end.error));

type Listeners = { openToast: (toast: TagNotificationOption) => void; boughtText: TextKey };

/** Sells, and lets the user and analytics know how it has ended. */
export async function sellAndTell(
  sales: Sales,
  order: Order,
  { openToast, boughtText }: Listeners,
): Promise<SaleEnd> {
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
  const toast = chooseToast(end, boughtText);
  if (toast) openToast({ type: toast.type, message: translate(toast.text) });
  return end;
}
