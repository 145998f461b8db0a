import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import NativeMap, { Circle, MarkerAnimated } from 'react-native-maps';

import { hasGoogle, mapProvider } from './mapProvider';
import type { MapCircleProps, MapMarkerProps, MapViewProps } from './types';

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
  const isDragged = useRef(false);
  /** Apple's map says "no" whoever has moved it. */
  const changeOf = (isGesture = false) => ({
    isGesture: hasGoogle ? isGesture : isDragged.current,
  });

  useImperativeHandle(ref, () => ({
    animateToRegion: (target, duration) => map.current?.animateToRegion(target, duration),
    animateToZoom: (center, zoom, duration) =>
      map.current?.animateCamera({ center, zoom }, { duration }),
  }));

  return (
    <NativeMap
      ref={map}
      provider={mapProvider}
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
      onRegionChange={(next, { isGesture }) => onRegionChange(next, changeOf(isGesture))}
      onRegionChangeComplete={(next, { isGesture }) => {
        const change = changeOf(isGesture);
        isDragged.current = false;
        onRegionChangeComplete(next, change);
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
    {/* Else Android hands the parts to the marker one by one, which loses some when they change. */}
    <View collapsable={false}>{children}</View>
  </MarkerAnimated>
);

export const MapCircle = ({ center, radius, color }: MapCircleProps) => (
  <Circle center={center} radius={radius} fillColor={color} strokeWidth={0} />
);

export type { MapHandle, MapRegion, MapStyleRule } from './types';
