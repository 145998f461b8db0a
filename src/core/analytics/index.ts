import { analyticsClients, reportClientFailure } from './clients';
import { createUserEvent } from './createUserEvent';

export { amplitudeClient, singularClient } from './clients';
export { UserEventTarget } from './createUserEvent';
export type { UserEventTargetName } from './createUserEvent';
export { singularAtoms } from './singularAtoms';
export type { EventProperties } from '@/platform/analytics/types';

/** Every event, purchase, conversion and user property of the app goes through here. */
export const userEvent = createUserEvent(analyticsClients, reportClientFailure);
