import BottomSheet, { type BottomSheetHandleProps } from '@gorhom/bottom-sheet';
import { createContext, useContext, useRef, useState } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { PickerAsset } from '@/core/photo';
import { onSeenLayout } from '@/platform/seenLayout';
import { Touchable } from '@/ui/components/Touchable';
import { SheetBackground } from '@/ui/sheets/SheetBackground';
import { useKeptPosition } from '@/ui/sheets/useKeptPosition';
import { MirvoColor } from '@/ui/tokens/colors';
import { Size } from '@/ui/tokens/sizes';

import { MediaPermission } from '../permission/MediaPermission';
import { PermissionFallback } from '../permission/PermissionFallback';
import { Gallery } from './Gallery';
import { GalleryHeader } from './GalleryHeader';
import { useAlbumModal } from './useAlbumModal';

const LOWER = 0;
const UPPER = 1;

type GalleryBottomSheetProps = {
  /** The height of what the sheet leaves free at its lower position. */
  firstSnapPoint: number;
  assets: PickerAsset[];
  isMultiple: boolean;
  useCancelButton?: boolean;
  /** What covers the lower end of the sheet, in points. */
  bottomOffset?: number;
  onSelectAsset: (photo: PickerAsset) => void;
};

type Header = {
  title: string;
  isOpen: boolean;
  isReady: boolean;
  useCancelButton: boolean;
  openAlbums: () => void;
  toggle: () => void;
};

/** The sheet takes its handle as a component type, which reads here what to draw. */
const HeaderContext = createContext<Header | undefined>(undefined);

/** The only part by which the sheet can be dragged; its bar also moves it when pressed. */
function SheetHandle(_: BottomSheetHandleProps) {
  const { t } = useTranslation();
  const header = useContext(HeaderContext);
  if (!header) return null;
  return (
    <View style={styles.handle}>
      <GalleryHeader
        isOpen={header.isOpen}
        useCancelButton={header.useCancelButton}
        onPress={header.openAlbums}
      >
        {header.title}
      </GalleryHeader>
      <Touchable
        label={header.isOpen ? t('갤러리 내리기.t') : t('갤러리 올리기.t')}
        disabled={!header.isReady}
        style={styles.grip}
        onPress={header.toggle}
      >
        <View style={styles.bar} />
      </Touchable>
    </View>
  );
}

/** The device's photos: over the chosen ones at first, below them once pulled down. */
export function GalleryBottomSheet({
  firstSnapPoint,
  assets,
  isMultiple,
  useCancelButton = false,
  bottomOffset = 0,
  onSelectAsset,
}: GalleryBottomSheetProps) {
  const sheet = useRef<BottomSheet>(null);
  const [height, setHeight] = useState(0);
  const albums = useAlbumModal();
  // The sheet tells its position once it has measured itself; before that it can't be moved.
  const [position, setPosition] = useState<number>();
  const isOpen = position !== LOWER;
  const place = useKeptPosition({ sheet, first: UPPER, onChange: setPosition });

  const header: Header = {
    title: albums.title,
    isOpen,
    isReady: position !== undefined,
    useCancelButton,
    openAlbums: albums.open,
    toggle: () => sheet.current?.snapToIndex(isOpen ? LOWER : UPPER),
  };
  const lowerHeight = Math.max(height - firstSnapPoint, Size.Navigation.HeaderHeight);

  return (
    <HeaderContext value={header}>
      <View
        style={[styles.room, clipped, place.isLost && styles.lost]}
        onLayout={(event) => {
          place.measureRoom(event);
          onSeenLayout((layout) => setHeight(layout.height))(event);
        }}
      >
        {height > 0 && (
          <BottomSheet
            ref={sheet}
            index={UPPER}
            snapPoints={[lowerHeight, '100%']}
            enableDynamicSizing={false}
            enableContentPanningGesture={false}
            enablePanDownToClose={false}
            enableOverDrag={false}
            handleComponent={SheetHandle}
            // Leaves the cutting to the room around it.
            detached
            backgroundComponent={SheetBackground}
            backgroundStyle={styles.background}
            accessible={false}
            accessibilityRole={null}
            accessibilityLabel={null}
            onChange={place.handleChange}
          >
            {place.watch}
            <MediaPermission fallback={<PermissionFallback containerStyle={styles.fallback} />}>
              <Gallery
                assets={assets}
                album={albums.selectedAlbum}
                isMultiple={isMultiple}
                contentPaddingBottom={isOpen ? bottomOffset : firstSnapPoint + bottomOffset}
                onSelectAsset={onSelectAsset}
              />
            </MediaPermission>
          </BottomSheet>
        )}
      </View>
    </HeaderContext>
  );
}

/** Browsers scroll what is only hidden to whatever takes the focus, and with it the whole sheet. */
const clipped: ViewStyle = Platform.select<object>({
  default: { overflow: 'hidden' },
  web: { overflow: 'clip' },
});

const styles = StyleSheet.create({
  room: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  lost: { opacity: 0 },
  background: {
    borderRadius: 12,
    backgroundColor: MirvoColor.White,
    boxShadow: '0px -2px 12px rgba(0, 0, 0, 0.08)',
  },
  handle: { paddingTop: 4 },
  grip: { position: 'absolute', top: 0, alignSelf: 'center', padding: 8 },
  bar: { width: 40, height: 4, borderRadius: 2, backgroundColor: MirvoColor.Gray300 },
  fallback: { marginTop: 100 },
});
