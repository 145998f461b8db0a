import { wrapPayload } from '@/core/navigation/routeParams';
import { ScreenName } from '@/core/navigation/ScreenName';
import { safeRouter } from '@/core/navigation/safeRouter';
import { USER_PROFILE_CARD_FUNNEL } from '@/core/profile/userProfileCardFunnel';

/** Opens the profile card of the one whom the user talks to. */
export const openProfile = (id: number) =>
  safeRouter.navigate({
    pathname: ScreenName.TolvaneProfileCardScreen,
    params: wrapPayload({ profile: { id }, from: USER_PROFILE_CARD_FUNNEL.CHAT_ROOM_CHAT_ROOM }),
  });
