import type { Market } from '@/core/api/records/common';
import { getFormattedAddress } from '@/core/profile/getFormattedAddress';
import { getFormatDistance } from '@/people/cards/getFormatDistance';

import type { ProfileCardDetail } from '../detail/createProfileCardDetail';

type Place = {
  detail: Pick<ProfileCardDetail, 'geolocation' | 'isLocationVisible' | 'distance'>;
  isMyProfile: boolean;
  /** As the list has shown them; what the reader has seen there must not change here. */
  distanceOverride?: number | string;
  addressOverride?: string;
};

/** Where the person is, as far as the market tells it. */
export function selectPlaceItems(
  country: Market,
  { detail, isMyProfile, distanceOverride, addressOverride }: Place,
): string[] {
  const address = getFormattedAddress(
    addressOverride ? addressOverride.split(' ') : detail.geolocation,
  );
  if (country === 'JP') {
    return [detail.isLocationVisible ? address : (address.split(' ')[0] ?? '')].filter(Boolean);
  }
  const distance = Number(distanceOverride) || detail.distance;
  return [address, isMyProfile ? '' : getFormatDistance(distance)].filter(Boolean);
}
