import { act, waitFor } from '@testing-library/react-native';
import { useState } from 'react';

import { initI18n } from '@/core/i18n';
import { createTestStation } from '@/features/station/__tests__/createTestStation';
import type { Coordinates } from '@/platform/location';
import type { MapRegion } from '@/platform/map';
import { recordDeed } from '@/people/deeds/recordDeed';

import { centreOf, hexAt, hexesAround, hexIdOf } from '../../../../backend/world/hexes';
import { peopleByCell } from '../../../../backend/world/nearby';
import { block } from '../../../../backend/world/relations';
import { balanceOf } from '../../../../backend/world/wallet';
import { calculateLatLongDelta } from '../state/geometry';
import { useNearbyCardList } from './useNearbyCardList';
import { useNearbyHexList } from './useNearbyHexList';

jest.mock('@/core/sleep', () => ({ sleep: async () => undefined }));
jest.mock('@/platform/billing', () => jest.requireActual('@/features/store/__tests__/testBilling'));
jest.mock('@/core/badges/useBadge', () => ({ useBadge: () => ({ removeNearbyBadge: jest.fn() }) }));

beforeAll(() => initI18n('ko'));

const CELLS = '/api/mirvo/match/v1/nearby';

const day = 24 * 60 * 60 * 1000;
let later = 0;
const { now } = Date;
beforeEach(() => {
  later = 0;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + later);
});

const confirm = { sheet: 'points', action: 'primary' } as const;
const buy = { sheet: 'pack', action: 'primary' } as const;

/** In the middle of its cell, so that no step of a test lands on a border. */
const home = centreOf(hexAt({ latitude: 37.55, longitude: 126.91 }));

/** A map without a picture: the user is at home, and the test moves the middle of the map. */
async function open(phone = '010-0000-1001', isServerDown = false) {
  const openToast = jest.fn<void, [{ message: string }]>();
  const station = await createTestStation(phone, () => {
    const [myLocation, move] = useState<Coordinates>(home);
    const [mapLocation, setMapLocation] = useState<Coordinates>(home);
    const updateMapLocation = ({ latitude, longitude }: MapRegion) =>
      setMapLocation({ latitude, longitude });
    const myDelta = calculateLatLongDelta(myLocation.latitude, 1000);
    const cells = useNearbyHexList({
      mapLocation,
      myLocation,
      myDelta,
      isMyLocationEqualToMapLocation:
        mapLocation.latitude === myLocation.latitude &&
        mapLocation.longitude === myLocation.longitude,
      updateMapLocation,
      openToast,
    });
    const cards = useNearbyCardList({
      hexId: cells.selectedHexId,
      enabled: !cells.isLoadingHexList,
    });
    return { mapLocation, setMapLocation, move, cells, cards };
  });
  const { hooks, person } = station;
  person.location = home;
  const isSettled = () =>
    waitFor(() => {
      expect(hooks().cells.isLoadingHexList).toBe(false);
      expect(hooks().cells.selectedHexId).toBeDefined();
      expect(hooks().cards.isLoadingCardList).toBe(false);
    });
  const goTo = async (place: Coordinates) => {
    act(() => hooks().setMapLocation(place));
    await isSettled();
  };
  if (isServerDown) station.server.controls.faults = [{ path: CELLS, status: 500 }];
  act(() => hooks().cells.triggerNearbyHexListApi());
  await waitFor(
    () =>
      expect(isServerDown ? hooks().cells.isErrorHexList : hooks().cards.hasCardListCache).toBe(
        true,
      ),
    { timeout: 5000 },
  );
  const idsOf = () => hooks().cards.nearbyCardList?.map(({ profileId }) => profileId) ?? [];
  const countCalls = (path: string) => station.calls.filter((call) => call.includes(path)).length;
  return { ...station, goTo, isSettled, idsOf, countCalls, openToast };
}

const north = (metres: number) => ({ ...home, latitude: home.latitude + metres / 111_320 });
const hexIdAt = (place: Coordinates) => hexIdOf(hexAt(place));

/** Another cell that somebody lives in. */
function busyCell(cells: ReturnType<typeof useNearbyHexList>) {
  const [cell] = cells.nearbyHexList;
  if (!cell) throw new Error('Nobody lives around');
  return { hexId: cell.hexId, place: { latitude: cell.lat, longitude: cell.lon } };
}

test('the map begins with the user’s own cell and gets to know those that it rests on', async () => {
  const { hooks, goTo, openToast, countCalls } = await open();
  expect(hooks().cells).toMatchObject({
    myLocationHexId: hexIdAt(home),
    selectedHexId: hexIdAt(home),
    currentNearbyDistrict: '마포구',
  });
  const shown = hooks().cells.nearbyHexList;
  expect(shown.length).toBeGreaterThan(0);
  expect(shown.every(({ hexId, totalCount }) => hexId !== hexIdAt(home) && totalCount > 0)).toBe(
    true,
  );

  // Within the chosen cell nothing changes, and at its edges neither.
  await goTo(north(300));
  const [, neighbour] = hexesAround(hexAt(home), 1);
  if (!neighbour) throw new Error('There is no other cell');
  const centre = centreOf(neighbour);
  const corner = { ...centre, latitude: centre.latitude + 880 / 111_320 };
  await goTo(corner);
  await goTo({ ...corner, longitude: corner.longitude + 0.00001 });
  expect(hooks().cells.selectedHexId).toBe(hexIdAt(home));
  expect(openToast.mock.calls).toEqual([[{ message: '친구가 모여있는 곳으로 가보세요' }]]);
  expect(countCalls('/card/nearby')).toBe(1);

  const { hexId, place } = busyCell(hooks().cells);
  await goTo(place);
  await waitFor(() => expect(hooks().cards.nearbyCardList?.length).toBeGreaterThan(0));
  expect(hooks().cells.selectedHexId).toBe(hexId);
  expect(hooks().cells.nearbyHexList.find((cell) => cell.hexId === hexId)?.isRead).toBe(true);

  // Who comes back finds the people that were there.
  await goTo(home);
  await waitFor(() => expect(hooks().cells.selectedHexId).toBe(hexIdAt(home)));
  expect(countCalls('/card/nearby')).toBe(2);
});

test('whoever is blocked leaves the map where it rests', async () => {
  const { hooks, server, person, cache } = await open();
  const [cell] = hooks().cells.nearbyHexList;
  if (!cell) throw new Error('Nobody lives around');
  const shown = () => hooks().cells.originNearbyHexList.find(({ hexId }) => hexId === cell.hexId);
  for (const left of [1, 2]) {
    const blocked = peopleByCell(server.world, person).get(cell.hexId)?.[0];
    if (!blocked) throw new Error('Nobody is left in the cell');
    block(server.world, person, blocked);
    await act(() => recordDeed(cache, { deed: 'block', profileId: blocked.profileId }));
    await waitFor(() => expect(shown()?.totalCount).toBe(cell.totalCount - left));
  }
});

test('a new home makes the map begin anew', async () => {
  const { hooks, isSettled } = await open();
  const { hexId, place } = busyCell(hooks().cells);
  act(() => hooks().move(place));
  await waitFor(() => expect(hooks().cells.myLocationHexId).toBe(hexId));
  await isSettled();
  expect(hooks().mapLocation).toEqual(place);
  expect(hooks().cells.selectedHexId).toBe(hexId);
});

test('a day later a cell has new people as soon as the map returns to it', async () => {
  const { hooks, goTo, server, idsOf, countCalls } = await open();
  const before = idsOf();
  const [leaver] = before;
  const gone = server.world.people.find(({ profileId }) => profileId === leaver);
  if (!gone) throw new Error('Nobody lives here');
  gone.userState = 'suspended';
  await goTo(busyCell(hooks().cells).place);
  later = day;
  await goTo(home);
  await waitFor(() => expect(countCalls('/card/nearby')).toBe(3));
  await waitFor(() => expect(idsOf().length).toBeGreaterThan(0));
  expect(idsOf()).not.toContain(leaver);
});

test('a failure is told, and can be tried again', async () => {
  const { hooks, server, toasts, settle, isSettled } = await open();
  server.controls.faults = [{ path: CELLS, status: 500 }];
  const reset = () =>
    settle(() =>
      hooks().cells.resetCacheHexAndCardList({ hexId: hexIdAt(home), ...hooks().mapLocation }),
    );
  await reset();
  expect(toasts()).toEqual(['동네 정보를 불러오는데 실패했습니다.']);
  expect(hooks().cells).toMatchObject({ isErrorHexList: true, selectedHexId: hexIdAt(home) });
  server.controls.faults = [];
  await reset();
  await isSettled();
  expect(hooks().cells.isErrorHexList).toBe(false);
}, 15_000);

test('a first load that has failed can be tried again where the map is', async () => {
  const { hooks, server, settle, isSettled } = await open(undefined, true);
  expect(hooks().cells.selectedHexId).toBeUndefined();
  server.controls.faults = [];
  await settle(() => hooks().cells.reloadHexList());
  await isSettled();
  expect(hooks().cells).toMatchObject({ isErrorHexList: false, selectedHexId: hexIdAt(home) });
}, 15_000);

test('a further page of people that fails is told, and comes at the next try', async () => {
  const { hooks, server, toasts, idsOf } = await open();
  const [first] = idsOf();
  expect(hooks().cards.hasNextPageCardList).toBe(true);
  server.controls.faults = [{ path: '/api/mirvo/match/v1/card/nearby', status: 500 }];
  act(() => hooks().cards.fetchNextPageCardList());
  await waitFor(() => expect(toasts()).toEqual(['동네 친구를 불러오는데 실패했습니다.']), {
    timeout: 10_000,
  });
  server.controls.faults = [];
  const before = idsOf().length;
  act(() => hooks().cards.fetchNextPageCardList());
  await waitFor(() => expect(idsOf().length).toBeGreaterThan(before));
  expect(idsOf()[0]).toBe(first);
}, 20_000);

test('people can be loaded anew while the map rests at the edge of another cell', async () => {
  const { hooks, goTo, settle, isSettled, countCalls } = await open();
  const [, neighbour] = hexesAround(hexAt(home), 1);
  if (!neighbour) throw new Error('There is no other cell');
  const centre = centreOf(neighbour);
  await goTo({ ...centre, latitude: centre.latitude + 880 / 111_320 });
  await settle(() =>
    hooks().cells.resetCacheHexAndCardList({ hexId: hexIdAt(home), ...hooks().mapLocation }),
  );
  await isSettled();
  expect(hooks().cells.selectedHexId).toBe(hexIdAt(home));
  expect(countCalls('/card/nearby')).toBe(2);
});

test('a slow answer does not choose the cell that the map has left', async () => {
  const { hooks, server, goTo, isSettled, countCalls } = await open();
  const { hexId, place } = busyCell(hooks().cells);
  await goTo(place);
  server.controls.faults = [{ path: CELLS, delayMs: 300, times: 1 }];
  const before = countCalls('/v1/nearby?');
  act(() => hooks().setMapLocation(home));
  await waitFor(() => expect(countCalls('/v1/nearby?')).toBe(before + 1));
  act(() => hooks().setMapLocation(place));
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  await isSettled();
  expect(hooks().cells.selectedHexId).toBe(hexId);
});

describe('more people of a cell', () => {
  const findMore = ({ settle, hooks }: Awaited<ReturnType<typeof open>>) =>
    settle(() => hooks().cards.consumeItemAndFetchNearbyMatchCards({ targetHexId: hexIdAt(home) }));

  test('cost biscuits, once the user agrees', async () => {
    const map = await open();
    const { server, person, shown, willPress, toasts } = map;
    const before = balanceOf(server.world, person);
    expect(await findMore(map)).toEqual({ error: new Error('close_bottom_sheet') });
    expect(balanceOf(server.world, person)).toBe(before);
    willPress(confirm);
    const { value } = await findMore(map);
    expect(value?.cards.length).toBeGreaterThan(0);
    expect(map.idsOf()).not.toContain(value?.cards[0]?.profileId);
    expect(balanceOf(server.world, person)).toBe(before - 2);
    expect(shown[0]?.options).toMatchObject({ point: 2, buttonTitle: '새로운 친구 찾기' });
    expect(toasts()).toEqual([]);
  });

  test('come after all when the user first has to buy biscuits', async () => {
    const map = await open('010-0000-1002');
    map.willPress(confirm, buy);
    const { value } = await findMore(map);
    expect(value?.cards.length).toBeGreaterThan(0);
  });

  test('cost nothing when nobody is left', async () => {
    const map = await open();
    const { server, person, shown, willPress, toasts } = map;
    const before = balanceOf(server.world, person);
    for (const other of server.world.people.all()) if (other !== person) delete other.location;
    willPress(confirm);
    expect(await findMore(map)).toMatchObject({ error: { message: '[404] not_found_error' } });
    expect(balanceOf(server.world, person)).toBe(before);
    expect(shown.at(-1)?.options).toMatchObject({ title: '친구를 더 찾을 수 없어요' });
    expect(toasts()).toEqual([]);
  });
});
