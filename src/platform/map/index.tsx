import { useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import NativeMap, { Circle, MarkerAnimated, PROVIDER_GOOGLE } from 'react-native-maps';

import { buildConfig } from '@/platform/build-config';

import type { MapCircleProps, MapMarkerProps, MapViewProps } from './types';

/** iOS builds without a key leave Google's library out and have Apple's map. */
const hasGoogle = Platform.OS === 'android' || Boolean(buildConfig.secrets.GOOGLE_MAPS_API_KEY);

/** A map that the user moves. */
export function MapView({
  ref,
  label,
  region,
  zoomLevels,
  bottomSpace,
  isMovable,
  ground,
  spinnerColor,
  styleRules,
  onReady,
  onRegionChange,
  onRegionChangeComplete,
  children,
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  /** Apple's map doesn't tell who has moved it. */
  const isDragged = useRef(false);

  useImperativeHandle(ref, () => ({
    animateToRegion: (target, duration) => map.current?.animateToRegion(target, duration),
    animateToZoom: (center, zoom, duration) =>
      map.current?.animateCamera({ center, zoom }, { duration }),
  }));

  return (
    <NativeMap
      ref={map}
      provider={hasGoogle ? PROVIDER_GOOGLE : undefined}
      accessibilityLabel={label}
      style={StyleSheet.absoluteFill}
      region={region}
      minZoomLevel={zoomLevels.min}
      maxZoomLevel={zoomLevels.max}
      mapPadding={{ top: 0, left: 0, right: 0, bottom: bottomSpace }}
      customMapStyle={styleRules}
      loadingEnabled
      loadingIndicatorColor={spinnerColor}
      loadingBackgroundColor={ground}
      showsCompass={false}
      showsIndoors={false}
      toolbarEnabled={false}
      rotateEnabled={false}
      pitchEnabled={false}
      moveOnMarkerPress={false}
      scrollEnabled={isMovable}
      zoomEnabled={isMovable}
      onMapReady={onReady}
      onPanDrag={
        hasGoogle
          ? undefined
          : () => {
              isDragged.current = true;
            }
      }
      onRegionChange={(next, { isGesture = isDragged.current }) =>
        onRegionChange(next, { isGesture })
      }
      onRegionChangeComplete={(next, { isGesture = isDragged.current }) => {
        isDragged.current = false;
        onRegionChangeComplete(next, { isGesture });
      }}
    >
      {children}
    </NativeMap>
  );
}

export const MapMarker = ({
  coordinate,
  anchor = { x: 0.5, y: 0.5 },
  label,
  opacity,
  tracksViewChanges,
  onPress,
  children,
}: MapMarkerProps) => (
  <MarkerAnimated
    coordinate={coordinate}
    anchor={anchor}
    accessibilityLabel={label}
    opacity={opacity}
    tracksViewChanges={tracksViewChanges}
    onPress={onPress}
  >
    {children}
  </MarkerAnimated>
);

export const MapCircle = ({ center, radius, color }: MapCircleProps) => (
  <Circle center={center} radius={radius} fillColor={color} strokeWidth={0} />
);

export type { MapHandle, MapRegion, MapStyleRule } from './types';
