import type { ExploreTagItem, TagCategory } from '../../src/core/api/records/tag';
import type { Market } from '../../src/core/api/records/common';
import { candidatesFor } from './matching';
import type { Person } from './people';
import type { Tag } from './rows';
import { hobbies } from './seed/hobbies';
import { mbtiTypes, profileResources } from './seed/resource';
import { tagEmojis } from './seed/tagEmojis';
import { day } from './time';
import type { World } from './world';

export const tagCategories: readonly TagCategory[] = [
  'mbti',
  'datingStyle',
  'interest',
  'avoid',
  'lifestyle',
];

const emojis: Record<TagCategory, string> = {
  mbti: '',
  datingStyle: '💞',
  interest: '✨',
  avoid: '🙅',
  lifestyle: '🏠',
};

const popularRanks = 10;
const newFor = 14 * day;

/** Every word that can stand on a profile is a tag by which people are found. */
export function allTags(market: Market): Omit<Tag, 'id'>[] {
  const resource = profileResources[market];
  const hobbyEmojis = new Map(hobbies[market].map(({ keyword, emoji }) => [keyword, emoji]));
  const names: Record<TagCategory, readonly string[]> = {
    mbti: mbtiTypes,
    datingStyle: Object.values(resource.datingStyle ?? {}).flat(),
    interest: resource.interest?.flatMap(({ keywords }) => keywords) ?? [],
    avoid: resource.avoid?.flatMap(({ keywords }) => keywords) ?? [],
    lifestyle: resource.lifestyle ?? [],
  };
  return tagCategories.flatMap((category) =>
    [...new Set(names[category])].map((name) => ({
      market,
      category,
      name,
      emoji: hobbyEmojis.get(name) ?? tagEmojis.get(name) ?? emojis[category],
    })),
  );
}

export function hasTag({ property }: Person, { category, name }: Tag): boolean {
  switch (category) {
    case 'mbti':
      return property.mbti === name;
    case 'datingStyle':
      return property.datingStyle?.includes(name) ?? false;
    case 'interest':
      return property.interests?.includes(name) ?? false;
    case 'avoid':
      return property.avoid?.includes(name) ?? false;
    case 'lifestyle':
      return property.lifestyles?.includes(name) ?? false;
  }
}

export interface RankedTag extends Omit<ExploreTagItem, 'profileImages' | 'matches'> {
  people: Person[];
}

/** The tags of the viewer's market that somebody carries, the most carried first. */
export function rankedTags(world: World, viewer: Person): RankedTag[] {
  const people = candidatesFor(world, viewer);
  const since = world.now() - newFor;
  return world.tags
    .filter(({ market }) => market === viewer.market)
    .map((tag) => ({ tag, people: people.filter((person) => hasTag(person, tag)) }))
    .filter((each) => each.people.length > 0)
    .sort((one, other) => other.people.length - one.people.length || one.tag.id - other.tag.id)
    .map(({ tag, people: carriers }, index) => ({
      tagId: tag.id,
      rank: index + 1,
      name: tag.name,
      category: tag.category,
      emoji: tag.emoji,
      isPopular: index < popularRanks,
      newCount: carriers.filter(({ createdAt }) => createdAt > since).length,
      totalCount: carriers.length,
      people: carriers,
    }));
}
