import { translate } from '@/core/i18n';
import type { BottomSheetOperations } from '@/ui/sheets';
import { MirvoColor } from '@/ui/tokens/colors';

import { buildSubscriptionBottomSheetOption } from '../core/buildSubscriptionBottomSheetOption';
import type { PurchaseContext } from '../core/PurchaseProvider';
import type { SubscriptionProduct } from '../core/types';
import { SubscriptionPolicySection } from './cards/SubscriptionPolicySection';
import { PlanSheetBody } from './PlanSheetBody';

type PlanQuestion = {
  /** Why a plan is offered. */
  type: string;
  subscription: PurchaseContext['subscription'];
  /** The store is at work: nothing can be pressed. */
  primaryButtonLoading?: boolean;
};

/** Sells monthly plans. The sheet stays for whoever goes on with the choice. */
export const askForPlan = (
  sheets: Pick<BottomSheetOperations, 'ask'>,
  { type, subscription, primaryButtonLoading }: PlanQuestion,
) =>
  sheets.ask<{ action: 'primary'; value: { product: SubscriptionProduct | null } }>((choose) => {
    const option = buildSubscriptionBottomSheetOption({ type, subscription, t: translate });
    let chosen: SubscriptionProduct | null = null;
    return {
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
          <PlanSheetBody
            type={type}
            subscription={subscription}
            onChangeItem={(product) => {
              chosen = product;
            }}
          />
          <SubscriptionPolicySection isBottomSheet />
        </>
      ),
      primaryButton: {
        label: option.primaryButtonLabel ?? translate('구독하기.t'),
        loading: primaryButtonLoading,
        onPress: () => {
          choose({ action: 'primary', value: { product: chosen } });
          return false;
        },
      },
      secondaryButton: {
        label: option.secondaryButtonLabel ?? translate('다음에 할게요.t'),
        onPress: () => true,
      },
    };
  });

const lowerGround = { backgroundColor: MirvoColor.Gray200 };
