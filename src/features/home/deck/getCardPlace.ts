import type { Market } from '@/core/api/records/common';

type Person = {
  distance?: number;
  property: { geolocation?: readonly string[]; isLocationVisible?: boolean };
};

/** What the deck tells a person's card of the place. Browsers show it in the address, so no more than the card may. */
export function getCardPlace(country: Market, { distance, property }: Person) {
  const { geolocation, isLocationVisible } = property;
  if (country === 'KR') return { distance, address: geolocation?.join(' ') };
  return { address: geolocation?.slice(0, isLocationVisible ? 2 : 1).join(' ') };
}
