import { AxiosError, AxiosHeaders } from 'axios';
import type { AxiosAdapter } from 'axios';

import { ApiClient } from '@/core/api';

import { createApp } from '../../../backend/app';
import type { createTestServer } from '../../../backend/testServer';

/** For tests: the real calls of a signed-in user, answered by the real server. `calls` names them. */
export function createTestClient(server: ReturnType<typeof createTestServer>, userId: number) {
  const app = createApp(server, true);
  const calls: string[] = [];
  const adapter: AxiosAdapter = async (config) => {
    const address = apiClient.instance.getUri(config);
    calls.push(`${config.method?.toUpperCase()} ${address}`);
    const answer = await app.request(address, {
      method: config.method?.toUpperCase(),
      headers: Object.fromEntries(
        Object.entries(config.headers.toJSON()).map(([name, value]) => [name, String(value)]),
      ),
      body: config.data as string | undefined,
    });
    const { status } = answer;
    // A lost answer has none.
    const data: unknown = await answer.json().catch(() => undefined);
    const response = { data, status, statusText: '', headers: new AxiosHeaders(), config };
    if (status < 300) return response;
    throw new AxiosError('refused', AxiosError.ERR_BAD_REQUEST, config, {}, response);
  };
  const apiClient = new ApiClient({ adapter, baseURL: 'http://localhost' });
  apiClient.setConfig({ headers: {} });
  apiClient.setTokens(server.sessions.start(userId).accessToken);
  return { apiClient, calls };
}
