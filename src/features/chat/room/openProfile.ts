import { USER_PROFILE_CARD_FUNNEL } from '@/core/profile/userProfileCardFunnel';
import { openProfileCard } from '@/people/profile-card/openProfileCard';

/** Opens the profile card of the one whom the user talks to. */
export const openProfile = (id: number) =>
  openProfileCard({ profile: { id }, from: USER_PROFILE_CARD_FUNNEL.CHAT_ROOM_CHAT_ROOM });
