import type { Gender } from '@/core/api/records/common';
import type { RelationRecord } from '@/core/api/records/person';
import { getFormatTimeAgo } from '@/core/dates/relativeTime';
import { translate, type TextKey } from '@/core/i18n';

import type { RelationAnimation } from './relationAnimations';

type RelationBanner = { title: string; lottie?: RelationAnimation };

type Viewer = { gender?: Gender; userId?: number };

const banner = (title: TextKey, lottie?: RelationAnimation): RelationBanner => ({
  title: translate(title),
  lottie,
});

function convertSentLike({ data }: RelationRecord, userId: number | undefined) {
  const myLike = data?.likes?.find((like) => like.userId === userId);
  const readAt = myLike?.isRead ? getFormatTimeAgo(myLike.updatedAt) : '';
  return readAt
    ? { title: translate('{{value}} 내 친구 신청을 확인했어요.t', { value: readAt }) }
    : undefined;
}

/** In a line, how the viewer and the person stand; nothing when there is nothing to tell. */
export function convertRelation(
  record: RelationRecord | null | undefined,
  { gender, userId }: Viewer,
): RelationBanner | undefined {
  if (!record) return undefined;
  const { relation, subRelation, data } = record;
  if (data?.connection?.state === 'disconnected') return banner('대화가 종료되었어요.t');
  if (relation === 'connection') return banner('축하해요! 친구가 되었어요.t', 'Congrats');
  const isMan = gender === 'M';
  switch (`${relation}/${subRelation}`) {
    case 'like/receive_like':
      return banner('나에게 친구 신청을 보냈어요.t', 'AddFriend');
    case 'like/send_like':
      return convertSentLike(record, userId) ?? banner('친구 신청을 보냈어요.t', 'AddFriend');
    case 'like/receive_special_like':
      return banner('나에게 스파크를 보냈어요.t', 'Spark');
    case 'like/send_special_like':
      return convertSentLike(record, userId) ?? banner('스파크를 보냈어요.t', 'Spark');
    case 'rating/rated_up':
      return isMan
        ? banner('나에게 호감 있어요.t', 'RatingUp')
        : banner('나에게 관심 있어요.t', 'Star');
    case 'rating/both_up':
      return isMan
        ? banner('서로 호감 있어요! 친구 신청해 보세요.t', 'Highfive')
        : banner('서로 관심 있어요! 친구 신청해 보세요.t', 'Highfive');
    default:
      return undefined;
  }
}
