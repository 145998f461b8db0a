import { openRequest, requestFriend } from '../../boardDeeds';
import type { Person } from '../../people';
import { createRandom, type Random } from '../../random';
import { acceptLike, isBetween, relationOf } from '../../relations';
import type { Like } from '../../rows';
import { day, hour, minute } from '../../time';
import type { World } from '../../world';
import type { Story } from './story';

/** How a friend request between a regular and somebody of the crowd has gone. */
interface Request {
  from: 'regular' | 'crowd';
  /** Before the start of the world. */
  sent: number;
  spark?: string;
  /** How long the receiver took to open the sender's profile, and then to accept. */
  openedAfter?: number;
  acceptedAfter?: number;
}

const requests: readonly Request[] = [
  { from: 'crowd', sent: 6 * day, openedAfter: 5 * hour, acceptedAfter: hour },
  {
    from: 'crowd',
    sent: 5 * day,
    spark:
      '올리신 글 읽다가 지하철에서 혼자 웃었어요. 저도 요즘 똑같은 고민을 하고 있었거든요. 글에서 다정한 분이라는 게 느껴져서, 괜찮으시면 커피 한잔하면서 그다음 이야기도 듣고 싶어요!',
    openedAfter: 7 * hour,
  },
  { from: 'regular', sent: 4 * day, openedAfter: 20 * hour },
  { from: 'crowd', sent: 3 * day, openedAfter: 2 * hour },
  { from: 'crowd', sent: 2 * day },
  {
    from: 'regular',
    sent: 2 * day - hour,
    spark: '댓글이 너무 따뜻해서 용기 냈어요.',
    openedAfter: 9 * hour,
  },
  { from: 'crowd', sent: 30 * hour, spark: '저랑 생각이 똑같아서 놀랐어요. 반가워요!' },
  { from: 'regular', sent: 26 * hour },
  { from: 'crowd', sent: 20 * hour },
  { from: 'regular', sent: 8 * hour, spark: '저도 그 동네 살아요! 빵집 정보 나눠요.' },
  { from: 'crowd', sent: 5 * hour },
  { from: 'regular', sent: 3 * hour },
  { from: 'crowd', sent: 40 * minute, spark: '방금 쓰신 글에 백 번 공감하고 갑니다 :)' },
];

/** What somebody has left on the board last, from where a request can reach them. */
function traceOf(world: World, { id }: Person): Like['source'] {
  const isTheirs = ({ userId }: { userId: number }) => userId === id;
  const post = world.posts.filter(isTheirs).at(-1);
  const comment = world.comments.filter(isTheirs).at(-1);
  if (post && (!comment || post.at > comment.at)) return { type: 'post', id: post.id };
  return comment && { type: 'comment', id: comment.id };
}

function* tellRequest(
  world: World,
  regular: Person,
  crowd: readonly Person[],
  { from, sent, spark, openedAfter, acceptedAfter }: Request,
  random: Random,
): Story {
  let at = world.now() - sent;
  yield at;
  const isFree = (other: Person) => {
    if (world.likes.find(isBetween(regular, other))) return false;
    const { relation } = relationOf(world, regular, other);
    if (from === 'crowd') return relation !== 'connection';
    // Who has consented leaves the lists of the station, which are to stay full.
    return relation === 'not_related';
  };
  const people = crowd.filter(
    (other) =>
      regular.preference.genders.includes(other.gender) &&
      other.preference.genders.includes(regular.gender) &&
      isFree(other) &&
      traceOf(world, other) !== undefined,
  );
  const other = random.pick(people);
  const [sender, receiver] = from === 'regular' ? [regular, other] : [other, regular];
  const like = requestFriend(world, sender, receiver, {
    category: spark ? 'special_like' : 'like',
    message: spark,
    source: traceOf(world, receiver),
  });
  if ('channelUrl' in like || openedAfter === undefined) return;
  yield (at += openedAfter);
  openRequest(world, like);
  if (acceptedAfter === undefined) return;
  yield (at += acceptedAfter);
  acceptLike(world, receiver, sender);
}

export const requestStories = (world: World, regular: Person, crowd: readonly Person[]): Story[] =>
  requests.map((request, index) =>
    tellRequest(world, regular, crowd, request, createRandom(regular.id * 100 + index)),
  );
