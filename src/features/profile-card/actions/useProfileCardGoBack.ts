import { useQueryClient } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';

import { safeRouter } from '@/core/navigation/safeRouter';
import type { RouteTarget } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { USER_PROFILE_CARD_FUNNEL } from '@/core/profile/userProfileCardFunnel';
import { dropFromList } from '@/people/deeds/recordDeed';
import type { PeopleListName } from '@/people/lists/listsOfPeople';
import type { ProfileCardParams } from '@/people/profile-card/profileCardParams';
import type {
  ProfileCardOutcome,
  ProfileCardReturnParams,
} from '@/people/profile-card/profileCardReturn';

/** These screens let the person slide out of their list. */
const returnTargets = new Map<string | undefined, { screen: string; list: PeopleListName }>([
  [
    USER_PROFILE_CARD_FUNNEL.HOME_TAB_RECOMMENDATION,
    { screen: ScreenName.HomeTabScreen, list: 'MatchRecommendationData' },
  ],
  [
    USER_PROFILE_CARD_FUNNEL.NEARBY,
    { screen: ScreenName.NearbyTopTabScreen, list: 'NearbyCardList' },
  ],
  [
    USER_PROFILE_CARD_FUNNEL.EXPLORE,
    { screen: ScreenName.ExploreTagDetailScreen, list: 'ExploreMatchTagCardList' },
  ],
]);

/** The list that drops the person itself, once the card has returned to it. */
export const listBehindCard = (from?: string) => returnTargets.get(from)?.list;

/** Closes whatever lies over the screen; opens it when the card was the first one. */
export function returnTo(screen: RouteTarget): void {
  if (safeRouter.canDismiss()) safeRouter.dismissTo(screen);
  else safeRouter.navigate(screen);
}

type Outcome = ProfileCardOutcome & {
  /** Takes the place of one step back. */
  customGoBack?: () => void;
};

/** Leaves the card after something has happened on it, and tells the screen that wants to know. */
export function useProfileCardGoBack({
  from,
  exploreParams,
}: Pick<ProfileCardParams, 'from' | 'exploreParams'>) {
  const navigation = useNavigation();
  const queryClient = useQueryClient();

  return function goBackScreen({ profileId, action, customGoBack }: Outcome): void {
    const target = returnTargets.get(from);
    // The user has left before the server answered: another step back would close the wrong screen.
    if (!navigation.isFocused()) {
      if (target) void dropFromList(queryClient, target.list, profileId);
      return;
    }
    if (!target) return (customGoBack ?? safeRouter.back)();
    const outcome: ProfileCardReturnParams = {
      from: ScreenName.TolvaneProfileCardScreen,
      profileId,
      action,
    };
    const isExplore = from === USER_PROFILE_CARD_FUNNEL.EXPLORE;
    returnTo({ pathname: target.screen, params: { ...(isExplore && exploreParams), ...outcome } });
  };
}
