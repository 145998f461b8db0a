import type { ServerErrorBody } from '../src/core/api/records/common';

type RefusalStatus = 400 | 401 | 403 | 404 | 409 | 429 | 500;

/** Thrown anywhere in a route; the server answers with its error body. */
export class Refusal extends Error {
  constructor(
    readonly status: RefusalStatus,
    readonly type: string,
    readonly description?: string,
  ) {
    super(`[${status}] ${type}`);
    this.name = 'Refusal';
  }

  get body(): ServerErrorBody {
    const { status, type, description } = this;
    return {
      status_code: status,
      content: description === undefined ? { type } : { type, description },
    };
  }
}

export const notFound = (description?: string) => new Refusal(404, 'not_found_error', description);
export const invalidRequest = (description?: string) =>
  new Refusal(400, 'invalid_request_error', description);
export const alreadyDone = () => new Refusal(400, 'already_done_error');
export const notEnoughPoints = () =>
  new Refusal(400, 'point_not_enough_with_point_store_purchase_pop_up_error');
export const tooManyAttempts = () => new Refusal(400, 'too_many_request_attempt_error');
