import { accounts } from '../../../accounts';
import { boardCategories, boardTags, joinBoard } from '../../board';
import { castVote, writeComment, writePost } from '../../boardDeeds';
import { isShown } from '../../matching';
import type { Person } from '../../people';
import { toE164 } from '../../phone';
import { createRandom, type Random } from '../../random';
import { isFromBoard } from '../../relations';
import { day, hour } from '../../time';
import { personByPhone, type World } from '../../world';
import { requestStories } from './requests';
import { readScripts, type BoardScript } from './script';
import { tellAll, type Story } from './story';

const boardAge = 12 * day;
/** How long people go on answering a post. */
const attention = 9 * hour;
const readersOfPost = 26;
/** When the regulars have last looked at what concerns them. */
const lastVisit = 12 * hour;

interface Cast {
  author: Person;
  readers: readonly Person[];
}

/** A regular writes every fifth post, and is among the first to answer every third. */
function castPost(
  index: number,
  [first, second, ...others]: readonly Person[],
  regular?: Person,
): Cast | undefined {
  if (!first || !second) return undefined;
  if (!regular) return { author: first, readers: [second, ...others] };
  if (index % 5 === 2) return { author: regular, readers: [first, second, ...others] };
  const readers = index % 3 === 0 ? [second, regular, ...others] : [second, ...others, regular];
  return { author: first, readers };
}

function* tellPost(
  world: World,
  categoryId: number,
  script: BoardScript,
  { author, readers }: Cast,
  age: number,
  random: Random,
): Story {
  // Few posts are loved by many.
  const voters = random.some(readers, 1 + random.next() ** 2 * readers.length);
  const deeds = script.threads.flatMap(({ replies }) => [0, ...replies]).length + voters.length;
  const longestPause = Math.min(attention, age) / deeds;
  let at = world.now() - age;
  const pause = () => (at += longestPause * (0.2 + 0.8 * random.next()));

  yield at;
  const post = writePost(world, author, {
    categoryId,
    type: script.regionCode === undefined ? 'normal' : 'hangout',
    regionCode: script.regionCode,
    title: script.title,
    content: script.content,
    images: script.photo ? [`/photo/scene/${script.photo}.svg`] : [],
  });
  post.viewCount = voters.length * random.between(8, 40);

  function* vote(count: number): Story {
    for (const voter of voters.splice(0, count)) {
      yield pause();
      castVote(world, voter, 'post', post, random.chance(0.9) ? 'upvote' : 'downvote');
    }
  }
  const queue = readers.values();
  const nextReader = () => queue.next().value ?? author;
  for (const { speaker, words, replies } of script.threads) {
    yield* vote(random.between(0, 2));
    yield pause();
    const beginner = speaker === 'author' ? author : nextReader();
    const comment = writeComment(world, beginner, post, words);
    for (const fan of random.some(readers, random.between(0, 5)))
      castVote(world, fan, 'comment', comment, 'upvote');
    for (const reply of replies) {
      yield pause();
      const person = { author, beginner, reader: undefined }[reply.speaker] ?? nextReader();
      const mention = person === beginner ? '' : `@${beginner.boardName} `;
      writeComment(world, person, post, mention + reply.words, comment);
    }
  }
  yield* vote(voters.length);
}

function* tellVisit(world: World, { id }: Person): Story {
  yield world.now() - lastVisit;
  for (const news of world.activities.filter(({ userId }) => userId === id)) news.isRead = true;
  for (const like of world.likes.filter(({ targetUserId }) => targetUserId === id))
    if (isFromBoard(like)) like.isRead = true;
}

/**
 * Lets the board live for some days before the first one. The accounts of everyday users have taken part, but
 * never two of them in one post: they stay strangers, so that they can be tried out together.
 */
export function addBoard(world: World): void {
  const members = world.people.filter(({ hasCommunityProfile }) => hasCommunityProfile);
  members.forEach((person) => joinBoard(world, person));
  const phones = accounts.map(({ phone, market }) => toE164(phone, market));
  const crowd = members.filter((person) => isShown(person) && !phones.includes(person.phone));
  const regulars = accounts.flatMap(({ phone, market, userState, isNewcomer }) => {
    const person = personByPhone(world, toE164(phone, market));
    return person?.hasCommunityProfile && userState === 'active' && !isNewcomer ? person : [];
  });

  const posts = boardCategories.flatMap((category) => {
    const hasTag = (person: Person) => boardTags(person, category).length > 0;
    const writers = crowd.filter(hasTag);
    return readScripts(category.name).flatMap((script, index, { length }) => {
      // Chance of its own, so that a new post changes nothing else.
      const random = createRandom(category.id * 1000 + index);
      const regular = regulars[index % regulars.length];
      const cast = castPost(
        index,
        random.some(writers, readersOfPost),
        regular && hasTag(regular) ? regular : undefined,
      );
      const age = (boardAge * (length - index - random.next())) / length;
      return cast ? tellPost(world, category.id, script, cast, age, random) : [];
    });
  });
  tellAll(world, [
    ...posts,
    ...regulars.flatMap((person) => requestStories(world, person, crowd)),
    ...regulars.map((person) => tellVisit(world, person)),
  ]);
}
