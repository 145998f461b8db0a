import { wrapPayload } from '@/core/navigation/routeParams';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import type { UserProfileCardFunnel } from '@/core/profile/userProfileCardFunnel';

type Card = {
  profileId: number;
  from: UserProfileCardFunnel;
  /** When the like came that the card is about: it shows how long there is to accept it. */
  receivedCreatedAt?: string;
};

export const navigateToProfileCard = ({ profileId, from, receivedCreatedAt }: Card) =>
  safeRouter.navigate({
    pathname: ScreenName.TolvaneProfileCardScreen,
    params: wrapPayload({ profile: { id: profileId }, from, receivedCreatedAt }),
  });
