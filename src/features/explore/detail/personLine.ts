import type { Gender, Market } from '@/core/api/records/common';
import type { PersonProfile, ProfileProperty } from '@/core/api/records/person';
import { translate } from '@/core/i18n';
import { getFormattedAddress } from '@/core/profile/getFormattedAddress';
import { formatItemSummary } from '@/people/cards/formatItemSummary';
import { getFormatDistance } from '@/people/cards/getFormatDistance';

type Viewer = {
  gender?: Gender;
  country: Market;
  tags?: Pick<ProfileProperty, 'interests' | 'avoid'>;
};

type Person = Pick<PersonProfile, 'distance'> & {
  property: Pick<
    ProfileProperty,
    'interests' | 'avoid' | 'job' | 'geolocation' | 'isLocationVisible'
  >;
};

type PersonLine = {
  /** What the two have in common: things that they like, or else things that they don't. */
  common?: 'interests' | 'avoid';
  contents: { text: string; color?: 'mirvo-purple' }[];
};

const findCommon = (mine: readonly string[] = [], theirs: readonly string[] = []) =>
  mine.filter((tag) => theirs.includes(tag));

function getAddress({ geolocation, isLocationVisible }: Person['property'], country: Market) {
  const address = getFormattedAddress(geolocation);
  return country === 'JP' && !isLocationVisible ? (address.split(' ')[0] ?? '') : address;
}

/** The line under a person's name: common tags, then what the viewer is likely to ask for first. */
export function getPersonLine(viewer: Viewer, { distance, property }: Person): PersonLine {
  const interests = findCommon(viewer.tags?.interests, property.interests);
  const items = interests.length > 0 ? interests : findCommon(viewer.tags?.avoid, property.avoid);
  const summary = formatItemSummary({ items, multipleSuffix: translate('개.t') });
  const address = getAddress(property, viewer.country);
  const job = property.job ?? '';

  let facts: string[];
  if (viewer.gender !== 'M') facts = summary ? [job || address] : [address, job];
  else if (viewer.country === 'JP') facts = [address];
  else facts = summary ? [getFormatDistance(distance)] : [address, getFormatDistance(distance)];

  return {
    common: summary ? (interests.length > 0 ? 'interests' : 'avoid') : undefined,
    contents: [
      { text: summary, color: 'mirvo-purple' as const },
      ...facts.map((text) => ({ text })),
    ].filter(({ text }) => text !== ''),
  };
}
