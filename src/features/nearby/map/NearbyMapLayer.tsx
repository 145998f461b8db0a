import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import type { NearbyCell } from '@/core/api/records/match';
import { getDistance } from '@/core/getDistance';
import type { Coordinates } from '@/platform/location';
import type { MapRegion } from '@/platform/map';
import { onSeenLayout } from '@/platform/seenLayout';
import { haptic } from '@/ui/haptics';

import type { HexListLoadingType } from '../data/useNearbyHexList';
import { NEARBY } from '../measures';
import { useNearby } from '../state/NearbyContext';
import { NearbyMapPin } from './NearbyMapPin';
import { NearbyMapToast, type MapToastOption, type NearbyMapToastHandle } from './NearbyMapToast';
import { NearbyMapView, type NearbyMapViewHandle } from './NearbyMapView';
import { NearbyPinLoadingAnimation } from './NearbyPinLoadingAnimation';
import { NearbyWaveLoadingAnimation } from './NearbyWaveLoadingAnimation';

const START_DELAY = 100;
const MOVE_MS = 500;
const SPRING_BACK_MS = 250;
/** How long the map stands still after it had to be brought back. */
const LOCK_MS = 500;

export type NearbyMapLayerHandle = {
  /** False when the place is too far away to go there. */
  animateToSelectedRegion: (target: MapRegion & { duration?: number }) => boolean;
  openToast: (option: MapToastOption) => void;
};

type NearbyMapLayerProps = {
  ref?: Ref<NearbyMapLayerHandle>;
  hexListLoadingType?: HexListLoadingType;
  myLocationHexId?: string;
  selectedHexId?: string;
  nearbyHexList: NearbyCell[];
  loadingUserProfileImages: { uri: string }[];
  isLoadingHexList: boolean;
  triggerNearbyHexListApi: () => void;
  handleGoToMyLocation: () => void;
  handleUpdateNearbyMessage: () => void;
  handleGoToUserGroup: (cell: NearbyCell) => void;
};

/** Timers that end with their component. */
function useTimers() {
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => {
    const running = timers.current;
    return () => running.forEach(clearTimeout);
  }, []);
  return (run: () => void, delay: number) => {
    timers.current.add(setTimeout(run, delay));
  };
}

/** The map with all that belongs to its middle; it goes no farther than the user may look. */
export function NearbyMapLayer({
  ref,
  hexListLoadingType,
  myLocationHexId,
  selectedHexId,
  nearbyHexList,
  loadingUserProfileImages,
  isLoadingHexList,
  triggerNearbyHexListApi,
  handleGoToMyLocation,
  handleUpdateNearbyMessage,
  handleGoToUserGroup,
}: NearbyMapLayerProps) {
  const {
    myLocation,
    myDelta,
    mapLocation,
    mapDelta,
    maxSearchRadius,
    mapRadius,
    mapZoomLevel,
    zoomRadius,
    updateMapLocation,
    updatePinMoving,
  } = useNearby();
  const map = useRef<NearbyMapViewHandle>(null);
  const toast = useRef<NearbyMapToastHandle>(null);
  const [mapEnabled, setMapEnabled] = useState(true);
  const [height, setHeight] = useState(0);
  const runLater = useTimers();
  const topOffset = (height - NEARBY.bottomSheet.minHeight) / 2;

  const refuseFarPlace = ({ latitude, longitude }: Coordinates) => {
    const distance = getDistance(myLocation.latitude, myLocation.longitude, latitude, longitude);
    if (distance <= maxSearchRadius) return false;
    toast.current?.open({ message: '현재 위치에서 너무 먼 동네에요' });
    haptic('notificationError');
    return true;
  };

  useImperativeHandle(ref, () => ({
    animateToSelectedRegion({ duration = MOVE_MS, ...region }) {
      if (refuseFarPlace(region)) return false;
      updatePinMoving(true);
      map.current?.animateToRegion(region, duration);
      runLater(() => {
        updateMapLocation(region);
        // A map that was there already reports no end of its way.
        updatePinMoving(false);
      }, duration);
      return true;
    },
    openToast: (option) => toast.current?.open(option),
  }));

  const handleRegionChangeComplete = (region: MapRegion, { isGesture }: { isGesture: boolean }) => {
    updatePinMoving(false);
    if (!isGesture) return;
    if (!refuseFarPlace(region)) {
      updateMapLocation(region);
      return;
    }
    setMapEnabled(false);
    runLater(() => setMapEnabled(true), LOCK_MS);
    map.current?.animateToRegion({ ...mapLocation, ...mapDelta }, SPRING_BACK_MS);
  };

  return (
    <View style={styles.layer} onLayout={onSeenLayout((layout) => setHeight(layout.height))}>
      <NearbyMapView
        ref={map}
        mapEnabled={mapEnabled}
        myLocation={myLocation}
        myDelta={myDelta}
        zoomRadius={zoomRadius}
        mapRadius={mapRadius}
        mapZoomLevel={mapZoomLevel}
        myLocationHexId={myLocationHexId}
        selectedHexId={selectedHexId}
        nearbyHexList={nearbyHexList}
        onMapLoaded={() => runLater(triggerNearbyHexListApi, START_DELAY)}
        onRegionChange={(_region, { isGesture }) => {
          if (isGesture) updatePinMoving(true);
        }}
        onRegionChangeComplete={handleRegionChangeComplete}
        handleGoToMyLocation={handleGoToMyLocation}
        handleUpdateNearbyMessage={handleUpdateNearbyMessage}
        handleGoToUserGroup={handleGoToUserGroup}
      />
      <NearbyMapPin hexListLoadingType={hexListLoadingType} topOffset={topOffset} />
      <NearbyPinLoadingAnimation
        isLoading={isLoadingHexList && hexListLoadingType === 'default'}
        topOffset={topOffset}
      />
      {isLoadingHexList && hexListLoadingType === 'first' && (
        <NearbyWaveLoadingAnimation
          topOffset={topOffset}
          loadingUserProfileImages={loadingUserProfileImages}
        />
      )}
      <NearbyMapToast ref={toast} topOffset={topOffset} />
    </View>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1, overflow: 'hidden' } });
