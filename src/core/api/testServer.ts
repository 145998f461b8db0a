import { AxiosError, AxiosHeaders } from 'axios';
import type { AxiosAdapter, InternalAxiosRequestConfig } from 'axios';

type Answer = { status: number; data?: unknown };

export const refuse = (status: number, type: string, description?: string): Answer => ({
  status,
  data: { status_code: status, content: { type, description } },
});

/** A transport for tests: answers in place of the network and keeps what it was sent. */
export function createTestServer(answer: (call: InternalAxiosRequestConfig) => Answer | undefined) {
  const calls: InternalAxiosRequestConfig[] = [];
  const adapter: AxiosAdapter = async (config) => {
    calls.push(config);
    const given = answer(config);
    if (!given) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
    const response = {
      data: {},
      ...given,
      statusText: '',
      headers: new AxiosHeaders(),
      config,
    };
    if (given.status < 300) return response;
    throw new AxiosError('Request failed', AxiosError.ERR_BAD_REQUEST, config, {}, response);
  };
  return { adapter, calls };
}
