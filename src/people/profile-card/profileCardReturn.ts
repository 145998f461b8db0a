import type { ParamValue } from '@/core/navigation/routeParams';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';

type ProfileCardAction = 'send-like' | 'send-special-like' | 'accept-like' | 'block';

/**
 * With these parameters a card returns to the recommendations, the people nearby or the people of a tag.
 * To any other screen it only goes back.
 */
export type ProfileCardReturnParams = {
  from: typeof ScreenName.TolvaneProfileCardScreen;
  profileId: number;
  action: ProfileCardAction;
};

export type ProfileCardOutcome = Pick<ProfileCardReturnParams, 'profileId' | 'action'>;

/** What has happened on a card that the screen had opened, out of the screen's own `useParams`. */
export function readProfileCardOutcome({
  from,
  profileId,
  action,
}: Partial<Record<string, ParamValue>>): ProfileCardOutcome | undefined {
  if (from !== ScreenName.TolvaneProfileCardScreen || !action) return undefined;
  const id = Number(profileId);
  return id ? { profileId: id, action: action as ProfileCardAction } : undefined;
}

/** Call it once the outcome is dealt with: parameters stay with the screen and would come up again. */
export const clearProfileCardOutcome = () =>
  safeRouter.setParams({ from: undefined, profileId: undefined, action: undefined });
