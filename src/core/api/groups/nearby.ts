import type { HttpCalls } from '../HttpCalls';
import type { ApiBody } from '../records/common';
import type { NearbyBadge, NearbyCard, NearbyCardPage, NearbyCells } from '../records/match';

type Position = { lat: number; lon: number };
type Cell = { hexId: string };

const path = '/api/mirvo/match/v1';

export const getNearbyData = (client: HttpCalls) => ({
  getNearbyHexList: (params: Position) =>
    client.get<ApiBody<NearbyCells>>(`${path}/nearby`, { params }),
  getNearbyMatchCardList: (params: Cell & { lastId?: number }) =>
    client.get<ApiBody<NearbyCardPage>>(`${path}/card/nearby`, { params }),
  getNearbyMatchCardMore: (params: Cell) =>
    client.get<ApiBody<{ cards: NearbyCard[] }>>(`${path}/card/nearby-more`, { params }),
  getNearbyBadge: (params: Position & { geolocation?: string }) =>
    client.get<ApiBody<NearbyBadge>>(`${path}/nearby/badge`, { params }),
});
