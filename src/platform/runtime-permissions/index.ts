import * as service from 'react-native-permissions';

import type { RuntimePermissions } from './types';

/** The service answers "unavailable" for a name that the device doesn't know. */
export const runtimePermissions = service as unknown as RuntimePermissions;
