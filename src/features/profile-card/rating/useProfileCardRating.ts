import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';

import { createQueryKey, failureWords } from '@/core/api';
import type { RatingEntry } from '@/core/api/records/person';
import type { UserProfileBody } from '@/core/api/records/profile';
import { isHighlyRatedByUser } from '@/core/match/ratingRules';
import { useSession } from '@/core/session';
import { sleep } from '@/core/sleep';
import { useRatePerson } from '@/people/deeds/useRatePerson';
import { isServerRefusal } from '@/people/refusals';
import { useTagNotification } from '@/ui/overlays';

import type { ProfileCardDetail } from '../detail/createProfileCardDetail';
import { convertFunnelToRatingSource } from '../origin/origins';

export type RatingType = 'down' | 'up' | 'double_up';

type Rating = { type: RatingType; score?: number; isBothUp: boolean };

/** The pressed button shows for a moment before the given rating takes the place of the buttons. */
const PAUSE_MS = { up: 100, double_up: 100, down: 200 };

function addRating(body: UserProfileBody | undefined, rating: RatingEntry) {
  if (!body) return undefined;
  const { relation } = body.data;
  const data = { ...relation?.data, ratings: [...(relation?.data?.ratings ?? []), rating] };
  return {
    ...body,
    data: { ...body.data, relation: { relation: 'not_related' as const, ...relation, data } },
  };
}

/** Rates the person from their card, as the rating tab does. */
export function useProfileCardRating({
  detail,
  funnel,
}: {
  detail?: ProfileCardDetail;
  funnel?: string;
}) {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const { userId: myUserId, gender: myGender } = useSession();
  const { open: openToast } = useTagNotification();
  const rate = useRatePerson();
  const ratings = detail?.relation?.data?.ratings ?? [];
  const { mutateAsync: send, isPending: isLoading } = useMutation({
    mutationFn: async ({ type, score, isBothUp }: Rating) => {
      if (!detail?.userData) throw new Error('There is nobody to rate');
      const outcome = await rate({
        profileId: detail.profileId,
        context: type,
        score,
        isRound: false,
        event: {
          source: convertFunnelToRatingSource(funnel),
          is_shortform_recommendation: ratings.some(({ isQaCard }) => isQaCard),
          is_both_up: isBothUp,
          profile: detail.userData,
        },
      });
      await sleep(PAUSE_MS[type]);
      return outcome;
    },
    meta: failureWords.byCaller,
  });
  const canRate = !isLoading && myUserId !== undefined && detail !== undefined;

  const showOwnRating = ({ type, score }: Pick<Rating, 'type' | 'score'>) => {
    if (!detail || myUserId === undefined) return;
    const { profileId, userId: targetUserId } = detail;
    // Its number and its time are known to the server alone; nobody reads them here.
    const rating = { userId: myUserId, targetUserId, targetProfileId: profileId, type, score };
    queryClient.setQueryData<UserProfileBody>(
      createQueryKey('UserProfile', { profileId }),
      (body) => addRating(body, rating as RatingEntry),
    );
  };

  const tellFailure = (message: string) => openToast({ type: 'negative', message });

  const handleRatingUp = async (type: 'up' | 'double_up', score?: number): Promise<void> => {
    if (!canRate) return;
    const isBothUp = isHighlyRatedByUser({ targetUserRatingList: ratings, userId: myUserId });
    try {
      const { isRepeated } = await send({ type, score, isBothUp });
      if (isRepeated) return tellFailure(t('이미 평가한 유저에요.t'));
    } catch (error) {
      return tellFailure(
        isServerRefusal(error)
          ? t('일시적인 오류가 발생했어요.t')
          : t('잠시 후 다시 시도해주세요.t'),
      );
    }
    showOwnRating({ type, score });
    if (!isBothUp) return;
    const message = score
      ? t('서로 관심 있어요! 친구 신청해 보세요.t')
      : t('서로 호감 있어요! 친구 신청해 보세요.t');
    openToast({ type: 'accent', message });
  };

  const handleRatingDown = async (score?: number): Promise<void> => {
    if (!canRate) return;
    const rating: Rating = { type: 'down', score, isBothUp: false };
    try {
      const { isRepeated } = await send(rating);
      if (!isRepeated) showOwnRating(rating);
    } catch {
      tellFailure(t('일시적인 오류가 발생했어요.t'));
    }
  };

  return {
    myGender,
    myRating: ratings.find(({ userId }) => userId === myUserId),
    nickname: detail?.nickname,
    isLoading,
    handleRatingUp,
    handleRatingDown,
  };
}

export type ProfileCardRating = ReturnType<typeof useProfileCardRating>;
