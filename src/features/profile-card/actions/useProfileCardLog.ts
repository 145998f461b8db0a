import { userEvent, UserEventTarget } from '@/core/analytics';
import type { UserData } from '@/core/api/records/person';
import { createProfileEventProperties } from '@/core/match/createProfileEventProperties';

import { convertFunnelToLikePath, convertFunnelToLikeSource } from '../origin/origins';

type OpenCard = { funnel?: string; userData: UserData };
type DetailEvent = OpenCard & { eventName: 'view_profile_detail' | 'view_profile_detail_bottom' };

const toKilometres = (metres = 0) => Math.round(metres / 100) / 10;

function log(eventName: string, { funnel, userData: { profile } }: OpenCard) {
  userEvent.log(
    eventName,
    {
      context: convertFunnelToLikePath(funnel),
      path: convertFunnelToLikeSource(funnel),
      ...createProfileEventProperties(profile),
      // These reports need a value also where there is none.
      target_user_id: String(profile.userId),
      target_user_age: profile.age ?? 0,
      target_user_distance: toKilometres(profile.distance),
      target_user_current_country: profile.country,
    },
    [UserEventTarget.AMPLITUDE, UserEventTarget.BRAZE],
  );
}

const profileCardLog = {
  logCheckProfileCard: (card: OpenCard) => log('check_profile_card', card),
  logViewProfileDetail: ({ eventName, ...card }: DetailEvent) => log(eventName, card),
};

/** Tells analytics whose cards are opened, and which are read to their end. */
export const useProfileCardLog = () => profileCardLog;
