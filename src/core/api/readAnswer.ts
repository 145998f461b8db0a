import { AxiosError } from 'axios';
import type { AxiosResponse } from 'axios';
import { safeParse } from 'valibot';
import type { GenericSchema } from 'valibot';

import { ApiError } from './ApiError';
import type { ApiBody, EmptyRecord } from './records/common';

/** How a server that has nothing to tell may say so without a body. */
const nothingToTell: ApiBody<EmptyRecord> = { data: {} };

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isSilent = ({ config, data }: AxiosResponse<unknown>) =>
  config.method !== 'get' && (data === undefined || data === null || data === '');

/**
 * The body of a successful answer. A page of some machine on the way, or half a JSON text, comes with
 * a 200 too: such a call has failed, and so has one whose answer lacks its `core`.
 */
export function readAnswer(answer: AxiosResponse<unknown>, core?: GenericSchema): object {
  const body = isSilent(answer) ? nothingToTell : answer.data;
  const read = core && safeParse(core, body);
  if (!read && isRecord(body)) return body;
  if (read?.success && isRecord(read.output)) return read.output;
  // It carries no response, so that nobody takes this for the server's word.
  const { config } = answer;
  const message = `Unreadable answer [${config.url}]`;
  throw new ApiError(new AxiosError(message, AxiosError.ERR_BAD_RESPONSE, config));
}
