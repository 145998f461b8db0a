import { isFeatureSuspendedError } from '@/core/api';

/** A suspended member is told by the community's own view and sheet. */
export const isCommunityToastHandledError = (error: unknown): boolean =>
  isFeatureSuspendedError(error);
