import type { TagCard } from '@/core/api/records/match';
import { USER_PROFILE_CARD_FUNNEL } from '@/core/profile/userProfileCardFunnel';
import { sleep } from '@/core/sleep';
import { openProfileCard } from '@/people/profile-card/openProfileCard';
import { useUnlockProfileAction } from '@/people/deeds/useUnlockProfileAction';
import { useRecordProfileView } from '@/people/deeds/useRecordProfileView';

import { encodeParentheses } from '../tags/parentheses';
import type { ExploreTagDetailParams } from './exploreTagDetailParams';

/** Lets the sheet go before the card comes. */
const PAUSE_BEFORE_CARD = 300;

/** Opens the profiles of a tag's people. */
export function useTagPeopleAction(routeParams: ExploreTagDetailParams) {
  const { name } = routeParams;
  const { openUnlockProfileWithBottomSheet, logProfileUnlock, isInFront } =
    useUnlockProfileAction();
  const recordProfileView = useRecordProfileView();

  const openCard = (profileId: number) => {
    recordProfileView({ targetProfileId: profileId, path: USER_PROFILE_CARD_FUNNEL.EXPLORE });
    openProfileCard({
      profile: { id: profileId },
      from: USER_PROFILE_CARD_FUNNEL.EXPLORE,
      exploreParams: { ...routeParams, name: encodeParentheses(name) },
    });
  };

  /** The user pays first where the profile is locked. */
  return async function openPerson({ profileId, featureId, isProfileUnlock, profile }: TagCard) {
    if (isProfileUnlock) {
      openCard(profileId);
      return;
    }
    try {
      await openUnlockProfileWithBottomSheet({
        purchaseContext: 'unlock_profile_explore',
        params: { profileId, feature: 'explore', featureId },
      });
    } catch {
      // The user has left, or has been told why.
      return;
    }
    logProfileUnlock({ context: 'explore', profile: profile.profile });
    await sleep(PAUSE_BEFORE_CARD);
    if (isInFront()) openCard(profileId);
  };
}
