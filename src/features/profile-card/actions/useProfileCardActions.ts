import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';

import { isMutualHighRating } from '@/core/match/ratingRules';
import { useMatchFunnelLog } from '@/core/match/useMatchFunnelLog';
import { useSession } from '@/core/session';
import { useChatUnreadCount } from '@/features/chat/cache/useChatUnreadCount';
import { getProfileTag } from '@/people/cards/getProfileTag';
import { useStationRefusalHandler } from '@/features/station/handlers/useStationRefusalHandler';
import { usePostLikeAcceptMutation } from '@/features/station/likes/likeMutations';
import { isAlreadyDoneError, isPointNotEnoughError } from '@/people/refusals';
import { useSendLikeAction } from '@/features/station/likes/useSendLikeAction';
import { syncStationCachesOnInteraction } from '@/features/station/sync/syncStationCachesOnInteraction';
import { useTagNotification } from '@/ui/overlays';
import type { ProfileCardParams } from '@/people/profile-card/profileCardParams';
import type { ProfileCardAction } from '@/people/profile-card/profileCardReturn';

import type { ProfileCardDetail } from '../detail/createProfileCardDetail';
import { hasPendingLike } from '../origin/getProfileCardFloatingButtonState';
import { convertFunnelToLikePath, convertFunnelToLikeSource } from '../origin/origins';
import { useProfileCardGoBack } from './useProfileCardGoBack';

type Card = { detail?: ProfileCardDetail; params: ProfileCardParams };

/** Likes, sparks and accepts from somebody's card. Each that succeeds closes the card. */
export function useProfileCardActions({ detail, params }: Card) {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const { userId: myUserId } = useSession();
  const { open: openToast } = useTagNotification();
  const { sendLike, sendSpecialLike } = useSendLikeAction();
  const { mutateAsync: postAccept, isPending: isAccepting } = usePostLikeAcceptMutation();
  const { logSendLike, logAcceptLike } = useMatchFunnelLog();
  const { updateUnreadCount } = useChatUnreadCount();
  const tellRefusal = useStationRefusalHandler();
  const goBackScreen = useProfileCardGoBack(params);

  const path = convertFunnelToLikePath(params.from);
  const source = convertFunnelToLikeSource(params.from);

  const complete = (action: Exclude<ProfileCardAction, 'block'>, profileId: number) => {
    syncStationCachesOnInteraction(queryClient, { type: action, profileId });
    if (action === 'accept-like') {
      // The new chat counts as unread. Without a chat service the count follows with the next poll.
      updateUnreadCount({ context: 'accept-like', skipCache: true }).catch(() => undefined);
    }
    goBackScreen({ action, profileId });
  };

  const handleSendLike = async ({ isSpecialLike }: { isSpecialLike: boolean }): Promise<void> => {
    if (!detail?.userData) return;
    const { profileId, userId, nickname, firstImage, relation, userData } = detail;
    if (hasPendingLike(relation?.data?.likes, myUserId)) {
      const message = isSpecialLike
        ? t('상대에게 스파크 신청할 수 없어요.t')
        : t('상대에게 친구 신청할 수 없어요.t');
      return openToast({ type: 'warn', message });
    }
    const action = isSpecialLike ? 'send-special-like' : 'send-like';
    const tags = getProfileTag({
      relation: relation?.relation ?? 'not_related',
      lastActivityAt: detail.lastActivityAt,
      tagStandards: detail.tagStandards,
    });
    const send = isSpecialLike ? sendSpecialLike : sendLike;
    try {
      const likeResponse = await send({
        targetProfileId: profileId,
        path,
        tags,
        profile: { imageUrl: firstImage ?? '', nickname: nickname ?? '' },
      });
      logSendLike({
        source,
        profile: userData,
        profileTags: tags,
        likeResponse,
        ...(isSpecialLike && { isSpecial: true, isResendSpecial: true }),
        isBothUp: isMutualHighRating({
          targetUserRatingList: relation?.data?.ratings,
          myUserId,
          targetUserId: userId,
        }),
      });
    } catch (error) {
      if (isPointNotEnoughError(error)) return;
      if (!isAlreadyDoneError(error)) return tellRefusal(error);
    }
    complete(action, profileId);
  };

  const handleAcceptLike = async (): Promise<void> => {
    if (!detail?.userData || isAccepting) return;
    const { profileId, receivedSpecialLike, relation, userData } = detail;
    try {
      await postAccept({
        targetProfileId: profileId,
        category: receivedSpecialLike ? 'special_like' : 'like',
        path,
      });
      logAcceptLike({
        source,
        isSpecial: relation?.subRelation === 'receive_special_like',
        isSpecialMessage: Boolean(receivedSpecialLike?.message),
        myUserId,
        profile: userData,
      });
    } catch (error) {
      if (!isAlreadyDoneError(error)) return tellRefusal(error);
    }
    complete('accept-like', profileId);
  };

  return { handleSendLike, handleAcceptLike, goBackScreen };
}
