import { userEvent, UserEventTarget } from '@/core/analytics';
import { calculateDateDifferenceFromNow } from '@/core/dates/relativeTime';
import { convertAgeToAgeGroup } from '@/core/session/convertAgeGroup';
import { ACCEPT_DAYS } from '@/people/cards/formatWeekDeadlineMessage';

import type { StationItem } from '../lists/stationItem';

export const isReceivedLikeExpired = (createdAt: string): boolean =>
  createdAt !== '' && calculateDateDifferenceFromNow(createdAt) > ACCEPT_DAYS;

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
