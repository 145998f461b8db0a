import { openProfile } from '../openProfile';
import { useChatRoom } from '../state/useChatRoom';

/** The partner's photo, and the way to their profile; neither once one of the two has left. */
export function usePartnerProfile() {
  const { chatProfile, partner, isDisconnected } = useChatRoom();
  const { profileId } = partner;
  if (isDisconnected) return {};
  return {
    photo: chatProfile?.images[0]?.path,
    openProfile: profileId ? () => openProfile(profileId) : undefined,
  };
}
