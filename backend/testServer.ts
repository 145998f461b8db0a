import type { ServerErrorBody } from '../src/core/api/records/common';
import { createApp } from './app';
import { createServices, type BackendOptions } from './server';
import { toE164 } from './world/phone';
import { day, second } from './world/time';

interface Answer {
  status: number;
  // Tests read many kinds of answers; each one states what it expects.
  data: any; // eslint-disable-line @typescript-eslint/no-explicit-any
  meta: any; // eslint-disable-line @typescript-eslint/no-explicit-any
  type?: string;
}

const start = Date.UTC(2026, 2, 10, 12);

/** A server without a port, whose clock stands still until a test moves it. */
export function createTestServer(options: BackendOptions = {}) {
  let now = start;
  const services = createServices({
    now: () => now,
    smsCode: '1234',
    accessTokenSeconds: (30 * day) / second,
    ...options,
  });
  const app = createApp(services, true);

  async function call(
    method: string,
    path: string,
    body?: unknown,
    token?: string,
  ): Promise<Answer> {
    const response = await app.request(path, {
      method,
      headers: {
        'content-type': 'application/json',
        ...(token !== undefined && { authorization: `bearer ${token}` }),
      },
      ...(body !== undefined && { body: JSON.stringify(body) }),
    });
    const answer = (await response.json()) as Partial<ServerErrorBody> & {
      data?: unknown;
      meta?: unknown;
    };
    return {
      status: response.status,
      data: answer.data,
      meta: answer.meta,
      type: answer.content?.type,
    };
  }

  const requestCode = async (phone: string) => {
    const phoneNumber = toE164(phone, phone.startsWith('080') ? 'JP' : 'KR');
    const { data, type } = await call('POST', '/api/mirvo/auth/v1/phone-verification', {
      phoneNumber,
    });
    return {
      type,
      phoneVerificationId: data?.phoneVerificationId,
      loginAccountIdentification: phoneNumber,
    };
  };

  const signIn = async (phone: string, phoneVerificationCode = '1234') =>
    call('POST', '/api/mirvo/auth/v1/sign-in', {
      ...(await requestCode(phone)),
      phoneVerificationCode,
    });

  /** Signs in and makes calls as that user. */
  async function as(phone: string) {
    const { data } = await signIn(phone);
    const caller = (method: string) => (path: string, body?: unknown) =>
      call(method, `/api/mirvo${path}`, body, data.accessToken);
    const [get, post, put, remove] = ['GET', 'POST', 'PUT', 'DELETE'].map(caller) as [
      ReturnType<typeof caller>,
      ReturnType<typeof caller>,
      ReturnType<typeof caller>,
      ReturnType<typeof caller>,
    ];
    const { profileId = 0 } = services.world.people.get(data.userId) ?? {};
    return { get, post, put, remove, userId: data.userId as number, profileId };
  }

  return {
    ...services,
    call,
    requestCode,
    signIn,
    as,
    pass: (time: number) => {
      now += time;
    },
  };
}

export type TestServer = ReturnType<typeof createTestServer>;
