import type { ReactNode, Ref } from 'react';

import type { Coordinates } from '@/platform/location';

export type PlaceMapProps = {
  /** The view that holds the map. */
  ref?: Ref<unknown>;
  center: Coordinates;
  /** Degrees that the map shows in each direction, at least. */
  span: number;
  /** Its middle stands on `center`. */
  marker: ReactNode;
};
