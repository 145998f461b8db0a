import { createLogPrefix } from '@/core/config/createLogPrefix';
import { reportBugsnag } from '@/core/crash';

import { analyticsClients } from './clients';
import { createUserEvent } from './createUserEvent';

export { UserEventTarget } from './createUserEvent';
export type { UserEventTargetName } from './createUserEvent';
export type { EventProperties } from '@/platform/analytics/types';

const { logPrefix } = createLogPrefix({ icon: '📊', scope: 'userEvent' });

/** Every event, purchase, conversion and user property of the app goes through here. */
export const userEvent = createUserEvent(analyticsClients, (error, target) =>
  reportBugsnag(error, { values: { context: logPrefix('fanOut', target) } }),
);
