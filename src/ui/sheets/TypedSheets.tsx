import { useLayoutEffect } from 'react';

import type { StoreSheets } from './storeSheets';
import type { TypedSheets as Openers } from './typedOpeners';
import { useAreaOfActivitySelectBottomSheet } from './typed/useAreaOfActivitySelectBottomSheet';
import { useConsumePointBottomSheet } from './typed/useConsumePointBottomSheet';
import { useExploreTagReviewBottomSheet } from './typed/useExploreTagReviewBottomSheet';
import { useLocationPermissionBottomSheet } from './typed/useLocationPermissionBottomSheet';
import { useNearbyMessageBottomSheet } from './typed/useNearbyMessageBottomSheet';
import { useSendLikeBottomSheet } from './typed/useSendLikeBottomSheet';
import { useSendSpecialLikeBottomSheet } from './typed/useSendSpecialLikeBottomSheet';
import { useTextMenuBottomSheet } from './typed/useTextMenuBottomSheet';

export type TypedSheetsProps = {
  storeSheets: StoreSheets;
  /** Gets the sheets after each drawing, as they speak with the values of the moment. */
  onChange: (sheets: Openers) => void;
};

/** Holds the only instance of each sheet that callers open by name, and draws nothing itself. */
export function TypedSheets({ storeSheets, onChange }: TypedSheetsProps) {
  const sheets: Openers = {
    ...storeSheets,
    ...useTextMenuBottomSheet(),
    ...useLocationPermissionBottomSheet(),
    ...useConsumePointBottomSheet(),
    ...useSendLikeBottomSheet(),
    ...useSendSpecialLikeBottomSheet(),
    ...useNearbyMessageBottomSheet(),
    ...useExploreTagReviewBottomSheet(),
    ...useAreaOfActivitySelectBottomSheet(),
  };
  useLayoutEffect(() => onChange(sheets));
  return null;
}
