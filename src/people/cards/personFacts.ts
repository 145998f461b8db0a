import type { Gender, Market } from '@/core/api/records/common';
import { DevError } from '@/core/errors';
import { getFormattedAddress } from '@/core/profile/getFormattedAddress';

import { getFormatDistance } from './getFormatDistance';

export type PersonFacts = {
  /** The viewer's; on one's own card one's own. */
  myGender?: Gender;
  distance?: number;
  job?: string;
  geolocation?: readonly string[];
  isLocationVisible?: boolean;
  isShowJob?: boolean;
};

/** Where a person is, and what else the viewer's market and gender get to see at a glance. */
export function selectPersonFacts(
  country: Market,
  { myGender, distance, job, geolocation, isLocationVisible, isShowJob = false }: PersonFacts,
): string[] {
  if (!myGender) throw new DevError('myGender is required');
  const isShownToMan = myGender === 'M' && !isShowJob;
  const address = getFormattedAddress(geolocation);
  const facts =
    country === 'JP'
      ? [isLocationVisible ? address : address.split(' ')[0], isShownToMan ? '' : job]
      : [address, isShownToMan ? getFormatDistance(distance) : job];
  return facts.filter((fact): fact is string => Boolean(fact));
}
