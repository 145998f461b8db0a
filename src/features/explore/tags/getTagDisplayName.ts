import type { TagCategory } from '@/core/api/records/tag';
import type { Country } from '@/core/market';
import { getLocalizedMbtiText } from '@/ui/components/getLocalizedMbtiText';

type TagInMarket = { name: string; category: TagCategory; country: Country };

/** Personality types have a name of their own in each market; other tags are called what they are. */
export const getTagDisplayName = ({ name, category, country }: TagInMarket): string =>
  category === 'mbti'
    ? (getLocalizedMbtiText({ mbti: name, country }) ?? name.toUpperCase())
    : name;
