import { useTranslation } from 'react-i18next';

import type { StoreSheets } from '@/ui/sheets/storeSheets';
import { MirvoColor } from '@/ui/tokens/colors';

import { buildSubscriptionBottomSheetOption } from '../core/buildSubscriptionBottomSheetOption';
import type { SubscriptionProduct } from '../core/types';
import { usePurchaseContext } from '../core/usePurchaseContext';
import { SellingSheet } from './SellingSheet';
import { SubscriptionPolicySection } from './cards/SubscriptionPolicySection';

/** Sells monthly plans. */
export function useSubscriptionBottomSheet() {
  const { t } = useTranslation();
  const { subscription } = usePurchaseContext();

  const openSubscriptionBottomSheet: StoreSheets['openSubscriptionBottomSheet'] = (
    { type, primaryButtonLoading, onPressPrimary, onClose },
    sheet,
  ) => {
    const option = buildSubscriptionBottomSheetOption({ type, subscription, t });
    let chosen: SubscriptionProduct | null = null;
    sheet.open({
      title: option.title,
      description: option.description,
      costs: true,
      scrollable: true,
      snapPoints: option.snapPoints,
      // The best plan's badge stands out of the list.
      containerStyle: { paddingTop: 12 },
      // The notes end at the buttons and share their ground.
      buttonContainerStyle: lowerGround,
      footerContainerStyle: lowerGround,
      Body2Component: (
        <>
          <SellingSheet.SubscriptionProductList
            cardType={option.cardType}
            products={option.products}
            selectedProductId={option.selectedProductId}
            renewsAt={option.renewsAt}
            onChangeItem={(product) => {
              chosen = product;
            }}
          />
          <SubscriptionPolicySection isBottomSheet />
        </>
      ),
      primaryButton: {
        label: option.primaryButtonLabel ?? t('구독하기.t'),
        loading: primaryButtonLoading,
        onPress: () => {
          onPressPrimary?.({ product: chosen });
          return false;
        },
      },
      secondaryButton: {
        label: option.secondaryButtonLabel ?? t('다음에 할게요.t'),
        onPress: () => true,
      },
      onClose,
    });
  };

  return { openSubscriptionBottomSheet };
}

const lowerGround = { backgroundColor: MirvoColor.Gray200 };
