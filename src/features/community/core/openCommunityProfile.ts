import { USER_PROFILE_CARD_FUNNEL } from '@/core/profile/userProfileCardFunnel';
import { openProfileCard } from '@/people/profile-card/openProfileCard';

/** Shows who is behind a nickname, once that has been revealed. */
export const openCommunityProfile = (
  id: number,
  nickname: string,
  profileImage?: string | null,
): void =>
  openProfileCard({
    profile: { id, nickname, images: profileImage ? [profileImage] : undefined },
    from: USER_PROFILE_CARD_FUNNEL.COMMUNITY,
  });
