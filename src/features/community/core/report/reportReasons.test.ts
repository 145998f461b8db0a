import axios, { AxiosError } from 'axios';

import { ApiError } from '@/core/api';
import { createTestServer, refuse } from '@/core/api/testServer';

import { explainReportFailure } from './reportReasons';

test.each([
  ['not_found_error', undefined, '신고 대상을 찾을 수 없어요.t'],
  ['bad_request_error', 'Already reported this content.', '이미 신고가 접수되었어요.t'],
  ['bad_request_error', 'Cannot report own content', '본인 콘텐츠는 신고할 수 없어요.t'],
  ['bad_request_error', undefined, '잠시 후 다시 시도해주세요.t'],
])('a refusal with %s, %s', async (type, description, message) => {
  const { adapter } = createTestServer(() => refuse(400, type, description));
  const failure = await axios.get('/', { adapter }).catch((error: unknown) => new ApiError(error));
  expect(explainReportFailure(failure)).toBe(message);
});

test.each([
  ['no answer', new Error('Network Error')],
  ["a gateway's page", Object.assign(new AxiosError(), { response: { data: '<html>' } })],
])('%s asks for patience', (_, failure) => {
  expect(explainReportFailure(new ApiError(failure))).toBe('잠시 후 다시 시도해주세요.t');
});
