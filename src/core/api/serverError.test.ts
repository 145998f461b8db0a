import { AxiosError, AxiosHeaders } from 'axios';

import { reportBugsnag } from '@/core/crash';

import { AccessTokenEmptyError } from './AccessTokenEmptyError';
import { ApiError } from './ApiError';
import { notifyNetworkError } from './notifyNetworkError';
import { queryRetry } from './queryClient';
import { isFeatureSuspendedError, parseFeatureSuspensionInfo } from './serverError';

jest.mock('@/core/crash', () => ({ reportBugsnag: jest.fn() }));

function failure(status: number, data: unknown) {
  const config = { headers: new AxiosHeaders() };
  const response = { status, data, statusText: '', headers: {}, config };
  return new AxiosError('own message', 'ERR_BAD_REQUEST', config, {}, response);
}

test.each([
  [500, { status_code: 500 }, 'ApiInternalServerError', '[500] UNKNOWN_TYPE'],
  [401, { status_code: 401, content: { type: 'x' } }, 'ApiUnauthorizedError', '[401] x'],
  [418, { status_code: 418, content: { type: '' } }, 'ApiError', 'own message'],
  [404, { status_code: 0, content: { type: 'x' } }, 'ApiNotFoundError', 'own message'],
  [403, '<html>', 'ApiForbiddenError', 'own message'],
])('an answer %p with %j is %s "%s"', (status, data, name, message) => {
  expect(new ApiError(failure(status, data))).toMatchObject({
    name,
    message,
    response: { data },
  });
});

test('a call without an answer keeps its code', () => {
  const error = new ApiError(new AxiosError('Network Error', AxiosError.ERR_NETWORK));
  expect(error).toMatchObject({ name: 'ApiError', message: 'Network Error', code: 'ERR_NETWORK' });
});

test.each([
  ['{}', {}],
  ['no JSON', null],
  [undefined, null],
])('the suspension %p reads as %j', (description, info) => {
  const error = new ApiError(
    failure(403, { status_code: 403, content: { type: 'feature_suspended_error', description } }),
  );
  expect(isFeatureSuspendedError(error)).toBe(true);
  expect(parseFeatureSuspensionInfo(error)).toEqual(info);
});

test('queries are retried unless asking again cannot help', () => {
  const retry = queryRetry(2);
  const ordinary = new ApiError(failure(500, {}));
  expect([0, 1, 2].map((count) => retry(count, ordinary))).toEqual([true, true, false]);
  expect(retry(0, new ApiError(new AccessTokenEmptyError('')))).toBe(false);
  expect(retry(0, new ApiError(new AxiosError('', AxiosError.ECONNABORTED)))).toBe(false);
  expect(retry(0, failure(403, { content: { type: 'feature_suspended_error' } }))).toBe(false);
});

test('only program errors are reported', () => {
  notifyNetworkError(new AccessTokenEmptyError(''));
  expect(reportBugsnag).not.toHaveBeenCalled();
  notifyNetworkError(new Error('Not initialized'));
  expect(reportBugsnag).toHaveBeenCalledTimes(1);
});
