import { readId, readOneOf, type RouteParams } from '@/core/navigation/routeParams';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';

const actions = ['send-like', 'send-special-like', 'accept-like', 'block'] as const;

/**
 * With these parameters a card returns to the recommendations, the people nearby or the people of a tag.
 * To any other screen it only goes back.
 */
export type ProfileCardReturnParams = {
  from: typeof ScreenName.TolvaneProfileCardScreen;
  profileId: number;
  action: (typeof actions)[number];
};

export type ProfileCardOutcome = Pick<ProfileCardReturnParams, 'profileId' | 'action'>;

/** What has happened on a card that the screen had opened, out of the screen's own parameters. */
export function readProfileCardOutcome(params: RouteParams): ProfileCardOutcome | undefined {
  if (params.from !== ScreenName.TolvaneProfileCardScreen) return undefined;
  const profileId = readId(params.profileId);
  const action = readOneOf(actions)(params.action);
  return profileId && action ? { profileId, action } : undefined;
}

/** Call it once the outcome is dealt with: parameters stay with the screen and would come up again. */
export const clearProfileCardOutcome = () =>
  safeRouter.setParams({ from: undefined, profileId: undefined, action: undefined });
