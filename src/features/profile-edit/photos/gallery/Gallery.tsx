import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, Platform, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import type { PickerAsset } from '@/core/photo';
import { photoLibrary } from '@/platform/photo-library';
import { NextPageFooter } from '@/ui/components/BasicFlatList';
import { loadNextPage } from '@/ui/components/queryState';
import { useTagNotification } from '@/ui/overlays';

import type { GalleryAlbum } from '../library/useAlbums';
import { useMediaLibraryPermissions } from '../library/useMediaLibraryPermissions';
import { usePhoto } from '../library/usePhoto';
import { AddPhotosTile } from './AddPhotosTile';
import { MemoizedPhoto } from './Photo';
import { isSameAsset } from './pickAsset';
import { GalleryEmptyView, GalleryErrorView, GalleryLoadingView } from './statusViews';
import { useErrorReport } from './useErrorReport';

type GalleryProps = {
  /** The selection. */
  assets: PickerAsset[];
  /** All photos without it. */
  album?: GalleryAlbum;
  isMultiple: boolean;
  numColumns?: number;
  contentPaddingBottom?: number;
  onSelectAsset: (photo: PickerAsset) => void;
};

const ADD_PHOTOS = 'add';
const TILE_GAP = 1;
/** Computers have room for more columns than phones. */
const LARGEST_TILE = 160;

/** Keeps photos that take a browser's focus clear of what covers the lower end of the list. */
const keepInSight = (scrollPaddingBottom: number): ViewStyle =>
  Platform.select<object>({ default: {}, web: { scrollPaddingBottom } });

/** The same function for good, so that a pick redraws only the photos whose number changes. */
function useSteadyCallback<Argument>(callback: (argument: Argument) => void) {
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });
  const [steady] = useState(() => (argument: Argument) => latest.current(argument));
  return steady;
}

/** The photos of the device, to pick from. */
export function Gallery({
  assets,
  album,
  isMultiple,
  numColumns: wantedColumns = 4,
  contentPaddingBottom = 0,
  onSelectAsset,
}: GalleryProps) {
  const { t } = useTranslation();
  const { open } = useTagNotification();
  const { bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const numColumns = Math.max(wantedColumns, Math.floor(width / LARGEST_TILE));
  const photos = usePhoto({ album });
  const canAddPhotos = useMediaLibraryPermissions().data?.canAddPhotos === true;
  const handlePress = useSteadyCallback(onSelectAsset);
  useErrorReport(photos.error, 'gallery/Gallery');
  useAppForegroundBackground({ onForeground: () => void photos.refetch() });

  if (photos.isPending)
    return <GalleryLoadingView variant="inline" containerStyle={styles.status} />;
  if (photos.isLoadingError)
    return <GalleryErrorView variant="inline" containerStyle={styles.status} />;

  const handleAdd = async () => {
    const { areAllReadable } = await photoLibrary.addPhotos();
    if (!areAllReadable) open({ type: 'negative', message: t('다른 이미지를 사용해주세요.t') });
  };
  const found = photos.data ?? [];
  const offset = canAddPhotos ? 1 : 0;

  return (
    <FlatList
      // A list can't change its columns.
      key={numColumns}
      data={canAddPhotos ? [ADD_PHOTOS, ...found] : found}
      numColumns={numColumns}
      keyExtractor={(item) => (typeof item === 'string' ? item : item.id)}
      renderItem={({ item, index }) =>
        typeof item === 'string' ? (
          <AddPhotosTile numColumns={numColumns} onPress={handleAdd} />
        ) : (
          <MemoizedPhoto
            item={item}
            number={index + 1 - offset}
            numColumns={numColumns}
            index={assets.findIndex((asset) => isSameAsset(asset, item))}
            isMultiple={isMultiple}
            onPress={handlePress}
          />
        )
      }
      initialNumToRender={20}
      style={keepInSight(contentPaddingBottom)}
      columnWrapperStyle={{ gap: TILE_GAP }}
      contentContainerStyle={{ gap: TILE_GAP, paddingBottom: bottom + contentPaddingBottom }}
      ListEmptyComponent={<GalleryEmptyView variant="inline" containerStyle={styles.status} />}
      ListFooterComponent={
        canAddPhotos && found.length === 0 ? (
          <GalleryEmptyView variant="inline" containerStyle={styles.status} />
        ) : (
          <NextPageFooter query={photos} />
        )
      }
      onEndReachedThreshold={0.5}
      onEndReached={() => loadNextPage(photos)}
    />
  );
}

const styles = StyleSheet.create({ status: { height: 400 } });
