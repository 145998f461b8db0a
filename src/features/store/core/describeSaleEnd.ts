import { translate, type TextKey } from '@/core/i18n';
import type { TagNotificationOption } from '@/ui/overlays';

import type { SaleEnd } from './sales';

type Toast = { type: TagNotificationOption['type']; text: TextKey };

const unfinished: Toast = {
  type: 'warn',
  text: '결제가 완료되지 않았어요. 다시 시도해주세요.t',
};

const toasts: Partial<Record<SaleEnd['result'], Toast>> = {
  failed: unfinished,
  refused: unfinished,
  otherBuyer: { type: 'warn', text: '다른 계정이 구매한 상품이라 지금은 살 수 없어요.t' },
};

/** What the user is told of a sale. Whoever has called it off knows. */
export function describeSaleEnd(
  { result }: SaleEnd,
  boughtText: TextKey,
): TagNotificationOption | undefined {
  const toast =
    result === 'bought' ? { type: 'positive' as const, text: boughtText } : toasts[result];
  return toast && { type: toast.type, message: translate(toast.text) };
}
