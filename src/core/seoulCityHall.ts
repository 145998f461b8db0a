import type { GeoPoint } from './api/records/profile';

/** Stands in for people in Korea whose own place isn't known. */
export const SEOUL_CITY_HALL_COORDS: GeoPoint = { latitude: 37.566535, longitude: 126.9779692 };
