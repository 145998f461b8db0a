import type { Ref } from 'react';
import { Platform, StyleSheet } from 'react-native';
import MapView, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';

import { buildConfig } from '@/platform/build-config';

import type { PlaceMapProps } from './types';

/** iOS builds without a key leave Google's library out and have Apple's map. */
const hasGoogle = Platform.OS === 'android' || Boolean(buildConfig.secrets.GOOGLE_MAPS_API_KEY);

/** A map that stands still. */
export const PlaceMap = ({ ref, center, span, marker }: PlaceMapProps) => (
  <MapView
    ref={ref as Ref<MapView>}
    provider={hasGoogle ? PROVIDER_GOOGLE : undefined}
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
