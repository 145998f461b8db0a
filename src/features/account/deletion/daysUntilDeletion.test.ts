import { daysUntilDeletion } from './daysUntilDeletion';

/** Noon in Seoul, where clocks are nine hours ahead of UTC. */
const now = new Date('2026-05-01T03:00:00Z');
beforeAll(() => jest.spyOn(now, 'getTimezoneOffset').mockReturnValue(-540));

test.each([
  [undefined, 0],
  ['', 0],
  ['2026-05-08T02:59:50', 7],
  ['2026-05-02T12:00:00', 1],
  ['2026-05-02T12:00:01', 2],
  ['2026-05-01T11:00:00', 0],
])('a deletion at %s is %d days away', (time, days) => {
  expect(daysUntilDeletion(time, now)).toBe(days);
});
