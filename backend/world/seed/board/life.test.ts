import type {
  CommunityActivityRecord,
  CommunityActivityType,
  CommunityLikeRecord,
  CommunityPage,
} from '../../../../src/core/api/records/community';
import { createTestServer } from '../../../testServer';
import { createWorld } from '../../createWorld';

const now = Date.UTC(2026, 2, 10, 12);

it('tells the same life at every start, each moment after its cause', () => {
  const world = createWorld(() => now);
  const history = ({ posts, comments, votes, activities }: typeof world) =>
    JSON.stringify([posts, comments, votes, activities].map((table) => table.all()));
  expect(history(createWorld(() => now))).toBe(history(world));

  for (const { postId, parentId, at } of world.comments.all()) {
    const cause = parentId === undefined ? world.posts.get(postId) : world.comments.get(parentId);
    expect(cause?.at).toBeLessThanOrEqual(at);
    expect(at).toBeLessThanOrEqual(now);
  }
});

it.each(['010-0000-1001', '010-0000-2001'])(
  'has something of every kind to show to %s',
  async (phone) => {
    const server = createTestServer();
    const user = await server.as(phone);
    const read = async <Item>(path: string) =>
      (await user.get<CommunityPage<Item>>(`/community/v1/${path}`)).data;

    const kinds = new Set<CommunityActivityType>();
    let lastId = '';
    for (let hasNext = true; hasNext;) {
      const page = await read<CommunityActivityRecord>(`activity?limit=20${lastId}`);
      for (const { type } of page.items) kinds.add(type);
      lastId = `&lastId=${page.items.at(-1)?.id}`;
      hasNext = page.hasNext;
    }
    expect([...kinds].sort()).toEqual([
      'connected',
      'post_comment',
      'post_upvote',
      'read_community_like',
      'send_community_like',
      'send_community_special_like',
    ]);

    const received = await read<CommunityLikeRecord>('like/received?limit=5');
    expect(received.hasNext).toBe(true);
    expect(received.items.map(({ category }) => category)).toEqual(
      expect.arrayContaining(['like', 'special_like']),
    );
    for (const list of ['post/me', 'comment/me', 'vote/my-upvotes', 'like/sent?status=pending'])
      expect((await read(list)).items.length).toBeGreaterThan(1);
  },
);
