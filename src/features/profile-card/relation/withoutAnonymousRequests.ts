import type { LikeEntry, RelationRecord } from '@/core/api/records/person';

/** A request from the board whose receiver hasn't agreed yet to show their face. */
const isAnonymous = ({ path, property }: LikeEntry) =>
  path === 'community' && property?.isViewed === false;

type Standing = Pick<RelationRecord, 'relation' | 'subRelation'>;

/** How two people stand who are no friends. */
function describeStanding(
  { likes = [], ratings = [] }: NonNullable<RelationRecord['data']>,
  otherUserId: number,
): Standing {
  const received = likes.find(({ userId }) => userId === otherUserId);
  if (received) return { relation: 'like', subRelation: `receive_${received.category}` };
  const [sent] = likes;
  if (sent) return { relation: 'like', subRelation: `send_${sent.category}` };

  const ups = ratings.filter(({ type }) => type === 'up');
  const isRated = ups.some(({ userId }) => userId === otherUserId);
  const isRating = ups.some(({ userId }) => userId !== otherUserId);
  if (isRated && isRating) return { relation: 'rating', subRelation: 'both_up' };
  if (isRated) return { relation: 'rating', subRelation: 'rated_up' };
  if (isRating) return { relation: 'rating', subRelation: 'rating_up' };
  return { relation: 'not_related' };
}

/** How the viewer and the other user stand as far as their faces go. */
export function withoutAnonymousRequests(
  record: RelationRecord,
  otherUserId: number,
): RelationRecord {
  const { relation, data } = record;
  if (!data?.likes?.some(isAnonymous)) return record;
  const open = { ...data, likes: data.likes.filter((like) => !isAnonymous(like)) };
  const standing = relation === 'like' ? describeStanding(open, otherUserId) : {};
  return { ...record, subRelation: undefined, ...standing, data: open };
}
