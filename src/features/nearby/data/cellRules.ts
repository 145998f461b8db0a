import type { NearbyCell } from '@/core/api/records/match';
import { getDistance } from '@/core/getDistance';
import type { Coordinates } from '@/platform/location';

import { NEARBY } from '../measures';

type Choice = {
  /** The cell that holds the middle of the map. */
  centreCell: NearbyCell;
  mapLocation: Coordinates;
  isAtMyLocation: boolean;
  /** Unknown until the first cell has been chosen. */
  myLocationHexId?: string;
  selectedHexId?: string;
};

/** Whether a map that has come to rest chooses the cell under its middle. */
export function chooseCell({
  centreCell: { hexId, lat, lon },
  mapLocation: { latitude, longitude },
  isAtMyLocation,
  myLocationHexId,
  selectedHexId,
}: Choice): 'select' | 'keep' | 'tooFar' {
  if (myLocationHexId === undefined) return 'select';
  const isFar = getDistance(latitude, longitude, lat, lon) > NEARBY.map.radius.fetchableApi;
  if (isFar && hexId !== myLocationHexId) return 'tooFar';
  return hexId === selectedHexId && !isAtMyLocation ? 'keep' : 'select';
}

/** The known cells as the server has them now; around a newly chosen cell also those that are new. */
export function mergeCells(
  known: readonly NearbyCell[],
  answer: readonly NearbyCell[],
  hasNewCells: boolean,
): NearbyCell[] {
  const [centreCell, ...others] = answer;
  const current = new Map(others.map((cell) => [cell.hexId, cell]));
  if (centreCell) current.set(centreCell.hexId, { ...centreCell, isRead: true });

  const updated = known.map((cell) => current.get(cell.hexId) ?? cell);
  if (!hasNewCells) return updated;
  const knownIds = new Set(known.map(({ hexId }) => hexId));
  const inOrder = answer.flatMap(({ hexId }) => current.get(hexId) ?? []);
  return [...updated, ...inOrder.filter(({ hexId }) => !knownIds.has(hexId))];
}

/** The known cells with the people that the server counts there now; which of them the user has read stays. */
export const refreshCells = (
  known: readonly NearbyCell[],
  answer: readonly NearbyCell[],
): NearbyCell[] =>
  known.map((cell) => ({
    ...cell,
    ...answer.find(({ hexId }) => hexId === cell.hexId),
    isRead: cell.isRead,
  }));
