import { hashKey, isCancelledError, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';

import { createQueryKey, QueryKey, queryRetry, useDataSource } from '@/core/api';
import type { ApiBody } from '@/core/api/records/common';
import type { NearbyCell, NearbyCells } from '@/core/api/records/match';
import { useBadge } from '@/core/badges/useBadge';
import { sleep } from '@/core/sleep';
import type { Coordinates } from '@/platform/location';
import type { MapRegion } from '@/platform/map';
import { useTagNotification } from '@/ui/overlays';

import type { MapSpan } from '../state/NearbyContext';
import { areCardsExpired, cardListKey, type CardPages } from './cardListCache';
import { chooseCell, mergeCells, refreshCells } from './cellRules';

/** What the map plays while it gets to know a cell: "first" at the start of a visit. */
export type HexListLoadingType = 'first' | 'default';

const PAUSE = { first: 2000, default: 1800, reset: 200 };
const FAR_CELL_HINT = '친구가 모여있는 곳으로 가보세요';

type Cells = {
  /** Rises whenever everything begins anew: what an older load still brings is then out of date. */
  run: number;
  hexListLoadingType: HexListLoadingType | undefined;
  /** The cell that the user is in. */
  myLocationHexId: string | undefined;
  /** The cell whose people the sheet shows. */
  selectedHexId: string | undefined;
  nearbyMessageUserCount: number;
  /** All that have been seen since the user's location changed. */
  originNearbyHexList: NearbyCell[];
  /** The faces of the first cell, while it loads. */
  loadingUserProfileImages: { uri: string }[];
};

const nothingSeen: Cells = {
  run: 0,
  hexListLoadingType: undefined,
  myLocationHexId: undefined,
  selectedHexId: undefined,
  nearbyMessageUserCount: 0,
  originNearbyHexList: [],
  loadingUserProfileImages: [],
};

const applyChange = (now: Cells, change: (now: Cells) => Partial<Cells>): Cells => ({
  ...now,
  ...change(now),
});

type NearbyHexListOptions = {
  mapLocation: Coordinates;
  myLocation: Coordinates;
  myDelta: MapSpan;
  isMyLocationEqualToMapLocation: boolean;
  updateMapLocation: (region: MapRegion) => void;
  /** The map's own toast, once there is a map. */
  openToast?: (option: { message: string }) => void;
};

const hexListKey = ({ latitude, longitude }: Coordinates) =>
  createQueryKey('NearbyHexList', { latitude, longitude });

/** The cells around the middle of the map, and which one of them is chosen. */
export function useNearbyHexList({
  mapLocation,
  myLocation,
  myDelta,
  isMyLocationEqualToMapLocation,
  updateMapLocation,
  openToast,
}: NearbyHexListOptions) {
  const { apiClient } = useDataSource();
  const cache = useQueryClient();
  const { removeNearbyBadge } = useBadge();
  const { open: openTagNotification } = useTagNotification();
  const [isOn, setIsOn] = useState(false);
  const [{ run, ...cells }, changeCells] = useReducer(applyChange, nothingSeen);
  const [currentNearbyDistrict, setCurrentNearbyDistrict] = useState('');
  const latestRun = useRef(0);
  const visitedHexIds = useRef(new Set<string>());
  const isHintArmed = useRef(true);
  const isResetPending = useRef(false);
  const latestPlace = useRef(mapLocation);
  const latestLoad = useRef<() => Promise<void>>(async () => undefined);

  const { myLocationHexId, selectedHexId, originNearbyHexList } = cells;

  const askForCells = () =>
    apiClient.nearby.getNearbyHexList({ lat: mapLocation.latitude, lon: mapLocation.longitude });

  /** The pauses are part of the load: until their end nobody may touch the map. */
  const fetchCells = async (): Promise<ApiBody<NearbyCells> & { expiredHexId?: string }> => {
    const startedIn = latestRun.current;
    const isOutdated = () => startedIn !== latestRun.current;
    const change = (next: Partial<Cells>) => {
      if (!isOutdated()) changeCells(() => next);
    };

    const answer = await askForCells();
    const { nearbyCells, nearbyMessageUserCount } = answer.data;
    const [centreCell] = nearbyCells;
    if (!centreCell) throw new Error('The server knows no cell here');
    // A slow answer must not take the choice back to where the map was before.
    const { latitude, longitude } = latestPlace.current;
    const hasMovedOn = latitude !== mapLocation.latitude || longitude !== mapLocation.longitude;
    if (isOutdated() || (hasMovedOn && selectedHexId !== undefined)) return answer;

    const { hexId, nearbyDistrict, profileImages = [] } = centreCell;
    setCurrentNearbyDistrict(nearbyDistrict);
    const isFirst = myLocationHexId === undefined;
    if (isFirst) removeNearbyBadge();

    const cards = cache.getQueryData<CardPages>(cardListKey(hexId));
    if (!isResetPending.current && areCardsExpired(cards)) {
      isResetPending.current = true;
      return { ...answer, expiredHexId: hexId };
    }

    const choice = chooseCell({
      centreCell,
      mapLocation,
      isAtMyLocation: isMyLocationEqualToMapLocation,
      myLocationHexId,
      selectedHexId,
    });
    if (choice === 'tooFar') {
      if (isHintArmed.current) openToast?.({ message: FAR_CELL_HINT });
      isHintArmed.current = false;
      return answer;
    }
    isHintArmed.current = true;
    if (choice === 'keep') return answer;

    const isSameCell = hexId === selectedHexId;
    change({ selectedHexId: hexId });
    if (isFirst) {
      change({
        hexListLoadingType: 'first',
        loadingUserProfileImages: profileImages.map((uri) => ({ uri })),
      });
      await sleep(PAUSE.first);
      change({ loadingUserProfileImages: [] });
    } else if (!isSameCell && !visitedHexIds.current.has(hexId)) {
      change({ hexListLoadingType: 'default' });
      await sleep(PAUSE.default);
    }
    if (isOutdated()) return answer;
    visitedHexIds.current.add(hexId);
    changeCells((now) => ({
      hexListLoadingType: undefined,
      originNearbyHexList: mergeCells(now.originNearbyHexList, nearbyCells, !isSameCell),
      nearbyMessageUserCount,
      myLocationHexId: now.myLocationHexId ?? hexId,
    }));
    return answer;
  };

  const cellsHere = {
    queryKey: hexListKey(mapLocation),
    queryFn: fetchCells,
    retry: queryRetry(1),
    gcTime: Infinity,
  };
  // What has to be loaded is decided below; this only follows it.
  const { isLoading: isLoadingHexList, isError: isErrorHexList } = useQuery({
    ...cellsHere,
    enabled: false,
  });

  /** Gets a cell's people anew. */
  const resetCacheHexAndCardList = async ({
    hexId,
    ...centre
  }: Coordinates & { hexId: string }): Promise<void> => {
    cache.removeQueries({ queryKey: hexListKey(centre) });
    cache.removeQueries({ queryKey: cardListKey(hexId) });
    visitedHexIds.current.delete(hexId);
    changeCells(() => ({ selectedHexId: undefined }));
    await sleep(PAUSE.reset);
    const startedIn = latestRun.current;
    await latestLoad.current();
    // A load that has failed chooses no cell, nor does one where the map rests at the edge of a cell.
    if (startedIn === latestRun.current)
      changeCells((now) => ({ selectedHexId: now.selectedHexId ?? selectedHexId ?? hexId }));
  };

  const loadCells = async (): Promise<void> => {
    try {
      const { expiredHexId } = await cache.fetchQuery(cellsHere);
      if (expiredHexId !== undefined) {
        await resetCacheHexAndCardList({ hexId: expiredHexId, ...mapLocation });
        isResetPending.current = false;
      }
    } catch (error) {
      // Whoever empties the cache has no more use for what was on its way.
      if (isCancelledError(error)) return;
      openTagNotification({ type: 'negative', message: '동네 정보를 불러오는데 실패했습니다.' });
    }
  };

  useEffect(() => {
    latestLoad.current = loadCells;
    latestPlace.current = mapLocation;
  });

  const beginAnew = useEffectEvent(() => {
    latestRun.current += 1;
    visitedHexIds.current.clear();
    isHintArmed.current = true;
    isResetPending.current = false;
    cache.removeQueries({ queryKey: QueryKey.NearbyHexList });
    cache.removeQueries({ queryKey: QueryKey.NearbyCardList });
    changeCells((now) => ({ ...nothingSeen, run: now.run + 1 }));
    updateMapLocation({ ...myLocation, ...myDelta });
  });
  useEffect(() => {
    if (isOn) beginAnew();
  }, [
    isOn,
    myLocation.latitude,
    myLocation.longitude,
    myDelta.latitudeDelta,
    myDelta.longitudeDelta,
  ]);

  useEffect(() => {
    if (run > 0) void latestLoad.current();
  }, [run, mapLocation.latitude, mapLocation.longitude]);

  const refreshFaces = useEffectEvent(async () => {
    const startedIn = latestRun.current;
    const { data } = await cache.fetchQuery({ ...cellsHere, queryFn: askForCells });
    if (startedIn !== latestRun.current) return;
    changeCells(({ originNearbyHexList: known }) => ({
      originNearbyHexList: refreshCells(known, data.nearbyCells),
    }));
  });
  const keyHere = hashKey(hexListKey(mapLocation));
  useEffect(
    () =>
      // Whoever has been blocked must leave the map, though it rests where it is.
      cache.getQueryCache().subscribe((event) => {
        if (event.type !== 'updated' || event.action.type !== 'invalidate') return;
        // Without an answer the faces stay until the map is moved.
        if (event.query.queryHash === keyHere) refreshFaces().catch(() => undefined);
      }),
    [cache, keyHere],
  );

  return {
    ...cells,
    currentNearbyDistrict,
    nearbyHexList: originNearbyHexList.filter(
      ({ hexId, totalCount }) => hexId !== myLocationHexId && totalCount > 0,
    ),
    isLoadingHexList,
    isErrorHexList,
    triggerNearbyHexListApi: () => setIsOn(true),
    resetCacheHexAndCardList,
    /** For when no cell could be chosen yet. */
    reloadHexList: () => latestLoad.current(),
  };
}
