import { createContext, useContext, useState, type PropsWithChildren } from 'react';

import { SEOUL_CITY_HALL_COORDS } from '@/core/seoulCityHall';
import { useMyProfile } from '@/core/session';
import type { Coordinates } from '@/platform/location';
import type { MapRegion } from '@/platform/map';

import { SEOUL_RULES, selectCityRules, type CityRules } from './cityRules';
import { calculateLatLongDelta, calculateRadius } from './geometry';

/** Height and width of what a map shows, in degrees. */
export type MapSpan = Pick<MapRegion, 'latitudeDelta' | 'longitudeDelta'>;

type NearbyState = CityRules & {
  /** Where the user is, as their profile says. */
  myLocation: Coordinates;
  myDelta: MapSpan;
  /** Where the map has come to rest. */
  mapLocation: Coordinates;
  mapDelta: MapSpan;
  /** Metres from the middle of the resting map to its sides. */
  zoomRadius: number;
  isMyLocationEqualToMapLocation: boolean;
  /** While the user or a button moves the map. */
  isPinMoving: boolean;
  updatePinMoving: (isMoving: boolean) => void;
  updateMapLocation: (region: MapRegion) => void;
};

const nowhere = { latitude: 0, longitude: 0 };
const nothing = { latitudeDelta: 0, longitudeDelta: 0 };

const NearbyContext = createContext<NearbyState>({
  ...SEOUL_RULES,
  myLocation: nowhere,
  myDelta: nothing,
  mapLocation: nowhere,
  mapDelta: nothing,
  zoomRadius: 0,
  isMyLocationEqualToMapLocation: false,
  isPinMoving: false,
  updatePinMoving: () => undefined,
  updateMapLocation: () => undefined,
});

export const useNearby = () => useContext(NearbyContext);

/** What all parts of one nearby screen know of its map. */
export function NearbyContextProvider({ children }: PropsWithChildren) {
  const { data: me } = useMyProfile();
  const myLocation = me?.data.user.location ?? SEOUL_CITY_HALL_COORDS;
  const rules = selectCityRules(me?.data.profile.property.geolocation);
  const myDelta = calculateLatLongDelta(myLocation.latitude, rules.mapRadius.default);

  const [{ mapLocation, mapDelta }, setMap] = useState({
    mapLocation: myLocation,
    mapDelta: myDelta,
  });
  const [isPinMoving, updatePinMoving] = useState(false);

  const updateMapLocation = ({ latitude, longitude, ...delta }: MapRegion) =>
    setMap({
      mapLocation: { latitude, longitude },
      mapDelta: { latitudeDelta: delta.latitudeDelta, longitudeDelta: delta.longitudeDelta },
    });

  return (
    <NearbyContext
      value={{
        ...rules,
        myLocation,
        myDelta,
        mapLocation,
        mapDelta,
        zoomRadius: Math.round(calculateRadius(mapLocation.latitude, mapDelta.longitudeDelta)),
        isMyLocationEqualToMapLocation:
          mapLocation.latitude === myLocation.latitude &&
          mapLocation.longitude === myLocation.longitude,
        isPinMoving,
        updatePinMoving,
        updateMapLocation,
      }}
    >
      {children}
    </NearbyContext>
  );
}
