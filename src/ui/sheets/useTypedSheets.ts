import type { StoreSheets } from './storeSheets';
import { useAreaOfActivitySelectBottomSheet } from './typed/useAreaOfActivitySelectBottomSheet';
import { useBlockBottomSheet } from './typed/useBlockBottomSheet';
import { useConsumePointBottomSheet } from './typed/useConsumePointBottomSheet';
import { useDeleteAccountBottomSheet } from './typed/useDeleteAccountBottomSheet';
import { useExploreTagReviewBottomSheet } from './typed/useExploreTagReviewBottomSheet';
import { useLocationPermissionBottomSheet } from './typed/useLocationPermissionBottomSheet';
import { useNearbyMessageBottomSheet } from './typed/useNearbyMessageBottomSheet';
import { useReportBottomSheet } from './typed/useReportBottomSheet';
import { useSendLikeBottomSheet } from './typed/useSendLikeBottomSheet';
import { useSendSpecialLikeBottomSheet } from './typed/useSendSpecialLikeBottomSheet';
import { useTextMenuBottomSheet } from './typed/useTextMenuBottomSheet';
import type { TypedSheets } from './typedOpeners';

/** The only instance of each sheet that callers open by name. */
export const useTypedSheets = (storeSheets: StoreSheets): TypedSheets => ({
  ...storeSheets,
  ...useReportBottomSheet(),
  ...useTextMenuBottomSheet(),
  ...useLocationPermissionBottomSheet(),
  ...useDeleteAccountBottomSheet(),
  ...useBlockBottomSheet(),
  ...useConsumePointBottomSheet(),
  ...useSendLikeBottomSheet(),
  ...useSendSpecialLikeBottomSheet(),
  ...useNearbyMessageBottomSheet(),
  ...useExploreTagReviewBottomSheet(),
  ...useAreaOfActivitySelectBottomSheet(),
});
