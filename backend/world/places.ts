import type { Market } from '../../src/core/api/records/common';
import type { GeoPoint } from '../../src/core/api/records/profile';
import { distanceBetween } from './distance';
import { places, type Place } from './seed/places';

/** The known place that a position belongs to. */
export function nearestPlace(market: Market, position: GeoPoint): Place {
  const [first, ...rest] = places[market];
  if (first === undefined) throw new Error(`No places for ${market}`);
  const distanceTo = ([, , latitude, longitude]: Place) =>
    distanceBetween(position, { latitude, longitude });
  return rest.reduce(
    (nearest, place) => (distanceTo(place) < distanceTo(nearest) ? place : nearest),
    first,
  );
}
