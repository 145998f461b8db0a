import { formatClock } from '@/core/dates/formatClock';

const SOON_SECONDS = 300;

/** What the list says of its next people, so many seconds before they come. */
export function getCountdownText(seconds: number): string {
  if (seconds === 0) return '새로 고침하면 친구 목록이 바뀌어요';
  if (seconds < SOON_SECONDS) return '곧 새로운 친구를 확인할 수 있어요';
  return `새로운 친구까지 ${formatClock(seconds)}`;
}
