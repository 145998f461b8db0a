import { buildConfig } from '@/platform/build-config';

import { drawnTile } from './drawnTile';

type Tile = { x: number; y: number; z: number };

const { MAP_TILES_URL } = buildConfig.secrets;

/** Where the picture of a tile comes from. Without a tile service the ground is drawn. */
export const tileAddress = ({ x, y, z }: Tile): string =>
  MAP_TILES_URL
    ? MAP_TILES_URL.replace('{z}', `${z}`).replace('{x}', `${x}`).replace('{y}', `${y}`)
    : drawnTile({ x, y, z });
