import type { NearbyCell } from '@/core/api/records/match';
import { getDistance } from '@/core/getDistance';

/** The cell with the most people that is nearer to a place than the radius, in metres. */
export function findHotSpotCell<Cell extends Pick<NearbyCell, 'lat' | 'lon' | 'totalCount'>>(
  cells: readonly Cell[],
  latitude: number,
  longitude: number,
  radius: number,
): Cell | undefined {
  const [best] = cells
    .map((cell) => ({ cell, distance: getDistance(latitude, longitude, cell.lat, cell.lon) }))
    .filter(({ distance }) => distance < radius)
    .sort(
      (one, other) => other.cell.totalCount - one.cell.totalCount || one.distance - other.distance,
    );
  return best?.cell;
}
