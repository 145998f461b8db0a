import { request } from 'node:http';
import { json } from 'node:stream/consumers';
import { WebSocket } from 'ws';
import type { ServerErrorBody } from '../../src/core/api/records/common';
import { startBackend } from '../server';
import type { Person } from '../world/people';
import { beginConnection } from '../world/relations';

interface Options {
  params?: object;
  data?: unknown;
}

/** The phone's `fetch`, which tests have in place of Node's, goes nowhere. */
const ask = (url: URL, method: string, headers: Record<string, string>, body?: string) =>
  new Promise<{ isOk: boolean; answer: unknown }>((resolve, reject) => {
    const asking = request(url, { method, headers }, (response) => {
      const { statusCode = 500 } = response;
      json(response).then((answer) => resolve({ isOk: statusCode < 300, answer }), reject);
    });
    asking.once('error', reject).end(body);
  });

/** A server with its chat, reached through real calls and sockets. */
export async function startTestChat() {
  Object.assign(globalThis, { WebSocket });
  const backend = await startBackend();
  const { world, sessions, url } = backend;

  /** Calls of a signed-in person, as the app's client makes them. */
  function callsOf(person: Person) {
    const { accessToken } = sessions.start(person.id);
    const call =
      (method: string) =>
      async <Answer>(path: string, body?: unknown, { params = {} }: Options = {}) => {
        const address = new URL(path, url);
        for (const [key, value] of Object.entries(params)) {
          address.searchParams.set(key, String(value));
        }
        const headers = {
          authorization: `bearer ${accessToken}`,
          'content-type': 'application/json',
        };
        const { isOk, answer } = await ask(address, method, headers, JSON.stringify(body));
        if (!isOk) throw new Error((answer as ServerErrorBody).content.type);
        return answer as Answer;
      };
    const withoutBody =
      (method: string) =>
      <Answer>(path: string, options: Options = {}) =>
        call(method)<Answer>(path, options.data, options);
    return {
      get: withoutBody('GET'),
      delete: withoutBody('DELETE'),
      post: call('POST'),
      put: call('PUT'),
      patch: call('PATCH'),
    };
  }

  /** Two people who have never met, and as many who have. */
  const newcomers = () =>
    world.people.filter(
      ({ id, hasProfile, userState }) =>
        hasProfile &&
        userState === 'active' &&
        !world.connections.find(({ userIds }) => userIds.includes(id)),
    );

  const befriend = (one: Person, other: Person, at?: number) =>
    beginConnection(
      world,
      { userId: one.id, targetUserId: other.id, category: 'like', path: 'recommendation' },
      at,
    );

  return { ...backend, callsOf, newcomers, befriend };
}

export type TestChat = Awaited<ReturnType<typeof startTestChat>>;
