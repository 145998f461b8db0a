const seoul = {
  maxSearchRadius: 3500,
  mapRadius: { default: 1000, max: 300, min: 2000 },
  mapZoomLevel: { default: 14.6, max: 16.4, min: 13.6 },
};

/**
 * How far the map goes, in metres. The radii are named after the zoom levels that show them: the closest
 * view, `max`, has the smallest one.
 */
export type CityRules = typeof seoul;

const elsewhere: CityRules = {
  maxSearchRadius: 7000,
  mapRadius: { default: 2000, max: 1000, min: 4000 },
  mapZoomLevel: { default: 13.6, max: 14.6, min: 12.6 },
};

export const SEOUL_RULES = seoul;

/** People live closer together in the capital. */
export const selectCityRules = (geolocation: readonly string[] = []): CityRules =>
  geolocation[0] === '서울특별시' ? seoul : elsewhere;
