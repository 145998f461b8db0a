import { userEvent, UserEventTarget } from '@/core/analytics';
import type { EventProperties } from '@/core/analytics';

/** Traces what becomes of sessions; never with a token. */
export const logSessionEvent = (step: string, properties?: EventProperties) =>
  userEvent.log(`debug_session_${step}`, properties, [UserEventTarget.AMPLITUDE]);
