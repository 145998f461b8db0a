import { GalleryView, type GalleryViewProps } from './GalleryView';
import { SELECTED_ASSET_MAX_COUNT } from './grid/buildSelectedAssetList';
import { useLimitToast } from './useLimitToast';

type ProfileImageGalleryProps = Omit<GalleryViewProps, 'limit'> &
  Partial<Pick<GalleryViewProps, 'limit'>>;

/** The photos of a profile, with the device's library in a sheet below them. */
export const ProfileImageGallery = (props: ProfileImageGalleryProps) => (
  <GalleryView
    limit={SELECTED_ASSET_MAX_COUNT}
    useBottomSheet
    onLimitReached={useLimitToast()}
    {...props}
  />
);
