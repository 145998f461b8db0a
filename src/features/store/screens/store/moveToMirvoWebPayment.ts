import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';

export const moveToMirvoWebPayment = () => safeRouter.navigate(ScreenName.StoreWebPaymentScreen);
