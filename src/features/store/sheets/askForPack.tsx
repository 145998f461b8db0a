import type { ReactElement } from 'react';

import { personHeader, SparkBadge } from '@/people/sheets/personHeader';
import { BottomSheetSlotPosition, type BottomSheetOperations } from '@/ui/sheets';

import type { ConsumableProduct } from '../core/types';
import { PurchaseSheetBody } from './PurchaseSheetBody';

type PackQuestion = {
  title?: string;
  description?: string;
  primaryButtonLabel?: string;
  /** The store is at work: nothing can be pressed. */
  primaryButtonLoading?: boolean;
  secondaryButtonLabel?: string;
  purchase?: { position: BottomSheetSlotPosition };
  profile?: { imageUrl?: string; nickname: string; position: BottomSheetSlotPosition };
  customHeaderComponent?: ReactElement;
  subscriptionType?: 'send_like' | 'unlock_profile';
  context?: string;
};

type PackChoice =
  /** Without a product in a sheet that replaced another one and wasn't touched. */
  | { action: 'primary'; value: ConsumableProduct | null }
  | { action: 'subscription'; value?: undefined };

/** Sells points in the middle of a paid action. The sheet stays for whoever goes on with the choice. */
export const askForPack = (
  sheets: Pick<BottomSheetOperations, 'ask'>,
  { profile, purchase, primaryButtonLabel, secondaryButtonLabel, ...question }: PackQuestion,
) =>
  sheets.ask<PackChoice>((choose) => {
    let chosen: ConsumableProduct | null = null;
    return {
      title: question.title,
      description: question.description,
      costs: true,
      primaryButton:
        primaryButtonLabel === undefined
          ? undefined
          : {
              label: primaryButtonLabel,
              loading: question.primaryButtonLoading,
              onPress: () => {
                choose({ action: 'primary', value: chosen });
                return false;
              },
            },
      secondaryButton:
        secondaryButtonLabel === undefined
          ? undefined
          : { label: secondaryButtonLabel, onPress: () => true },
      ...(profile
        ? {
            [BottomSheetSlotPosition[profile.position]]: personHeader(
              profile,
              undefined,
              question.context === 'send_special_like' ? <SparkBadge /> : undefined,
            ),
          }
        : { HeaderComponent: question.customHeaderComponent }),
      ...(purchase && {
        [BottomSheetSlotPosition[purchase.position]]: (
          <PurchaseSheetBody
            subscriptionType={question.subscriptionType}
            onChangeItem={(product) => {
              chosen = product;
            }}
            onPressSubscription={() => choose({ action: 'subscription' })}
          />
        ),
      }),
    };
  });
