import { dislikes, hobbies } from './hobbies';
import { profileResources } from './resource';

test.each(['KR', 'JP'] as const)(
  'people have words that can be chosen once each (%s)',
  (market) => {
    const { interest = [], avoid = [] } = profileResources[market];
    for (const { subCategory, keywords } of [...interest, ...avoid]) {
      expect([subCategory, ...new Set(keywords)]).toEqual([subCategory, ...keywords]);
    }
    const interests = interest.flatMap(({ keywords }) => keywords);
    expect(interests).toEqual(
      expect.arrayContaining(hobbies[market].map(({ keyword }) => keyword)),
    );
    expect(avoid.flatMap(({ keywords }) => keywords)).toEqual(
      expect.arrayContaining([...dislikes[market]]),
    );
  },
);
