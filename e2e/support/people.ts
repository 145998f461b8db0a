import type { Account } from '../../backend/accounts';
import type { Backend } from '../../backend/server';
import { currentDeck } from '../../backend/world/decks';
import { personOf } from './user';

/** People whom the user has never met, first among the cards of the day. */
export function meetAnew(backend: Backend, account: Account, count: number) {
  const { world } = backend;
  const me = personOf({ backend }, account);
  const isOurs = ({ userId, targetUserId }: { userId: number; targetUserId: number }) =>
    [userId, targetUserId].includes(me.id);
  for (const table of [world.likes, world.ratings, world.profileViews] as const)
    for (const { id } of table.filter(isOurs)) table.remove(id);
  const others = world.people
    .filter(
      ({ id, market, gender, userState }) =>
        market === me.market &&
        gender !== me.gender &&
        userState === 'active' &&
        !world.connections.find(({ userIds }) => userIds.includes(id)),
    )
    .slice(0, count);
  currentDeck(world, me).userIds = others.map(({ id }) => id);
  for (const { id } of others)
    world.unlocks.add({ userId: me.id, targetUserId: id, at: world.now() });
  return { me, others };
}
