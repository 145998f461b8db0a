import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';

import type { NearbyCell } from '@/core/api/records/match';
import type { Coordinates } from '@/platform/location';
import { MapView, type MapHandle, type MapRegion } from '@/platform/map';
import { MirvoColor } from '@/ui/tokens/colors';

import { NEARBY } from '../measures';
import type { CityRules } from '../state/cityRules';
import type { MapSpan } from '../state/NearbyContext';
import { NearbyMyProfileMarker } from './NearbyMyProfileMarker';
import { NearbyUserGroupMarker } from './NearbyUserGroupMarker';

const FIRST_CAMERA = { delay: 50, duration: 50 };

export type NearbyMapViewHandle = Pick<MapHandle, 'animateToRegion'>;

type RegionHandler = (region: MapRegion, change: { isGesture: boolean }) => void;

type NearbyMapViewProps = Pick<CityRules, 'mapRadius' | 'mapZoomLevel'> & {
  ref?: Ref<NearbyMapViewHandle>;
  mapEnabled: boolean;
  myLocation: Coordinates;
  myDelta: MapSpan;
  zoomRadius: number;
  myLocationHexId?: string;
  selectedHexId?: string;
  nearbyHexList: NearbyCell[];
  onMapLoaded: () => void;
  onRegionChange: RegionHandler;
  onRegionChangeComplete: RegionHandler;
  handleGoToMyLocation: () => void;
  handleUpdateNearbyMessage: () => void;
  handleGoToUserGroup: (cell: NearbyCell) => void;
};

/** The map with the user and the cells around. */
export function NearbyMapView({
  ref,
  mapEnabled,
  myLocation,
  myDelta,
  zoomRadius,
  mapRadius,
  mapZoomLevel,
  myLocationHexId,
  selectedHexId,
  nearbyHexList,
  onMapLoaded,
  onRegionChange,
  onRegionChangeComplete,
  handleGoToMyLocation,
  handleUpdateNearbyMessage,
  handleGoToUserGroup,
}: NearbyMapViewProps) {
  const map = useRef<MapHandle>(null);
  const firstCamera = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(firstCamera.current), []);

  useImperativeHandle(ref, () => ({
    animateToRegion: (region, duration) => map.current?.animateToRegion(region, duration),
  }));

  return (
    <MapView
      ref={map}
      label="동네 지도"
      region={{ ...myLocation, ...myDelta }}
      zoomLevels={mapZoomLevel}
      bottomSpace={NEARBY.bottomSheet.minHeight}
      isMovable={mapEnabled}
      ground={NEARBY.map.color.geometryFill}
      spinnerColor={MirvoColor.MirvoPurple}
      styleRules={NEARBY.map.customStyle.default}
      onReady={() => {
        firstCamera.current = setTimeout(
          () => map.current?.animateToZoom(myLocation, mapZoomLevel.default, FIRST_CAMERA.duration),
          FIRST_CAMERA.delay,
        );
        onMapLoaded();
      }}
      onRegionChange={onRegionChange}
      onRegionChangeComplete={onRegionChangeComplete}
    >
      <NearbyMyProfileMarker
        myLocation={myLocation}
        zoomRadius={zoomRadius}
        mapRadius={mapRadius}
        myLocationHexId={myLocationHexId}
        onPress={handleGoToMyLocation}
        onPressMessageBox={handleUpdateNearbyMessage}
      />
      {nearbyHexList.map((cell) => (
        <NearbyUserGroupMarker
          key={cell.hexId}
          nearbyHexItem={cell}
          selectedHexId={selectedHexId}
          onPress={handleGoToUserGroup}
        />
      ))}
    </MapView>
  );
}
