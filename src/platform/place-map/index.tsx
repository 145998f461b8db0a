import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { Marker } from 'react-native-maps';

import { mapProvider } from '@/platform/map/mapProvider';

import type { PlaceMapProps } from './types';

/** A map that stands still. */
export const PlaceMap = ({ ref, center, span, marker }: PlaceMapProps) => (
  <MapView
    ref={ref as Ref<MapView>}
    provider={mapProvider}
    region={{ ...center, latitudeDelta: span, longitudeDelta: span }}
    style={StyleSheet.absoluteFill}
    showsCompass={false}
    showsIndoors={false}
    toolbarEnabled={false}
    rotateEnabled={false}
    pitchEnabled={false}
    zoomEnabled={false}
    zoomTapEnabled={false}
    scrollEnabled={false}
    moveOnMarkerPress={false}
  >
    <Marker coordinate={center} anchor={{ x: 0.5, y: 0.5 }} tracksViewChanges={false}>
      {marker}
    </Marker>
  </MapView>
);
