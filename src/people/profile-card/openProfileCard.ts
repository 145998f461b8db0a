import { wrapPayload } from '@/core/navigation/routeParams';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';

import type { ProfileCardParams } from './profileCardParams';

type OtherCard = ProfileCardParams & {
  profile: { id: number };
  from: string;
};

/** Opens somebody's full profile. `from` decides what the card offers and where it returns to. */
export const openProfileCard = (card: OtherCard) =>
  safeRouter.navigate({
    pathname: ScreenName.TolvaneProfileCardScreen,
    params: wrapPayload(card),
  });

export const openMyProfileCard = (profileId: number | undefined) =>
  safeRouter.navigate({
    pathname: ScreenName.TolvaneProfileCardScreen,
    params: { isMyProfile: 'true', profile: JSON.stringify({ id: profileId }) },
  });
