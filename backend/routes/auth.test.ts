import type { GatewayRecord, SignUpRecord, TokenRecord } from '../../src/core/api/records/auth';
import type { RecommendationDeck } from '../../src/core/api/records/match';
import type { MyProfileData } from '../../src/core/api/records/profile';
import type { IrregularTheme } from '../../src/core/api/records/recommendation';
import { createTestServer } from '../testServer';
import { hour, minute, second } from '../world/time';

const gateway = '/api/mirvo/auth/v1/gateway';
const token = '/api/mirvo/auth/v1/token';

describe('signing in by phone', () => {
  it.each([
    ['010-0000-9001', 'too_many_request_attempt_error'],
    ['010-0000-9002', 'service_signup_blocked_error'],
  ])('refuses a code for %s', async (phone, type) => {
    expect((await createTestServer().requestCode(phone)).type).toBe(type);
  });

  it.each([
    ['010-0000-9003', '1234', 'service_block_error'],
    ['010-5555-5555', '1234', 'not_found_error'],
    ['010-0000-1001', '9999', 'phone_verification_error'],
  ])('refuses %s with the code %s', async (phone, code, type) => {
    expect((await createTestServer().signIn(phone, code)).type).toBe(type);
  });

  it('stops taking codes after five wrong ones, also the right one', async () => {
    const server = createTestServer();
    const verification = await server.requestCode('010-0000-1001');
    const attempt = (phoneVerificationCode: string) =>
      server.call('POST', '/api/mirvo/auth/v1/sign-in', { ...verification, phoneVerificationCode });
    for (let count = 0; count < 5; count++) await attempt('0000');
    expect((await attempt('1234')).type).toBe('too_many_request_attempt_error');
  });

  it('signs an unknown number up with the code that sign-in has refused, once', async () => {
    const server = createTestServer();
    const verified = {
      ...(await server.requestCode('010-5555-5555')),
      phoneVerificationCode: '1234',
    };
    await server.call('POST', '/api/mirvo/auth/v1/sign-in', verified);
    const signUp = () =>
      server.call<SignUpRecord>('POST', '/api/mirvo/auth/v1/sign-up', {
        ...verified,
        loginAccountType: 'phone_number',
      });
    const { data } = await signUp();
    expect(
      (await server.call<GatewayRecord>('POST', gateway, undefined, data.accessToken)).data
        .userState,
    ).toBe('sign_up_progressing');
    expect((await signUp()).type).toBe('phone_verification_error');
    expect((await server.signIn('010-5555-5555')).data.userId).toBe(data.userId);
  });
});

test('a test number signs in as its account, with the code that this server was given', async () => {
  const server = createTestServer({ developerCode: '4321' });
  const account = await server.signIn('010-0000-2001');
  expect((await server.signIn('077-0000-2001', '4321')).data.userId).toBe(account.data.userId);
  expect((await server.signIn('077-0000-2001')).type).toBe('phone_verification_error');
  expect((await createTestServer().signIn('077-0000-2001')).type).toBe('not_found_error');
});

describe('tokens', () => {
  it('expire and are renewed by the refresh token', async () => {
    const server = createTestServer({ accessTokenSeconds: 60 });
    const { data } = await server.signIn('010-0000-1001');
    server.pass(61 * second);
    expect(
      (await server.call<GatewayRecord>('POST', gateway, undefined, data.accessToken)).type,
    ).toBe('access_token_expired_error');
    const renewed = await server.call<TokenRecord>('POST', token, {
      refreshToken: data.refreshToken,
    });
    expect(
      (await server.call<GatewayRecord>('POST', gateway, undefined, renewed.data.accessToken))
        .status,
    ).toBe(200);
  });

  it('survive an answer that was lost, but not a copied refresh token', async () => {
    const server = createTestServer();
    const { data } = await server.signIn('010-0000-1001');
    const refresh = () =>
      server.call<TokenRecord>('POST', token, { refreshToken: data.refreshToken });
    await refresh();
    const again = await refresh();
    expect(again.status).toBe(200);
    await server.call<GatewayRecord>('POST', gateway, undefined, again.data.accessToken);
    expect((await refresh()).type).toBe('refresh_token_reuse_error');
    expect(
      (await server.call<GatewayRecord>('POST', gateway, undefined, again.data.accessToken)).type,
    ).toBe('unauthorized_token_error');
  });

  it('end with the sign-out of their own device only', async () => {
    const server = createTestServer();
    const phone = await server.as('010-0000-1001');
    const tablet = await server.as('010-0000-1001');
    await phone.post('/auth/v1/sign-out');
    expect((await phone.get('/user/v1/setting')).status).toBe(401);
    expect((await tablet.get('/user/v1/setting')).status).toBe(200);
  });
});

it('takes a new user from the wizard over the review into the decks of others', async () => {
  const server = createTestServer({ reviewSeconds: 60 });
  const user = await server.as('010-0000-1003');
  expect((await user.get('/user/v1/profile/me')).type).toBe('not_found_error');
  expect((await user.get('/match/v1/cards')).type).toBe('user_state_invalid_error');

  const creation = {
    nickname: '새벽별',
    birthday: '1998-03-07',
    gender: 'M',
    type: 'default',
    isIntroduceActive: true,
    country: 'KR',
    location: { latitude: 37.55, longitude: 126.91 },
    property: {
      email: 'a@example.com',
      mbti: 'enfp',
      mbtiDetail: { score: { e: 25, i: 0 }, type: { public: ['enfp', 63], sub: null } },
      geolocation: ['서울특별시', '마포구'],
    },
    preference: { genders: ['F'] },
  };
  expect((await user.post('/user/v1/profile', creation)).status).toBe(200);
  const images = [{ type: 'default', order: 0, path: 'http://localhost/photo/upload/1.jpg' }];
  await user.post('/user/v1/review/image', { data: { images } });
  expect((await user.post<GatewayRecord>('/auth/v1/gateway')).data.userState).toBe('review');

  server.pass(minute);
  expect((await user.post<GatewayRecord>('/auth/v1/gateway')).data.userState).toBe('active');
  expect((await user.get<MyProfileData>('/user/v1/profile/me')).data.profile).toMatchObject({
    age: 28,
    property: { mbti: 'enfp' },
  });

  const isWaiting = (await user.get<RecommendationDeck>('/match/v1/cards')).data;
  expect(isWaiting).toMatchObject({ recommendationDeckList: [], recommendationDate: null });
  server.pass(5 * second);
  expect((await user.get<RecommendationDeck>('/match/v1/cards')).data.orderItem).toHaveLength(10);

  server.pass(24 * hour);
  const woman = await server.as('010-0000-2001');
  const theme = await woman.get<IrregularTheme>('/recommendation/v1/irregular/theme/recently_join');
  expect(theme.data.cards[0]?.nickname).toBe('새벽별');
});
