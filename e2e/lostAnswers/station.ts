import type { Account } from '../../backend/accounts';
import type { Backend } from '../../backend/server';
import { rate, sendLike, viewProfile } from '../../backend/world/relations';
import { buttonsOf } from '../support/buttons';
import { until } from '../support/expect';
import { meetAnew } from '../support/people';
import { textsOf } from '../support/texts';
import { findAccount, personOf } from '../support/user';
import { chapter, seesThatItIsDone } from './chapter';

const path = '/api/mirvo/relation/v1/station';

/** One woman in each of his lists, and one whose profile he hasn't opened yet. */
function fillStation(backend: Backend, account: Account) {
  const { world } = backend;
  const { me, others } = meetAnew(backend, account, 5);
  const [asking, visitor, rated, rating, locked] = others;
  if (!asking || !visitor || !rated || !rating || !locked) throw new Error('Too few women');
  sendLike(world, asking, me, { category: 'like', path: 'etc', tags: [] });
  viewProfile(world, visitor, me, 'nearby');
  const up = { type: 'up', isQaCard: false } as const;
  rate(world, me, rated, up);
  rate(world, rating, me, up);
  rate(world, locked, me, up);
  for (const { id } of world.unlocks.filter(({ targetUserId }) => targetUserId === locked.id))
    world.unlocks.remove(id);
}

export const station = chapter({
  name: 'what a man clears up in the station',
  who: (market) => findAccount({ market, gender: 'M', userState: 'active' }),
  start: (account) => ({
    path: '/main/station/received',
    prepare: (backend) => fillStation(backend, account),
  }),
  writes: async (app, account) => {
    const { page, backend } = app;
    const { world } = backend;
    const text = textsOf(account.market);
    const me = personOf(app, account);
    const { press, button, leaves } = buttonsOf(page);
    const isMine = ({ userId }: { userId: number }) => userId === me.id;
    const isToMe = ({ targetUserId }: { targetUserId: number }) => targetUserId === me.id;
    const nameOf = (userId = 0) => world.people.get(userId)?.nickname ?? '';
    const asking = nameOf(world.likes.find(isToMe)?.userId);
    const visitor = nameOf(world.profileViews.find(isToMe)?.userId);
    const rated = nameOf(world.ratings.find(isMine)?.targetUserId);
    const [rating = '', locked = ''] = world.ratings
      .filter(isToMe)
      .map(({ userId }) => nameOf(userId));
    const isHidden = ({ hiddenFrom }: { hiddenFrom: number[] }) => hiddenFrom.includes(me.id);
    const hiddenRatings = () => world.ratings.filter(isHidden).length;
    const unlock = async () => {
      await press(locked);
      await page
        .getByRole('dialog')
        .getByRole('button', { name: text('프로필 보기') })
        .click();
    };

    /** Who has rated him first is the last one. */
    const passLast = () =>
      page
        .getByRole('button', { name: text('패스'), exact: true })
        .last()
        .click();

    return {
      'relation.deleteProfileLock': {
        call: 'DELETE /api/mirvo/relation/v1/profile-lock',
        lookUp: `GET ${path}/receive-rating`,
        reach: () => button(locked).waitFor(),
        press: unlock,
        pressAgain: unlock,
        ends: () => until('her card opens', () => page.url().includes('profile-card')),
        count: () => world.unlocks.filter(isMine).length,
        price: 2,
      },
      'relation.deleteStationReceiveRating': {
        call: `DELETE ${path}/receive-rating`,
        reach: () => press(text('뒤로 가기')),
        press: passLast,
        pressAgain: seesThatItIsDone,
        ends: leaves(rating),
        count: hiddenRatings,
      },
      'relation.deleteStationReceiveLike': {
        call: `DELETE ${path}/receive-like`,
        press: () => press(text('넘기기')),
        pressAgain: seesThatItIsDone,
        ends: leaves(asking),
        count: () => world.likes.filter(isHidden).length,
      },
      'relation.deleteProfileView': {
        call: `DELETE ${path}/profile-view`,
        reach: () => press(`${visitor}${text('님')}`),
        press: () => press(text('삭제')),
        pressAgain: seesThatItIsDone,
        ends: leaves(visitor),
        count: () => world.profileViews.filter(isHidden).length,
      },
      'relation.deleteStationSendRating': {
        call: `DELETE ${path}/send-rating`,
        reach: async () => {
          await press(text('뒤로 가기'));
          await page.getByRole('tab', { name: text('보낸 관심') }).click();
        },
        press: () => press(text('삭제')),
        pressAgain: seesThatItIsDone,
        ends: leaves(rated),
        count: hiddenRatings,
      },
    };
  },
});
