import { useQueryClient } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';

import { QueryKey } from '@/core/api';
import { safeRouter } from '@/core/navigation/safeRouter';
import type { RouteTarget } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { USER_PROFILE_CARD_FUNNEL } from '@/core/profile/userProfileCardFunnel';
import { removeCachedCard } from '@/features/home/deck/removeCachedCard';
import type { ProfileCardParams } from '@/people/profile-card/profileCardParams';
import type {
  ProfileCardOutcome,
  ProfileCardReturnParams,
} from '@/people/profile-card/profileCardReturn';

import { removeFromCardLists } from '../entry/editCardPages';

/** These screens take the person out of their list. */
const returnScreens = new Map<string | undefined, string>([
  [USER_PROFILE_CARD_FUNNEL.HOME_TAB_RECOMMENDATION, ScreenName.HomeTabScreen],
  [USER_PROFILE_CARD_FUNNEL.NEARBY, ScreenName.NearbyTopTabScreen],
  [USER_PROFILE_CARD_FUNNEL.EXPLORE, ScreenName.ExploreTagDetailScreen],
]);

/** Those of them that are lists of people in pages. */
const returnLists = new Map<string | undefined, readonly string[]>([
  [USER_PROFILE_CARD_FUNNEL.NEARBY, QueryKey.NearbyCardList],
  [USER_PROFILE_CARD_FUNNEL.EXPLORE, QueryKey.ExploreMatchTagCardList],
]);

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
    // The user has left before the server answered: another step back would close the wrong screen.
    if (!navigation.isFocused()) {
      if (action === 'accept-like') return;
      if (from === USER_PROFILE_CARD_FUNNEL.HOME_TAB_RECOMMENDATION)
        removeCachedCard(queryClient, profileId);
      const listsKey = returnLists.get(from);
      if (listsKey) removeFromCardLists(queryClient, listsKey, profileId);
      return;
    }
    const screen = returnScreens.get(from);
    if (!screen) return (customGoBack ?? safeRouter.back)();
    const outcome: ProfileCardReturnParams = {
      from: ScreenName.TolvaneProfileCardScreen,
      profileId,
      action,
    };
    const isExplore = from === USER_PROFILE_CARD_FUNNEL.EXPLORE;
    returnTo({ pathname: screen, params: { ...(isExplore && exploreParams), ...outcome } });
  };
}
