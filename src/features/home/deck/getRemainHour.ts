const HALF_HOUR = 30 * 60_000;

/** Hours in UTC at whose half the server hands out new cards; the last one is the next day's first. */
const dropHours = [2, 10, 13, 26];

/** The hours, rounded up, until there are new recommendations. */
export function getRemainHour(): number {
  const hour = new Date(Date.now() - HALF_HOUR).getUTCHours();
  return Math.min(...dropHours.filter((drop) => drop > hour)) - hour;
}
