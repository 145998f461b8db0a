import { accounts, type Account } from '../../accounts';
import { sparks } from '../../chat/dialogues';
import { addChats } from '../../chat/seedChats';
import { candidatesFor } from '../matching';
import type { Person } from '../people';
import { toE164 } from '../phone';
import { questions, saveAnswer, traitGroup } from '../questions';
import type { Random } from '../random';
import { rate, sendLike, viewProfile } from '../relations';
import { subscriptionPlans } from './products';
import { promptAnswers } from './promptAnswers';
import { day, hour } from '../time';
import { credit } from '../wallet';
import { personByPhone, type World } from '../world';

const startPoints = 120;

/** What everybody has answered before the first day. */
export function addAnswers(world: World, random: Random): void {
  for (const person of world.people.filter(({ hasProfile }) => hasProfile)) {
    const list = questions[person.market];
    const prompts = list.filter(
      (each) => each.questionType === 'prompt' && each.questionGroup !== traitGroup,
    );
    for (const { id, question } of random.some(prompts, random.between(0, 3)))
      saveAnswer(world, person, id, random.pick(promptAnswers[question] ?? ['…']));
    const choices = list.filter(({ answer }) => answer.length > 0);
    for (const { id, answer } of choices)
      if (random.chance(0.7)) saveAnswer(world, person, id, random.pick(answer));
  }
}

/** Gives an account something to find in every list, the newest last. */
function addEncounters(world: World, person: Person, account: Account, random: Random): void {
  // The other accounts stay strangers, so that any two of them can be tried out together.
  const strangers = accounts.map(({ phone, market }) => toE164(phone, market));
  const candidates = candidatesFor(world, person).filter(
    (other) => other.preference.genders.includes(person.gender) && !strangers.includes(other.phone),
  );
  const people = random.some(candidates, 24);
  const others = candidates.filter((other) => !people.includes(other));
  const take = (count: number) => people.splice(0, count);
  const like = { category: 'like', path: 'recommendation', tags: [] } as const;
  const up = { type: 'up', score: 100, isQaCard: false } as const;

  addChats(world, person, [...take(3), ...(account.isNewcomer ? [] : others)]);
  take(5).forEach((other) => sendLike(world, other, person, { ...like, tags: [] }));
  take(1).forEach((other) =>
    sendLike(world, other, person, {
      category: 'special_like',
      path: 'recommendation',
      tags: [],
      message: random.pick(sparks[person.market]),
    }),
  );
  take(4).forEach((other) => rate(world, other, person, up));
  take(3).forEach((other) => viewProfile(world, other, person, 'nearby'));
  take(2).forEach((other) => sendLike(world, person, other, { ...like, tags: [] }));
  take(3).forEach((other) => rate(world, person, other, up));

  // So many that the lists go on behind their first page.
  if (account.isNewcomer) return;
  const crowd = others.slice(-20);
  crowd.splice(0, 6).forEach((other) => sendLike(world, other, person, { ...like, tags: [] }));
  crowd.splice(0, 7).forEach((other) => rate(world, other, person, up));
  crowd.forEach((other) => rate(world, person, other, up));
}

export function addStories(world: World, random: Random): void {
  for (const account of accounts) {
    const person = personByPhone(world, toE164(account.phone, account.market));
    if (person === undefined || !person.hasProfile) continue;
    const points = account.points ?? startPoints;
    credit(world, person, Math.min(points, 20), 'welcome', world.now() + 20 * day);
    credit(world, person, points - 20, 'purchase');
    if (account.subscribed) {
      person.subscription = {
        planId: subscriptionPlans.at(-1)?.id ?? 0,
        transactionToken: `seeded-${person.id}`,
        startsAt: world.now() - 3 * day,
        endsAt: world.now() + 27 * day,
        autoRenew: true,
      };
    }
    if (account.isNewcomer) world.answersByUser.delete(person.id);
    if (account.userState === 'active') addEncounters(world, person, account, random);
    if (account.userState === 'suspended' && account.reviewState === 'not_set') {
      world.messages.add({
        userId: person.id,
        type: 'service_block',
        descriptions: ['fake_profile'],
      });
    }
  }
  // Nothing of this happened at the very moment of the start.
  const moments = [world.likes.all(), world.ratings.all(), world.profileViews.all()].flat();
  moments.forEach((moment, index) => {
    moment.at -= ((moments.length - index) % 60) * hour;
  });
}
