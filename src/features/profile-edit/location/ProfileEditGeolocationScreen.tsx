import { useCountry } from '@/core/market';
import { Stack } from '@/ui/components/Stack';

import { GeolocationEditJP } from './GeolocationEditJP';
import { GeolocationEditKR } from './GeolocationEditKR';

/** KR goes by the device's position, JP by a choice of areas. */
export const ProfileEditGeolocationScreen = () => (
  <Stack.View>{useCountry().isKorea ? <GeolocationEditKR /> : <GeolocationEditJP />}</Stack.View>
);
