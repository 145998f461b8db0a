import { isTooltipResetRequired } from './tooltipReset';

test.each([
  ['2026-05-02T05:00', '2026-05-01T23:00', false],
  ['2026-05-02T06:00', '2026-05-01T23:00', true],
  ['2026-05-02T23:00', '2026-05-02T07:00', false],
])('at %s, last shown at %s: due %p', (now, lastShown, isDue) => {
  expect(isTooltipResetRequired(new Date(now), new Date(lastShown), 6)).toBe(isDue);
});
