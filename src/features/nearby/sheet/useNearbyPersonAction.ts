import type { NearbyCard } from '@/core/api/records/match';
import { USER_PROFILE_CARD_FUNNEL } from '@/core/profile/userProfileCardFunnel';
import { openProfileCard } from '@/people/profile-card/openProfileCard';
import { useUnlockProfileAction } from '@/people/deeds/useUnlockProfileAction';
import { useRecordProfileView } from '@/people/deeds/useRecordProfileView';
import { pauseBetweenSheets } from '@/ui/sheets';

type NearbyPersonActionOptions = {
  selectedHexId?: string;
  /** The card comes now. */
  onOpen: (card: NearbyCard) => void;
};

/** Opens the profiles of a cell's people. */
export function useNearbyPersonAction({ selectedHexId, onOpen }: NearbyPersonActionOptions) {
  const { openUnlockProfileWithBottomSheet, logProfileUnlock, isInFront } =
    useUnlockProfileAction();
  const recordProfileView = useRecordProfileView();

  const openCard = (card: NearbyCard) => {
    const { profileId } = card;
    recordProfileView({ targetProfileId: profileId, path: USER_PROFILE_CARD_FUNNEL.NEARBY });
    onOpen(card);
    openProfileCard({ from: USER_PROFILE_CARD_FUNNEL.NEARBY, profile: { id: profileId } });
  };

  /** The user pays first where the profile is locked. */
  return async function openPerson(card: NearbyCard): Promise<void> {
    const { isProfileUnlock, profileId, userId, featureId, profile } = card;
    if (isProfileUnlock) {
      openCard(card);
      return;
    }
    if (selectedHexId === undefined) return;
    try {
      await openUnlockProfileWithBottomSheet({
        purchaseContext: 'unlock_profile_nearby',
        params: { profileId, featureId, feature: 'nearby' },
      });
    } catch {
      // The user has left, or has been told why.
      return;
    }
    const { age, attractiveScore, gender, distance } = profile.profile;
    logProfileUnlock({
      context: 'nearby',
      profile: { userId, age, attractiveScore, gender, distance },
    });
    await pauseBetweenSheets();
    if (isInFront()) openCard(card);
  };
}
