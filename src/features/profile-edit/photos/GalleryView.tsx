import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PickerAsset, SetPickerAssets } from '@/core/photo';
import { onSeenLayout } from '@/platform/seenLayout';

import { Gallery } from './gallery/Gallery';
import { GalleryBottomSheet } from './gallery/GalleryBottomSheet';
import { GalleryHeader } from './gallery/GalleryHeader';
import { isSameAsset, pickAsset } from './gallery/pickAsset';
import { useAlbumModal } from './gallery/useAlbumModal';
import { GallerySelectedAssetList } from './grid/GallerySelectedAssetList';
import { MediaPermission } from './permission/MediaPermission';
import { PermissionFallback } from './permission/PermissionFallback';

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

type LibraryProps = Pick<GalleryViewProps, 'assets' | 'useCancelButton' | 'onCompletedPress'> & {
  isMultiple: boolean;
  onSelectAsset: (photo: PickerAsset) => void;
};

function FullScreenLibrary({
  assets,
  isMultiple,
  useCancelButton,
  onCompletedPress,
  onSelectAsset,
}: LibraryProps) {
  const albums = useAlbumModal();
  return (
    <View style={styles.fill}>
      <MediaPermission fallback={<PermissionFallback containerStyle={styles.fill} />}>
        <GalleryHeader
          useCancelButton={useCancelButton}
          disabledCompletedButton={assets.length === 0}
          onCompletedPress={onCompletedPress}
          onPress={albums.open}
        >
          {albums.title}
        </GalleryHeader>
        <Gallery
          assets={assets}
          album={albums.selectedAlbum}
          isMultiple={isMultiple}
          onSelectAsset={onSelectAsset}
        />
      </MediaPermission>
    </View>
  );
}

/** Picks photos from the device's library. */
export function GalleryView({
  assets,
  setAssets,
  limit,
  onLimitReached,
  useBottomSheet = false,
  useSelectedAssetsView = true,
  listHeader,
  listFooter,
  preventDeleteFirstImage,
  useCancelButton,
  bottomOffset,
  onCompletedPress,
}: GalleryViewProps) {
  const [selectedHeight, setSelectedHeight] = useState(0);

  const handleSelect = (photo: PickerAsset) => {
    const next = pickAsset(assets, photo, limit);
    if (next === 'full') onLimitReached?.(limit);
    else setAssets(next);
  };
  const handleDelete = (asset: PickerAsset) =>
    setAssets((current) => current.filter((other) => !isSameAsset(other, asset)));

  // The sheet can't tell its two positions apart while they are the same.
  const isMeasured = selectedHeight > 0 || !useSelectedAssetsView;
  const library = { assets, isMultiple: limit > 1, useCancelButton, onSelectAsset: handleSelect };
  return (
    <View style={styles.fill}>
      {useSelectedAssetsView && (
        <View
          style={styles.selected}
          onLayout={onSeenLayout(({ height }) => setSelectedHeight(height))}
        >
          {listHeader}
          <GallerySelectedAssetList
            assets={assets}
            preventDeleteFirstImage={preventDeleteFirstImage}
            onDeleteAsset={handleDelete}
            onChangeOrder={setAssets}
          />
          {listFooter}
        </View>
      )}
      {useBottomSheet && isMeasured && (
        <GalleryBottomSheet
          firstSnapPoint={selectedHeight}
          bottomOffset={bottomOffset}
          {...library}
        />
      )}
      {!useBottomSheet && <FullScreenLibrary onCompletedPress={onCompletedPress} {...library} />}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  selected: { gap: 8, paddingVertical: 8 },
});
