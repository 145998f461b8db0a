import { AxiosError } from 'axios';

import { HttpStatus } from './HttpStatus';
import type { ServerErrorBody } from './records/common';

const names: Partial<Record<number, string>> = {
  [HttpStatus.BAD_REQUEST]: 'ApiBadRequestError',
  [HttpStatus.UNAUTHORIZED]: 'ApiUnauthorizedError',
  [HttpStatus.FORBIDDEN]: 'ApiForbiddenError',
  [HttpStatus.NOT_FOUND]: 'ApiNotFoundError',
  [HttpStatus.INTERNAL_SERVER_ERROR]: 'ApiInternalServerError',
};

type Failure = Error &
  Partial<Pick<AxiosError<unknown>, 'code' | 'config' | 'response'>> & { request?: unknown };

/** "[<status>] <type>", or nothing when the body isn't one of the server's error bodies. */
function describeBody(body: unknown): string | undefined {
  if (typeof body !== 'object' || body === null) return undefined;
  const { status_code: status, content } = body as Partial<ServerErrorBody>;
  const type: unknown = content?.type ?? 'UNKNOWN_TYPE';
  return status && typeof type === 'string' && type ? `[${status}] ${type}` : undefined;
}

/** How every failed call to the server reaches its caller; told apart by `response.data.content.type`. */
export class ApiError extends AxiosError<ServerErrorBody> {
  constructor(cause: unknown) {
    const failure: Failure = cause instanceof Error ? cause : new Error(String(cause));
    const { message, code, config, request, response } = failure;
    super(
      describeBody(response?.data) ?? message,
      code,
      config,
      request,
      response as AxiosError<ServerErrorBody>['response'],
    );
    this.name = names[response?.status ?? 0] ?? 'ApiError';
    // Not enumerable, like a native cause: what writes errors out field by field shouldn't follow it.
    Object.defineProperty(this, 'cause', { value: failure, configurable: true });
  }
}
