import type * as Leaflet from 'leaflet';

import type { Coordinates } from '@/platform/location';

import type { MapRegion } from './types';

export type Library = typeof Leaflet;

/**
 * What a map needs of the package's own style sheet, which would else be part of the first page. Tiles
 * overlap a little, so that the ground doesn't shine through between two of them.
 */
const RULES = `
.leaflet-pane, .leaflet-tile, .leaflet-marker-icon, .leaflet-tile-container, .leaflet-pane > svg { position: absolute; left: 0; top: 0; }
.leaflet-container { overflow: clip; isolation: isolate; cursor: grab; touch-action: none; }
.leaflet-dragging .leaflet-container, .leaflet-dragging .leaflet-marker-icon { cursor: grabbing; }
.leaflet-tile, .leaflet-pane > svg { pointer-events: none; user-select: none; max-width: none; }
.leaflet-tile { width: 257px !important; height: 257px !important; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-overlay-pane { z-index: 400; }
.leaflet-marker-pane { z-index: 600; }
.leaflet-interactive { cursor: pointer; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-pane > svg.leaflet-zoom-animated { will-change: transform; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
`;
const STYLE_ID = 'map-style';

/** After a lost connection the map still comes once there is one again. */
const RETRY_MS = 3000;

export async function loadLibrary(isWanted: () => boolean): Promise<Library | undefined> {
  while (isWanted()) {
    try {
      const { default: library } = await import('leaflet');
      if (!document.getElementById(STYLE_ID)) {
        const style = document.createElement('style');
        style.id = STYLE_ID;
        style.textContent = RULES;
        document.head.append(style);
      }
      return library;
    } catch {
      await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    }
  }
  return undefined;
}

/**
 * The map reaches beyond the upper edge of its frame by as much as is covered at the lower one, so that
 * its own middle is that of the part in sight.
 */
export function readRegion(map: Leaflet.Map, bottomSpace: number): MapRegion {
  const { x: width, y: height } = map.getSize();
  const visibleHeight = height - 2 * bottomSpace;
  const { lat, lng } = map.getCenter();
  const latitudeAt = (y: number) => map.containerPointToLatLng([0, y]).lat;
  return {
    latitude: lat,
    longitude: lng,
    latitudeDelta:
      latitudeAt((height - visibleHeight) / 2) - latitudeAt((height + visibleHeight) / 2),
    // The rest of a computer's wide window would make it seem that the user has zoomed out.
    longitudeDelta: (360 * Math.min(width, visibleHeight)) / (256 * 2 ** map.getZoom()),
  };
}

/** The zoom at which the whole region is in sight, within the map's limits; while it is hidden, the present one. */
export function zoomFor(
  map: Leaflet.Map,
  library: Library,
  { latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion,
  bottomSpace: number,
): number {
  const bounds = library.latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );
  const zoom = map.getBoundsZoom(bounds, false, library.point(0, 2 * bottomSpace));
  return Number.isFinite(zoom) ? zoom : map.getZoom();
}

export const toLatLng = ({ latitude, longitude }: Coordinates): [number, number] => [
  latitude,
  longitude,
];
