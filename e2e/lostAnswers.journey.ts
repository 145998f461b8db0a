/*
 * Turns the chapters into journeys, one for each market of a chapter. A journey picks the account,
 * starts the app with it, lets the chapter build its table of writes, and hands that table to
 * loseAnswers, which goes through it in order.
 */
import { account, returning } from './lostAnswers/account';
import { answers } from './lostAnswers/answers';
import { boardMember } from './lostAnswers/boardMember';
import { boardReader } from './lostAnswers/boardReader';
import type { Chapter, NamesIn } from './lostAnswers/chapter';
import { loseAnswers } from './lostAnswers/chapter';
import { chats } from './lostAnswers/chats';
import { leaving } from './lostAnswers/leaving';
import { likes } from './lostAnswers/likes';
import { morePeople } from './lostAnswers/morePeople';
import { opinions } from './lostAnswers/opinions';
import { people } from './lostAnswers/people';
import { profile } from './lostAnswers/profile';
import { packs, plans } from './lostAnswers/purchases';
import { mensRatings, womensRatings } from './lostAnswers/ratings';
import { station } from './lostAnswers/station';
import { signingIn } from './lostAnswers/signingIn';
import {
  askingForReview,
  placing,
  provingIdentity,
  finishing,
  signingUp,
} from './lostAnswers/signUp';
import type { WriteName } from './lostAnswers/writeNames';
import { journey } from './support/journey';

/**
 * Left without a type of its own, so that the names of the writes survive in typeof chapters.
 * Annotated as Chapter[], it would no longer tell which writes are covered.
 */
const chapters = [
  people,
  account,
  returning,
  chats,
  packs,
  plans,
  profile,
  answers,
  opinions,
  leaving,
  boardMember,
  boardReader,
  likes,
  station,
  mensRatings,
  womensRatings,
  morePeople,
  signingIn,
  signingUp,
  finishing,
  askingForReview,
  placing,
  provingIdentity,
];

/** Who adds a write to the app adds it to a chapter: until then its name stands here as an error. */
export const forgotten: Record<Exclude<WriteName, NamesIn<(typeof chapters)[number]>>, never> = {};

for (const { name, markets, who, start, writes } of chapters satisfies Chapter[]) {
  for (const market of markets ?? (['KR', 'JP'] as const)) {
    journey(`${name} survives lost answers (${market})`, async ({ startApp }) => {
      const user = who(market);
      // What start returns is spread last and so wins over the account: a chapter that gives
      // account: undefined opens the app without a session.
      const app = await startApp({ account: user, ...start?.(user) });
      await loseAnswers(app, user, await writes(app, user));
    });
  }
}
