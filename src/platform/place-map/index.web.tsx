import { useState, type Ref } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { tileAddress } from '@/platform/map/tileAddress';

import { onSeenLayout } from '../seenLayout';
import { tilesAround } from './tilesAround';
import type { PlaceMapProps } from './types';

/** A map that stands still, put together from the pictures of a map service. */
export function PlaceMap({ ref, center, span, marker }: PlaceMapProps) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const hasSize = size.width > 0 && size.height > 0;
  const tiles = hasSize ? tilesAround(center, span, size) : [];
  return (
    <View
      ref={ref as Ref<View>}
      aria-hidden
      style={styles.map}
      onLayout={onSeenLayout(({ width, height }) => setSize({ width, height }))}
    >
      {tiles.map(({ zoom: z, x, y, left, top, size: side }) => (
        <Image
          aria-hidden
          key={`${z}/${x}/${y}`}
          source={{ uri: tileAddress({ x, y, z }) }}
          style={[styles.tile, { left, top, width: side, height: side }]}
        />
      ))}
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
