import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useModal } from '@/ui/overlays';
import { MirvoColor } from '@/ui/tokens/colors';
import { Size } from '@/ui/tokens/sizes';

import type { GalleryAlbum } from '../library/useAlbums';
import { AlbumSelector } from './AlbumSelector';
import { AlbumTopNavigation } from './AlbumTopNavigation';

/** The list of albums over the whole screen, and the album that was chosen there. */
export function useAlbumModal({ onChange }: { onChange?: (album: GalleryAlbum) => void } = {}) {
  const { t } = useTranslation();
  const modal = useModal();
  const [selectedAlbum, setSelectedAlbum] = useState<GalleryAlbum>();
  const title = selectedAlbum?.title ?? t('갤러리.t');
  const close = () => modal.close?.();

  const choose = (album: GalleryAlbum) => {
    onChange?.(album);
    setSelectedAlbum(album);
    close();
  };

  const open = () =>
    modal.open?.({
      size: 'Full',
      radius: 0,
      animation: 'slide',
      content: (
        <View style={styles.page}>
          <AlbumTopNavigation title={title} onPress={close} />
          <AlbumSelector style={styles.list} onChange={choose} />
        </View>
      ),
    });

  return { selectedAlbum, title, open, close, setSelectedAlbum };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: MirvoColor.White },
  list: { paddingBottom: Size.Navigation.HeaderHeight },
});
