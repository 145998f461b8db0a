import type { ReactNode, Ref } from 'react';
import type { Animated } from 'react-native';

import type { Coordinates } from '@/platform/location';

/** The part of the world that a map shows, by its middle and its height and width in degrees. */
export type MapRegion = Coordinates & { latitudeDelta: number; longitudeDelta: number };

/** In the form of the Google maps style. */
export type MapStyleRule = {
  featureType?: string;
  elementType?: string;
  stylers: Record<string, string>[];
};

export type MapHandle = {
  animateToRegion: (region: MapRegion, durationMs: number) => void;
  animateToZoom: (center: Coordinates, zoom: number, durationMs: number) => void;
};

type RegionChange = (region: MapRegion, change: { isGesture: boolean }) => void;

export type MapViewProps = {
  ref?: Ref<MapHandle>;
  /** What a screen reader calls the map. */
  label: string;
  /** The map goes there whenever this changes; in between it moves freely. */
  region: MapRegion;
  zoomLevels: { min: number; max: number };
  /** Points at the bottom that something covers: the middle of the map is that of the rest. */
  bottomSpace: number;
  isMovable: boolean;
  ground: string;
  spinnerColor: string;
  styleRules: MapStyleRule[];
  onReady: () => void;
  onRegionChange: RegionChange;
  onRegionChangeComplete: RegionChange;
  children: ReactNode;
};

export type MapMarkerProps = {
  coordinate: Coordinates;
  /** The point of the marker that stands on the coordinate, as parts of its width and height. */
  anchor?: { x: number; y: number };
  label: string;
  opacity?: Animated.Value;
  /** Phones show a marker as a picture, which they take anew as long as this is true. */
  tracksViewChanges: boolean;
  onPress: () => void;
  children: ReactNode;
};

export type MapCircleProps = {
  center: Coordinates;
  /** In metres. */
  radius: number;
  color: string;
};
