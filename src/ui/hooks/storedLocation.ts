import type { QueryClient } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';
import type { GeoPoint, MyProfileBody } from '@/core/api/records/profile';

/** Where the server last placed the user, as far as the own profile has been loaded. */
export const getStoredLocation = (client: QueryClient): GeoPoint | undefined =>
  client.getQueryData<MyProfileBody>(createQueryKey('MyProfile'))?.data.user.location;
