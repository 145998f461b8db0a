import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { userEvent } from '@/core/analytics';
import { ApiClient, DataSourceContext, queryClient } from '@/core/api';
import { createTestServer, refuse } from '@/core/api/testServer';
import { SessionContext } from '@/core/session';
import type { Session } from '@/core/session';
import { sleep } from '@/core/sleep';
import type { BottomSheetOption } from '@/ui/sheets';

import { usePhoneAuth } from './usePhoneAuth';
import type { AuthMode } from './usePhoneAuth';

const mockOpen = jest.fn<void, [BottomSheetOption]>();

jest.mock('@/ui/sheets', () => ({ useBottomSheet: () => ({ open: mockOpen }) }));
jest.mock('@/ui/hooks/useChannelTalkChat', () => ({
  useChannelTalkChat: () => ({ rebootIfBooted: async () => false }),
}));
// Browsers load the tables of numbers when the first code is asked for.
jest.mock('@/platform/phone-numbers', () => {
  const tables = jest.requireActual<typeof import('@/platform/phone-numbers')>(
    '@/platform/phone-numbers',
  );
  return {
    loadPhoneNumberParser: async () => {
      await new Promise((resolve) => setTimeout(resolve, 30));
      return tables.loadPhoneNumberParser();
    },
  };
});
jest.mock('react-i18next', () => ({
  useTranslation: () => ({
    t: (key: string, { value = '' } = {}) => key.replace('{{value}}', value).replace(/\.t$/, ''),
  }),
}));

type Answer = ReturnType<Parameters<typeof createTestServer>[0]>;

const shownNumber = '010-1234-5678';
const ok = (data: object): Answer => ({ status: 200, data: { data } });
const tokens = { accessToken: 'a', refreshToken: 'r', userId: 7 };

const granted: Record<string, Answer> = {
  'phone-verification': ok({ phoneVerificationId: 'v1' }),
  'sign-in': ok({ ...tokens, userState: 'active', userStateMeta: null }),
  'sign-up': ok({ ...tokens, profileId: 70 }),
};

/** The server takes 50 ms and answers by the last word of the path. */
function start(mode: AuthMode, refusals: Record<string, Answer> = {}) {
  const answers = { ...granted, ...refusals };
  const { adapter, calls } = createTestServer(({ url }) => answers[url?.split('/').at(-1) ?? '']);
  const apiClient = new ApiClient({
    adapter: async (config) => {
      await sleep(50);
      return adapter(config);
    },
  });
  apiClient.setConfig({ headers: {} });
  const storeSession = jest.fn(async () => undefined);

  const Providers = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queryClient}>
      <DataSourceContext value={{ apiClient }}>
        <SessionContext value={{ storeSession } as Partial<Session> as Session}>
          {children}
        </SessionContext>
      </DataSourceContext>
    </QueryClientProvider>
  );
  const { result } = renderHook(() => usePhoneAuth({ mode, focusPin: jest.fn() }), {
    wrapper: Providers,
  });
  const run = (step: (auth: ReturnType<typeof usePhoneAuth>) => unknown, ms = 100) =>
    act(async () => {
      step(result.current);
      await jest.advanceTimersByTimeAsync(ms);
    });
  return {
    result,
    run,
    storeSession,
    paths: () => calls.map(({ url }) => url?.split('/').at(-1)),
    requestCode: () => run((auth) => auth.requestVerificationCode(shownNumber)),
    enterCode: () => run((auth) => auth.changeCode('1234')),
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  mockOpen.mockClear();
  jest.spyOn(userEvent, 'log').mockImplementation();
  jest.spyOn(userEvent, 'updateUserProperties').mockImplementation();
});
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

test.each([
  ['login', { userState: 'active', userStateMeta: undefined }],
  ['signup', { userState: 'sign_up_progressing', profileId: 70 }],
] as const)('%s stores the session that the server grants', async (mode, session) => {
  const { requestCode, enterCode, storeSession } = start(mode);
  await requestCode();
  await enterCode();
  expect(storeSession.mock.calls).toEqual([[{ ...tokens, ...session }]]);
  expect(mockOpen).not.toHaveBeenCalled();
});

test.each([
  [
    'login',
    'phone-verification',
    'too_many_request_attempt_error',
    '인증 요청 제한 횟수를 초과했어요',
  ],
  [
    'login',
    'phone-verification',
    'service_signup_blocked_error',
    '해당 번호는 재가입이 제한되었습니다',
  ],
  ['login', 'phone-verification', 'other', '인증번호 요청에 실패했어요'],
  ['login', 'sign-in', 'not_found_error', `${shownNumber}로\n가입된 계정이 없어요`],
  ['login', 'sign-in', 'service_block_error', '해당 번호는 이용정지 되었습니다'],
  ['login', 'sign-in', 'too_many_request_attempt_error', '인증 요청 제한 횟수를 초과했어요'],
  ['login', 'sign-in', 'other', '로그인에 실패했어요'],
  ['signup', 'sign-up', 'duplicate_error', `${shownNumber}은(는)\n이미 가입된 번호에요`],
  ['signup', 'sign-up', 'too_many_request_attempt_error', '인증 요청 제한 횟수를 초과했어요'],
  ['signup', 'sign-up', 'other', '가입에 실패했어요'],
] as const)('%s: %s refused with %s', async (mode, path, type, title) => {
  const { requestCode, enterCode, storeSession } = start(mode, { [path]: refuse(400, type) });
  await requestCode();
  await enterCode();
  expect(mockOpen.mock.calls.map(([sheet]) => sheet.title)).toEqual([title]);
  expect(storeSession).not.toHaveBeenCalled();
});

test.each(['login', 'signup'] as const)('%s: a wrong code is told in place', async (mode) => {
  const wrong = refuse(400, 'phone_verification_error');
  const { result, requestCode, enterCode } = start(mode, { 'sign-in': wrong, 'sign-up': wrong });
  await requestCode();
  await enterCode();
  expect(result.current.errorMessage).toBe('인증번호가 맞지 않아요');
  expect(mockOpen).not.toHaveBeenCalled();
});

test.each([
  ['login', 'sign-in', 'not_found_error', 'sign-up'],
  ['signup', 'sign-up', 'duplicate_error', 'sign-in'],
] as const)('%s goes on the other way with the same code', async (mode, refused, type, next) => {
  const { run, requestCode, enterCode, paths, storeSession } = start(mode, {
    [refused]: refuse(400, type),
  });
  await requestCode();
  await enterCode();
  await run(() => mockOpen.mock.calls[0]?.[0].primaryButton?.onPress?.(), 600);
  expect(storeSession).toHaveBeenCalledTimes(1);
  expect(paths()).toEqual(['phone-verification', refused, next]);
});

test('a second press sends no second code, and a code that comes after going back is dropped', async () => {
  const { result, run, requestCode, paths } = start('login');
  await run((auth) => auth.requestVerificationCode(shownNumber), 20);
  await run((auth) => auth.resetToPhoneStep(), 0);
  await requestCode();
  expect(paths()).toEqual(['phone-verification']);
  expect(result.current).toMatchObject({ step: 'phone', phoneNumber: '' });
});
