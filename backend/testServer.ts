import type { PhoneVerification, SignInRecord } from '../src/core/api/records/auth';
import type { ServerErrorBody } from '../src/core/api/records/common';
import { createApp } from './app';
import { createServices, type BackendOptions } from './server';
import { toE164 } from './world/phone';
import { day, second } from './world/time';

/** `data` is what the test expects of a success; a refusal has a `type` instead. */
interface Answer<Data> {
  status: number;
  data: Data;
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

  async function call<Data>(
    method: string,
    path: string,
    body?: unknown,
    token?: string,
  ): Promise<Answer<Data>> {
    const response = await app.request(path, {
      method,
      headers: {
        'content-type': 'application/json',
        ...(token !== undefined && { authorization: `bearer ${token}` }),
      },
      ...(body !== undefined && { body: JSON.stringify(body) }),
    });
    const answer = (await response.json()) as Partial<ServerErrorBody> & { data: Data };
    return { status: response.status, data: answer.data, type: answer.content?.type };
  }

  const requestCode = async (phone: string) => {
    const phoneNumber = toE164(phone, phone.startsWith('080') ? 'JP' : 'KR');
    const { data, type } = await call<PhoneVerification | undefined>(
      'POST',
      '/api/mirvo/auth/v1/phone-verification',
      {
        phoneNumber,
      },
    );
    return {
      type,
      phoneVerificationId: data?.phoneVerificationId,
      loginAccountIdentification: phoneNumber,
    };
  };

  const signIn = async (phone: string, phoneVerificationCode = '1234') =>
    call<Required<SignInRecord>>('POST', '/api/mirvo/auth/v1/sign-in', {
      ...(await requestCode(phone)),
      phoneVerificationCode,
    });

  /** Signs in and makes calls as that user. */
  async function as(phone: string) {
    const { userId, accessToken } = (await signIn(phone)).data;
    const caller =
      (method: string) =>
      <Data>(path: string, body?: unknown) =>
        call<Data>(method, `/api/mirvo${path}`, body, accessToken);
    return {
      userId,
      profileId: services.world.people.get(userId)?.profileId ?? 0,
      get: caller('GET'),
      post: caller('POST'),
      put: caller('PUT'),
      patch: caller('PATCH'),
      remove: caller('DELETE'),
    };
  }

  const pass = (time: number) => {
    now += time;
  };

  return { ...services, call, requestCode, signIn, as, pass };
}

export type TestUser = Awaited<ReturnType<ReturnType<typeof createTestServer>['as']>>;
