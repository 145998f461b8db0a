import { countBadges } from './countBadges';

const sources = {
  enableExploreTagBadge: true,
  enableNearbyBadge: false,
  communityCount: 2,
  ratingCount: 7,
  unreadCount: 150,
};

test.each([
  [
    { likeFromCount: 3, ratedUpCount: 1 },
    { home: 1, station: 4 },
  ],
  [{}, { home: 1, station: 0 }],
  [null, { home: 0, station: 0 }],
  [undefined, { home: 0, station: 0 }],
])('with the server counts %p', (totalBadge, expected) => {
  expect(countBadges({ ...sources, totalBadge })).toEqual({
    ...expected,
    community: 2,
    rating: 7,
    chat: 150,
    myPage: 0,
  });
});
