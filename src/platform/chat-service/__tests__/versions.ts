import { WebSocket } from 'ws';

import { chatAccessTokenOf } from '../../../../backend/chat/accessTokens';
import type { TestChat } from '../../../../backend/chat/testChat';
import { createHostedChatService } from '../hosted';
import { createLocalChatService } from '../local';
import type { ChatService, GetAccessToken } from '../types';
import { imitateHostedService } from './hostedServer';
import type { Line } from './line';

type Person = ReturnType<TestChat['newcomers']>[number];

type Create = (
  server: TestChat,
  line: Line,
  person: Person,
  getAccessToken?: GetAccessToken,
) => ChatService;

let applications = 0;

/** The SDK looks after those who type for ever, which must not keep the tests from ending. */
function quietTimers() {
  for (const name of ['setInterval', 'setTimeout'] as const) {
    const start = globalThis[name] as unknown as (...args: unknown[]) => NodeJS.Timeout;
    Object.assign(globalThis, { [name]: (...args: unknown[]) => start(...args).unref() });
  }
}

/** The SDK with its own JavaScript. It serves one user at a time. */
const createHosted: Create = (server, line, person, getAccessToken) => {
  quietTimers();
  imitateHostedService(server, line);
  applications += 1;
  return createHostedChatService(
    `application-${applications}`,
    getAccessToken ?? (async () => chatAccessTokenOf(person)),
  );
};

const createLocal: Create = (server, line, person, getAccessToken) => {
  class LocalSocket extends WebSocket {
    constructor(url: string) {
      super(line.isDown ? 'ws://127.0.0.1:1' : url);
      line.onCut(() => this.terminate());
    }
  }
  Object.assign(globalThis, { WebSocket: LocalSocket });
  const { get, post } = server.callsOf(person);
  return createLocalChatService({
    url: server.url,
    calls: {
      get: (url) => line.carry(() => get(url)),
      post: (url, body) => line.carry(() => post(url, body)),
    },
    getAccessToken: getAccessToken ?? (async () => chatAccessTokenOf(person)),
    reconnectWaitsMs: [10],
  });
};

export const versions = [
  ['the hosted service', createHosted],
  ['the local server', createLocal],
] as const;
