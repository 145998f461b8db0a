import { initI18n } from '@/core/i18n';
import type { UserProfile } from '@/core/session';

import { createTestServer } from '../../../../backend/testServer';
import { myProfile, profileMeta, userData } from '../../../../backend/world/profiles';
import { sendLike } from '../../../../backend/world/relations';
import { createProfileCardDetail } from './createProfileCardDetail';

beforeAll(() => initI18n('ko'));

const origin = 'http://localhost';
const custom = { personalityTestDetails: [] };

function meet() {
  const { world } = createTestServer();
  const [me, other] = world.people.filter(
    ({ market, hasProfile }) => market === 'KR' && hasProfile,
  );
  if (!me || !other) throw new Error('Nobody is there');
  const open = (): UserProfile => ({
    data: userData(world, me, other, origin),
    meta: profileMeta(me, origin),
    custom,
  });
  return { world, me, other, open };
}

test('the circumstances stand in one order, without those that say nothing', () => {
  const { other, open } = meet();
  const listInfo = () => createProfileCardDetail(open()).info.map(({ label }) => label);
  other.property = {
    smoking: 'electronic',
    drinking: 'often',
    religion: 'catholic',
    height: 175,
    education: '남산대학교',
    job: '의사',
    company: '병원',
  };
  expect(listInfo()).toEqual(['병원', '의사', '남산대학교', '175cm', '천주교', '자주', '전자담배']);
  other.property = { height: 0, religion: 'unknown', job: '', drinking: 'any' as 'often' };
  expect(listInfo()).toEqual([]);
});

test('only a spark from the person counts as received', () => {
  const { world, me, other, open } = meet();
  const spark = { category: 'special_like', path: 'etc', tags: [], message: '안녕하세요' } as const;
  sendLike(world, me, other, { ...spark, tags: [] });
  expect(createProfileCardDetail(open()).receivedSpecialLike).toBeUndefined();
  for (const { id } of world.likes.all()) world.likes.remove(id);
  sendLike(world, other, me, { ...spark, tags: [] });
  expect(createProfileCardDetail(open())).toMatchObject({
    receivedSpecialLike: { message: '안녕하세요' },
    isReceiveSpecialLike: true,
  });
});

test("one's own card knows no relation, and its own verification", () => {
  const { world, me } = meet();
  me.verification = [{ category: 'liveness_image', state: 'confirm' }];
  me.images = [];
  const detail = createProfileCardDetail({
    data: myProfile(world, me, origin),
    meta: profileMeta(me, origin),
    custom,
  });
  expect(detail).toMatchObject({
    relation: null,
    distance: 0,
    images: [],
    verification: me.verification,
  });
  expect([detail.userData, detail.firstImage]).toEqual([undefined, undefined]);
});
