import { useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { isMutualHighRating } from '@/core/match/ratingRules';
import { useSession } from '@/core/session';
import { getProfileTag } from '@/people/cards/getProfileTag';
import { useAcceptLike } from '@/people/deeds/useAcceptLike';
import { useLikes } from '@/people/deeds/useLikes';
import type { ProfileCardParams } from '@/people/profile-card/profileCardParams';
import { useTagNotification } from '@/ui/overlays';

import type { ProfileCardDetail } from '../detail/createProfileCardDetail';
import { hasPendingLike } from '../origin/getProfileCardFloatingButtonState';
import { convertFunnelToLikePath, convertFunnelToLikeSource } from '../origin/origins';
import { listBehindCard, useProfileCardGoBack } from './useProfileCardGoBack';

type Card = { detail?: ProfileCardDetail; params: ProfileCardParams };

/** Likes, sparks and accepts from somebody's card. Each that succeeds closes the card. */
export function useProfileCardActions({ detail, params }: Card) {
  const { t } = useTranslation();
  const { userId: myUserId } = useSession();
  const { open: openToast } = useTagNotification();
  const { like, spark } = useLikes();
  const accept = useAcceptLike();
  const isAccepting = useRef(false);
  const goBackScreen = useProfileCardGoBack(params);

  const path = convertFunnelToLikePath(params.from);
  const source = convertFunnelToLikeSource(params.from);

  const handleSendLike = async ({ isSpecialLike }: { isSpecialLike: boolean }): Promise<void> => {
    if (!detail?.userData) return;
    const { profileId, userId, nickname, firstImage, relation, userData } = detail;
    if (hasPendingLike(userData.relation?.data?.likes, myUserId)) {
      const message = isSpecialLike
        ? t('상대에게 스파크 신청할 수 없어요.t')
        : t('상대에게 친구 신청할 수 없어요.t');
      return openToast({ type: 'warn', message });
    }
    const tags = getProfileTag({
      relation: relation?.relation ?? 'not_related',
      lastActivityAt: detail.lastActivityAt,
      tagStandards: detail.tagStandards,
    });
    const isLiked = await (isSpecialLike ? spark : like)({
      targetProfileId: profileId,
      path,
      tags,
      profile: { imageUrl: firstImage ?? '', nickname: nickname ?? '' },
      slidesOutOf: listBehindCard(params.from),
      event: {
        source,
        profile: userData,
        profileTags: tags,
        ...(isSpecialLike && { isSpecial: true, isResendSpecial: true }),
        isBothUp: isMutualHighRating({
          targetUserRatingList: relation?.data?.ratings,
          myUserId,
          targetUserId: userId,
        }),
      },
    });
    if (isLiked)
      goBackScreen({ action: isSpecialLike ? 'send-special-like' : 'send-like', profileId });
  };

  const handleAcceptLike = async (): Promise<void> => {
    if (!detail?.userData || isAccepting.current) return;
    const { profileId, receivedSpecialLike, relation, userData } = detail;
    isAccepting.current = true;
    const outcome = await accept({
      profileId,
      category: receivedSpecialLike ? 'special_like' : 'like',
      path,
      event: {
        source,
        isSpecial: relation?.subRelation === 'receive_special_like',
        isSpecialMessage: Boolean(receivedSpecialLike?.message),
        profile: userData,
      },
    });
    isAccepting.current = false;
    if (outcome !== 'refused') goBackScreen({ action: 'accept-like', profileId });
  };

  return { handleSendLike, handleAcceptLike, goBackScreen };
}
