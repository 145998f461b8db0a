import type { RelationRecord } from '@/core/api/records/person';
import { initI18n } from '@/core/i18n';

import { hour, serverTime } from '../../../../backend/world/time';
import { convertRelation } from './convertRelation';

beforeAll(() => initI18n('ko'));

const like = (userId: number, isRead: boolean) => ({
  id: 1,
  userId,
  profileId: 11,
  targetProfileId: 22,
  direction: 'send' as const,
  category: 'like' as const,
  isRead,
  updatedAt: serverTime(Date.now() - 3 * hour),
});

const sent = (subRelation: RelationRecord['subRelation'], ...likes: ReturnType<typeof like>[]) =>
  ({ relation: 'like', subRelation, data: { likes } }) satisfies RelationRecord;

const ended = { connection: { state: 'disconnected' } };

const read = '3시간 전 내 친구 신청을 확인했어요';
const over = '대화가 종료되었어요';

test.each<[string, RelationRecord | null, { title: string; lottie?: string } | undefined]>([
  [
    'a like on its way',
    sent('send_like', like(1, false)),
    { title: '친구 신청을 보냈어요', lottie: 'AddFriend' },
  ],
  [
    'a like of which only theirs is left',
    sent('send_like', like(2, true)),
    { title: '친구 신청을 보냈어요', lottie: 'AddFriend' },
  ],
  ['a like that was read', sent('send_like', like(1, true)), { title: read }],
  ['a spark that was read', sent('send_special_like', like(1, true)), { title: read }],
  [
    'a received spark',
    sent('receive_special_like', like(2, true)),
    { title: '나에게 스파크를 보냈어요', lottie: 'Spark' },
  ],
  [
    'a friend',
    { relation: 'connection' },
    { title: '축하해요! 친구가 되었어요', lottie: 'Congrats' },
  ],
  ['an ended chat', { relation: 'connection', data: ended }, { title: over }],
  ['an ended chat and a like', { ...sent('receive_like'), data: ended }, { title: over }],
  ['a stranger', { relation: 'not_related', subRelation: 'rated_up' }, undefined],
  ['one rated by me', { relation: 'rating', subRelation: 'rating_up' }, undefined],
  ['nobody', null, undefined],
])('the banner for %s', (_, relation, banner) => {
  expect(convertRelation(relation, { gender: 'M', userId: 1 })).toEqual(banner);
});

test('men read of thumbs and women of stars', () => {
  const rated = { relation: 'rating', subRelation: 'rated_up' } as const;
  expect(convertRelation(rated, { gender: 'M' })?.lottie).toBe('RatingUp');
  expect(convertRelation(rated, { gender: 'F' })?.lottie).toBe('Star');
  expect(convertRelation(rated, {})?.lottie).toBe('Star');
});
