import type { PickerAsset } from '@/core/photo';

/** As many photos as a profile holds. */
export const SELECTED_ASSET_MAX_COUNT = 6;

export type SelectedAssetSlot = {
  asset?: PickerAsset;
  key: string;
  disabledDrag: boolean;
  /** Keeps its place: no photo moves into it. */
  disabledReSorted: boolean;
};

/** One slot for each photo that a profile can have, whether or not it has it. */
export const buildSelectedAssetList = (
  assets: readonly PickerAsset[],
  disabledDragAll = false,
): SelectedAssetSlot[] =>
  Array.from({ length: SELECTED_ASSET_MAX_COUNT }, (_, position) => {
    const asset = assets[position];
    return {
      asset,
      key: `${asset?.filename ?? ''}_${position}`,
      disabledDrag: disabledDragAll || !asset,
      disabledReSorted: !asset,
    };
  });
