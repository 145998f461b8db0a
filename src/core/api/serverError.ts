import { isAxiosError } from 'axios';

import { ApiError } from './ApiError';
import { HttpStatus } from './HttpStatus';
import type { ServerErrorBody } from './records/common';

export type FeatureSuspensionInfo = {
  feature: string;
  /** ISO date-time. */
  bannedUntil: string;
  reasonType: string;
  reason: string;
};

type ErrorContent = ServerErrorBody['content'];

function getErrorContent(error: unknown): ErrorContent | undefined {
  const failure = error instanceof ApiError ? error.cause : error;
  if (!isAxiosError<Partial<ServerErrorBody> | undefined>(failure)) return undefined;
  return failure.response?.data?.content;
}

export const getErrorType = (error: unknown): string | undefined => getErrorContent(error)?.type;

/** The server's words on its refusal, where a type stands for several. */
export const getErrorDescription = (error: unknown): string | undefined =>
  getErrorContent(error)?.description;

export const getErrorStatus = (error: unknown): number | undefined =>
  isAxiosError(error) ? error.response?.status : undefined;

export const isFeatureSuspendedError = (error: unknown): boolean =>
  getErrorType(error) === 'feature_suspended_error';

export function parseFeatureSuspensionInfo(error: unknown): FeatureSuspensionInfo | null {
  if (!isFeatureSuspendedError(error)) return null;
  try {
    const { feature, bannedUntil, reasonType, reason } = JSON.parse(
      getErrorContent(error)?.description ?? '',
    ) as FeatureSuspensionInfo;
    return { feature, bannedUntil, reasonType, reason };
  } catch {
    return null;
  }
}

const tokenExpiredTypes: readonly (string | undefined)[] = [
  'unauthorized_token_error',
  'token_expired_error',
  'access_token_expired_error',
];

/** The access token has served its time; the session may go on with a new one. */
export const isTokenExpiredError = (error: unknown): boolean =>
  getErrorStatus(error) === HttpStatus.UNAUTHORIZED &&
  tokenExpiredTypes.includes(getErrorType(error));

/** The server is being maintained: nothing that it answers now says anything about the user. */
export const isMaintenanceError = (error: unknown): boolean =>
  getErrorStatus(error) === HttpStatus.BAD_REQUEST && getErrorType(error) === 'maintenance';

export const getMaintenanceDescription = (error: unknown): string =>
  getErrorContent(error)?.description ?? '';

/** What events and reports may say of a failure: nothing of its headers and bodies. */
export function describeError(error: unknown): string {
  const { name, message } = error instanceof Error ? error : new Error(String(error));
  return JSON.stringify({
    name,
    message,
    status: getErrorStatus(error),
    type: getErrorType(error),
  });
}
