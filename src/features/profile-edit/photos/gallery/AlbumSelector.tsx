import { FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { FadingPhoto } from '../grid/FadingPhoto';
import { useAlbums, type GalleryAlbum } from '../library/useAlbums';
import { GalleryEmptyView, GalleryErrorView, GalleryLoadingView } from './statusViews';
import { useErrorReport } from './useErrorReport';

type AlbumSelectorProps = {
  onChange: (album: GalleryAlbum) => void;
  /** Of the list's content. */
  style?: StyleProp<ViewStyle>;
};

export function AlbumSelector({ onChange, style }: AlbumSelectorProps) {
  const { data: albums, isLoading, isLoadingError, error } = useAlbums();
  useErrorReport(error, 'gallery/AlbumSelector');

  if (isLoading) return <GalleryLoadingView bottomOffset={2} />;
  if (isLoadingError) return <GalleryErrorView bottomOffset={2} />;
  if (!albums || albums.length === 0) return <GalleryEmptyView bottomOffset={2} />;

  return (
    <FlatList
      data={albums}
      keyExtractor={({ id }) => id}
      initialNumToRender={30}
      contentContainerStyle={[styles.list, style]}
      renderItem={({ item: album }) => (
        <Touchable
          label={`${album.title}, ${album.assetCount}`}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          onPress={() => onChange(album)}
        >
          <FadingPhoto source={album.preview} width={80} height={80} style={styles.preview} />
          <View style={styles.texts}>
            <Typography variant="bigBody3M" numberOfLines={2}>
              {album.title}
            </Typography>
            <Typography variant="body3M" color="black-op-40">
              {album.assetCount}
            </Typography>
          </View>
        </Touchable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 4,
    paddingHorizontal: 16,
  },
  pressed: { opacity: 0.6 },
  preview: { borderWidth: 1, borderColor: MirvoColor.Gray200 },
  texts: { flexShrink: 1 },
});
