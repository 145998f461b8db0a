import type { ReactNode } from 'react';

import type { PickerAsset, SetPickerAssets } from '@/core/photo';

export type GalleryViewProps = {
  assets: PickerAsset[];
  setAssets: SetPickerAssets;
  /** The largest number of photos; above 1 several can be picked. */
  limit: number;
  /** A pick would have gone beyond the limit. */
  onLimitReached?: (limit: number) => void;
  /** The chosen photos stand above, the library in a sheet below them. */
  useBottomSheet?: boolean;
  useSelectedAssetsView?: boolean;
  /** Above and below the chosen photos. */
  listHeader?: ReactNode;
  listFooter?: ReactNode;
  /** The first photo can be moved and cropped, but not taken away. */
  preventDeleteFirstImage?: boolean;
  useCancelButton?: boolean;
  /** What covers the lower end of the sheet, in points. */
  bottomOffset?: number;
  /** Full screen only: the button that ends picking. */
  onCompletedPress?: () => void;
};

/** Picks photos from the device's library. */
export const GalleryView = ({ listHeader, listFooter }: GalleryViewProps) => (
  <>
    {listHeader}
    {listFooter}
  </>
);
