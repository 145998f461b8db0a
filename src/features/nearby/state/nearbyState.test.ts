import { calculateTimeAfterHours } from './calculateTimeAfterHours';
import { selectCityRules } from './cityRules';
import { findHotSpotCell } from './findHotSpotCell';
import { calculateLatLongDelta, calculateRadius } from './geometry';

test.each([
  [['서울특별시', '마포구'], 3500, 14.6],
  [['서울', '마포구'], 7000, 13.6],
  [['부산광역시'], 7000, 13.6],
  [undefined, 7000, 13.6],
])('%j lets the map go %d metres and start at zoom %d', (place, radius, zoom) => {
  const { maxSearchRadius, mapZoomLevel } = selectCityRules(place);
  expect([maxSearchRadius, mapZoomLevel.default]).toEqual([radius, zoom]);
});

test('a radius becomes a span that shows it, and the other way round', () => {
  const latitude = 37.566535;
  const { latitudeDelta, longitudeDelta } = calculateLatLongDelta(latitude, 1000);
  expect(latitudeDelta).toBeCloseTo(2000 / 111_320, 10);
  expect(longitudeDelta / latitudeDelta).toBeCloseTo(1.2616, 3);
  expect(calculateRadius(latitude, longitudeDelta)).toBeCloseTo(1000, 6);
});

test.each([
  ['2026-03-10T12:00:00', 0],
  ['2026-03-10T12:00:01.500', 1],
  ['2026-03-10T12:00:00.500', 0],
  ['2026-03-10T06:00:00', 0],
  ['2026-03-11T12:00:00', 86_400],
])('of the day after %s there are %d seconds left', (createdAt, seconds) => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.UTC(2026, 2, 11, 12));
  expect(calculateTimeAfterHours(createdAt, 24)).toBe(seconds);
});

describe('the hot spot', () => {
  const here = [37.55, 126.91] as const;
  const north = (metres: number, totalCount: number) => ({
    lat: here[0] + metres / 111_194.93,
    lon: here[1],
    totalCount,
  });
  const [far, near, twin, quiet] = [
    north(2000, 8),
    north(1000, 8),
    north(-1000, 8),
    north(500, 3),
  ] as const;

  test.each([
    ['most people, then the shortest way', [quiet, far, near], 3500, near],
    ['nothing beyond the radius', [quiet, far], 1500, quiet],
    ['the first of equals', [twin, near], 3500, twin],
    ['nobody in reach', [far], 1500, undefined],
    ['no cells', [], 3500, undefined],
  ])('%s', (_, cells, radius, cell) => {
    expect(findHotSpotCell(cells, ...here, radius)).toBe(cell);
  });
});
