export { PurchaseSheetBody } from './PurchaseSheetBody';
export { SubscriptionSheetBody } from './SubscriptionSheetBody';
