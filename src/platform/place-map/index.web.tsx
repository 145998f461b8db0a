import { useState, type Ref } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { buildConfig } from '@/platform/build-config';

import { tilesAround, type Tile } from './tilesAround';
import type { PlaceMapProps } from './types';

const { BASE_URL, IS_LOCAL, MAP_TILES_URL } = buildConfig.secrets;

/** The local server draws a town of its own. */
const localTiles = IS_LOCAL === 'true' && BASE_URL ? `${BASE_URL}/map/{z}/{x}/{y}.svg` : '';
const tilesUrl = MAP_TILES_URL ?? localTiles;

const addressOf = ({ zoom, x, y }: Tile) =>
  tilesUrl.replace('{z}', `${zoom}`).replace('{x}', `${x}`).replace('{y}', `${y}`);

/** A map that stands still, put together from the pictures of a map service. */
export function PlaceMap({ ref, center, span, marker }: PlaceMapProps) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const hasPictures = tilesUrl !== '' && size.width > 0 && size.height > 0;
  const tiles = hasPictures ? tilesAround(center, span, size) : [];
  return (
    <View
      ref={ref as Ref<View>}
      aria-hidden
      style={styles.map}
      onLayout={({ nativeEvent: { layout } }) =>
        setSize({ width: layout.width, height: layout.height })
      }
    >
      {tiles.map((tile) => {
        const uri = addressOf(tile);
        const { left, top, size: side } = tile;
        return (
          <Image
            key={uri}
            source={{ uri }}
            style={[styles.tile, { left, top, width: side, height: side }]}
          />
        );
      })}
      {marker}
    </View>
  );
}

const styles = StyleSheet.create({
  map: {
    position: 'absolute',
    inset: 0,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  tile: { position: 'absolute' },
});
