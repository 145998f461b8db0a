/*
 * Finds the cells around a position, loads the people of one cell and buys more people for it. The
 * purchase is a GET, yet it carries write options, because a lost answer may hide points already
 * spent. What it brought is then found by reading the cell again.
 */
import { cardsCore } from '../answerCores';
import type { HttpCalls } from '../HttpCalls';
import { addsCards } from '../newCards';
import type { Known } from '../newCards';
import type { ApiBody } from '../records/common';
import type { NearbyBadge, NearbyCard, NearbyCardPage, NearbyCells } from '../records/match';

type Position = { lat: number; lon: number };
type Cell = { hexId: string };

const path = '/api/mirvo/match/v1';

export const getNearbyData = (client: HttpCalls) => {
  // Shared with the purchase below, which reads the cell again without `lastId`. Of profiles 4, 7
  // and 9, with 4 and 7 in `known`, only 9 then passes for new.
  const getNearbyMatchCardList = (params: Cell & { lastId?: number }) =>
    client.get<ApiBody<NearbyCardPage>>(`${path}/card/nearby`, { core: cardsCore, params });

  return {
    getNearbyHexList: (params: Position) =>
      client.get<ApiBody<NearbyCells>>(`${path}/nearby`, { params }),
    getNearbyMatchCardList,
    /** Costs points; the server adds the people to the cell's. */
    getNearbyMatchCardMore: ({ hexId, known }: Cell & Known) =>
      client.get<ApiBody<{ cards: NearbyCard[] }>>(`${path}/card/nearby-more`, {
        core: cardsCore,
        params: { hexId },
        ...addsCards<NearbyCard>(
          () => getNearbyMatchCardList({ hexId }),
          ({ profileId }) => known.includes(profileId),
        ),
      }),
    getNearbyBadge: (params: Position & { geolocation?: string }) =>
      client.get<ApiBody<NearbyBadge>>(`${path}/nearby/badge`, { params }),
  };
};
