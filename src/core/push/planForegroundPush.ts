import type { QueryKeyName } from '@/core/api';

import { isWhole, readPushContent, toText } from './pushContent';

export type PushPlan = {
  /** Cached data that the message has made old. */
  invalidate: QueryKeyName[];
  /** Data that is needed at once, whether or not a screen shows it. */
  refetch: QueryKeyName[];
  banner?: { type: string; text: string; link: string; iconPath: string };
};

const stationQueries: Partial<Record<string, QueryKeyName[]>> = {
  receive_like: ['StationReceiveLike', 'StationReceiveLikeMore'],
  receive_special_like: ['StationReceiveLike', 'StationReceiveLikeMore'],
  receive_rating_up: ['StationReceiveRating', 'StationReceiveRatingMore'],
  profile_view: ['StationProfileView', 'StationProfileViewMore'],
};

const isStationRoute = (pathname: string) => /^\/(main\/station|station\/)/.test(pathname);

const getStationQueries = (type: string) =>
  stationQueries[type.startsWith('profile_view') ? 'profile_view' : type] ?? [];

/** What a message that arrives while the app shows `pathname` asks the app to do. */
export function planForegroundPush(data: Record<string, unknown>, pathname: string): PushPlan {
  const type = toText(data.type);
  const invalidate = isStationRoute(pathname) ? getStationQueries(type) : [];

  const content = readPushContent(data);
  if (!content) return { invalidate, refetch: [] };

  const { text, link, iconPath } = content;
  if (!isWhole(text)) return { invalidate: [...invalidate, 'getBadge'], refetch: [] };

  return {
    invalidate: [
      ...invalidate,
      ...(type === 'signup_reject' ? (['NotificationMessage'] as const) : []),
      'getBadge',
    ],
    refetch: type === 'signup_confirm' ? ['AuthGateway'] : [],
    banner: { type, text, link, iconPath },
  };
}
