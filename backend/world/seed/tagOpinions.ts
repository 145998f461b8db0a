import type { TagCategory } from '../../../src/core/api/records/tag';
import { accounts } from '../../accounts';
import { toE164 } from '../phone';
import { createRandom } from '../random';
import { hasTag } from '../tags';
import type { World } from '../world';

const comments: Partial<Record<TagCategory, readonly string[]>> = {
  datingStyle: ['이것만큼은 잘 맞았으면 좋겠어요', '천천히 맞춰 가도 괜찮아요', ''],
  interest: ['주말마다 해요. 같이 해요!', '이제 막 시작했어요', '추천해 주시면 좋아요', '', ''],
  avoid: ['이것만 아니면 다 괜찮아요', '조금은 참을 수 있어요', '', ''],
  lifestyle: ['서로 존중해 주면 좋겠어요', '비슷한 분이면 편할 것 같아요', '', ''],
};

/** What people in Korea, where one explores by tags, say of their own. Whoever signs in begins without. */
export function addTagOpinions({ people, tags, tagOpinions }: World): void {
  const users = new Set(accounts.map(({ phone, market }) => toE164(phone, market)));
  const koreanTags = tags.all().filter(({ market }) => market === 'KR');
  for (const person of people.all()) {
    if (person.market !== 'KR' || !person.hasProfile || users.has(person.phone)) continue;
    const random = createRandom(person.id * 11);
    for (const tag of koreanTags) {
      const lines = comments[tag.category];
      if (!lines || !hasTag(person, tag) || !random.chance(0.3)) continue;
      tagOpinions.add({
        userId: person.id,
        tagId: tag.id,
        rating: random.between(2, 5),
        comment: random.pick(lines),
      });
    }
  }
}
