import type { ConsumableProduct, SubscriptionProduct } from '@/core/store/products';
import type { TagReviewValue } from '@/ui/components/ExploreTagReviewComponent';

import type { OpenSheet, SheetController } from './sheetController';
import type { StoreSheets } from './storeSheets';
import type { AreaOfActivitySelectOptions } from './typed/useAreaOfActivitySelectBottomSheet';
import type { ConsumePointOptions } from './typed/useConsumePointBottomSheet';
import type { ExploreTagReviewOptions } from './typed/useExploreTagReviewBottomSheet';
import type { LocationPermissionOptions } from './typed/useLocationPermissionBottomSheet';
import type { NearbyMessageOptions } from './typed/useNearbyMessageBottomSheet';
import type { SendLikeOptions } from './typed/useSendLikeBottomSheet';
import type { SendSpecialLikeOptions } from './typed/useSendSpecialLikeBottomSheet';
import type { TextMenuOptions } from './typed/useTextMenuBottomSheet';

export type TypedSheets = StoreSheets & {
  openTextMenuBottomSheet: OpenSheet<TextMenuOptions>;
  openLocationPermissionBottomSheet: OpenSheet<LocationPermissionOptions>;
  openConsumePointBottomSheet: OpenSheet<ConsumePointOptions>;
  openSendLikeBottomSheet: OpenSheet<SendLikeOptions>;
  openSendSpecialLikeBottomSheet: OpenSheet<SendSpecialLikeOptions>;
  openNearbyMessageBottomSheet: OpenSheet<NearbyMessageOptions>;
  openExploreTagReviewBottomSheet: OpenSheet<ExploreTagReviewOptions>;
  openAreaOfActivitySelectBottomSheet: OpenSheet<AreaOfActivitySelectOptions>;
};

type Choose<Choice> = (choice: Choice) => void;
type Primary<Value = undefined> = { action: 'primary'; value: Value };
type Plain<Action extends string> = { action: Action; value?: undefined };

/** Opens every typed sheet by name, and gives the choice made in it where a flow waits for one. */
export const createTypedOpeners = ({ host, typed }: SheetController, sheets: TypedSheets) => ({
  openTextMenu: (options: TextMenuOptions) => sheets.openTextMenuBottomSheet(options, host),
  openLocationPermission: (options: LocationPermissionOptions = {}) =>
    sheets.openLocationPermissionBottomSheet(options, host),

  openConsumePoint: typed(
    sheets.openConsumePointBottomSheet,
    (choose: Choose<Plain<'primary'>>) => ({
      onPrimaryAction: () => choose({ action: 'primary' }),
    }),
  ),
  openSendLike: typed(
    sheets.openSendLikeBottomSheet,
    (choose: Choose<Plain<'send-like' | 'special-like'>>) => ({
      onPressSendLike: () => choose({ action: 'send-like' }),
      onPressSpecialLike: () => choose({ action: 'special-like' }),
    }),
  ),
  openSendSpecialLike: typed(
    sheets.openSendSpecialLikeBottomSheet,
    (choose: Choose<{ action: 'send-special-like'; value: { message: string } }>) => ({
      onPressSendSpecialLike: (message) =>
        choose({ action: 'send-special-like', value: { message } }),
    }),
  ),
  openPurchase: typed(
    sheets.openPurchaseBottomSheet,
    (choose: Choose<Primary<ConsumableProduct | null> | Plain<'subscription'>>) => ({
      onPressPrimary: ({ value }) => choose({ action: 'primary', value }),
      onPressSubscription: () => choose({ action: 'subscription' }),
    }),
  ),
  openSubscription: typed(
    sheets.openSubscriptionBottomSheet,
    (choose: Choose<Primary<{ product: SubscriptionProduct | null }>>) => ({
      onPressPrimary: ({ product }) => choose({ action: 'primary', value: { product } }),
    }),
  ),
  openNearbyMessage: typed(
    sheets.openNearbyMessageBottomSheet,
    (choose: Choose<Primary<{ message: string }>>) => ({
      onPrimaryAction: (value) => choose({ action: 'primary', value }),
    }),
  ),
  openExploreTagReview: typed(
    sheets.openExploreTagReviewBottomSheet,
    (choose: Choose<Primary<TagReviewValue>>) => ({
      onPrimaryAction: (value) => choose({ action: 'primary', value }),
    }),
  ),
  openAreaOfActivitySelect: typed(
    sheets.openAreaOfActivitySelectBottomSheet,
    (choose: Choose<Primary<string>>) => ({
      onPrimaryAction: (value) => choose({ action: 'primary', value }),
    }),
  ),
});

export type TypedOpeners = ReturnType<typeof createTypedOpeners>;
