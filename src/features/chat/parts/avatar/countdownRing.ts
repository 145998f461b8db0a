import { parseServerTime } from '@/core/dates/serverTime';

import { getAgoDate } from '../remainTime';

/** How much of the last days before the end has gone by, in whole percent. */
export function getRingProgress(expirationDate: string | undefined, duration: number): number {
  if (!expirationDate) return 100;
  const end = parseServerTime(expirationDate).toDate();
  const start = getAgoDate(end, duration).getTime();
  const progress = Math.round(((Date.now() - start) / (end.getTime() - start)) * 100);
  return Math.min(100, Math.max(0, progress));
}

const GREEN = '#45C576';

const colors = [
  { from: 0.5, color: GREEN },
  { from: 0.25, color: '#FFCF87' },
  { from: 0, color: '#FF6F47' },
];

export const getRingColor = (remaining: number) =>
  colors.find(({ from }) => remaining >= from)?.color ?? GREEN;
