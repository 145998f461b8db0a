import * as service from 'react-native-permissions';

import type { RuntimePermissions } from './types';

/** The one purpose of an exact position that the app explains to iPhone users (`app.config.ts`). */
const purposeKey = 'PreciseLocation';

/** The service answers "unavailable" for a name that the device doesn't know. */
export const runtimePermissions = {
  ...service,
  requestLocationAccuracy: () => service.requestLocationAccuracy({ purposeKey }),
} as unknown as RuntimePermissions;
