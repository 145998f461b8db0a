import { GalleryView, type GalleryViewProps } from './GalleryView';
import { useLimitToast } from './useLimitToast';

/** As many photos as a profile holds. */
export const SELECTED_ASSET_MAX_COUNT = 6;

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
