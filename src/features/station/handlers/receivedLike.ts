import dayjs from 'dayjs';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { convertAgeToAgeGroup } from '@/core/session/convertAgeGroup';

import type { StationItem } from '../lists/stationItem';

/** How long a like can be accepted. */
const ACCEPT_DAYS = 7;

/** The market's distance from UTC. Likes tell their time in UTC, without saying so. */
const MARKET_OFFSET_HOURS = 9;

/** Takes the creation time as the server writes it: a date, a blank and a time of day. */
export function isReceivedLikeExpired(createdAt: string | undefined): boolean {
  if (!createdAt) return false;
  return dayjs(createdAt.replaceAll(' ', 'T'))
    .add(MARKET_OFFSET_HOURS, 'hour')
    .isBefore(dayjs().subtract(ACCEPT_DAYS, 'day'));
}

export const getReceivedLikeCreatedAt = ({ originData }: StationItem): string =>
  originData.likes?.[0]?.createdAt ?? '';

export function logPassReceiveLike({ originData, distance }: StationItem): void {
  const { userId, gender, age, attractiveScore } = originData.profile;
  userEvent.log(
    'pass_receive_like',
    {
      target_user_id: userId,
      target_user_gender: gender,
      target_user_attractive_score_original: attractiveScore,
      // Misspelt since the first version; reports know the event by this name.
      targer_user_age: age,
      target_user_age_group: convertAgeToAgeGroup(age ?? 0),
      target_user_distance: distance,
    },
    [UserEventTarget.AMPLITUDE, UserEventTarget.BRAZE],
  );
}
