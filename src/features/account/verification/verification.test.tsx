import { act } from '@testing-library/react-native';
import { AxiosHeaders } from 'axios';

import { createQueryKey } from '@/core/api';
import type { IdentityVerificationState } from '@/core/api/records/auth';
import { createTestServer, refuse } from '@/core/api/testServer';
import { initI18n } from '@/core/i18n';
import type { Country } from '@/core/market';
import { ScreenName } from '@/core/navigation/ScreenName';
import { safeRouter } from '@/core/navigation/safeRouter';
import { getStoredString, setStoredString, storeKey } from '@/core/storage';
import { useLivenessVerification } from '@/people/cards/useLivenessVerification';
import { createTestServices } from '@/ui/hooks/__tests__/createTestServices';

import { useLiquidIdentityVerificationCheck, useLiquidIdentityVerificationSync } from './index';

const mockOpenSheet = jest.fn();
jest.mock('@/ui/sheets', () => ({
  useBottomSheet: () => ({}),
  useAppBottomSheet: () => ({ open: mockOpenSheet }),
}));
jest.mock('@/ui/hooks/useChannelTalkChat', () => ({ useChannelTalkChat: () => ({}) }));

let mockReportAppState: (state: string) => void = () => undefined;
jest.mock('@/platform/app-state', () => ({
  getAppState: () => 'active',
  watchAppState: (listener: typeof mockReportAppState) => {
    mockReportAppState = listener;
    return () => undefined;
  },
}));

const navigate = jest.spyOn(safeRouter, 'navigate').mockReturnValue(undefined);

/** A server that knows the user's state, or doesn't answer. */
const createServer = (state?: IdentityVerificationState) => ({
  getIdentityVerification: jest.fn(async () => {
    if (state === undefined) throw new Error('unreachable');
    return { data: { state } };
  }),
  postIdentityVerification: jest.fn(async (_: object) => ({ data: {} })),
});

beforeAll(() => initI18n('ko'));
beforeEach(() => jest.clearAllMocks());

type CheckCase = [
  market: Country,
  known: IdentityVerificationState | undefined,
  fresh: IdentityVerificationState | undefined,
  outcome: { mayGoOn: boolean; asks: boolean; leadsTo?: 'sheet' | 'on-boarding' },
];

test.each<CheckCase>([
  ['KR', 'rejected', 'rejected', { mayGoOn: true, asks: false }],
  ['JP', 'verified', 'rejected', { mayGoOn: true, asks: false }],
  ['JP', 'processing', 'verified', { mayGoOn: true, asks: true }],
  ['JP', undefined, 'processing', { mayGoOn: false, asks: true, leadsTo: 'sheet' }],
  ['JP', undefined, 'not_verified', { mayGoOn: false, asks: true, leadsTo: 'on-boarding' }],
  ['JP', 'processing', 'rejected', { mayGoOn: false, asks: true, leadsTo: 'on-boarding' }],
  // The server doesn't answer.
  ['JP', 'processing', undefined, { mayGoOn: false, asks: true, leadsTo: 'sheet' }],
  ['JP', undefined, undefined, { mayGoOn: false, asks: true }],
])('%s, known as %s, now %s: %j', async (market, known, fresh, outcome) => {
  const auth = createServer(fresh);
  const { client, render } = createTestServices({ auth }, market);
  if (known) client.setQueryData(createQueryKey('IdentityVerification'), { state: known });
  const { now } = await render(() => useLiquidIdentityVerificationCheck());

  const mayGoOn = await act(() => now().checkIdentityVerification());
  expect(mayGoOn).toBe(outcome.mayGoOn);
  expect(auth.getIdentityVerification.mock.calls.length > 0).toBe(outcome.asks);
  expect(mockOpenSheet.mock.calls).toEqual(
    outcome.leadsTo === 'sheet'
      ? [[expect.objectContaining({ title: '인증 정보를 확인 중이에요' })]]
      : [],
  );
  expect(navigate.mock.calls).toEqual(
    outcome.leadsTo === 'on-boarding' ? [[ScreenName.IdentityVerificationOnBoardingScreen]] : [],
  );
});

describe('a check that was made outside the app', () => {
  const key = storeKey.liquidEkycApplicantId;

  const comeBack = () =>
    act(async () => {
      mockReportAppState('background');
      mockReportAppState('active');
    });

  const createRefusal = (type: string) => {
    const { adapter } = createTestServer(() => refuse(400, type));
    return adapter({ headers: new AxiosHeaders() }).catch((error: unknown) => error);
  };

  test('is told to the server once, and again while that knows nothing of it', async () => {
    const auth = createServer('processing');
    const { toast, render } = createTestServices({ auth }, 'JP');
    auth.postIdentityVerification.mockRejectedValueOnce(await createRefusal('not_found_error'));
    await setStoredString(key, 'applicant');
    await render(() => useLiquidIdentityVerificationSync());
    expect(await getStoredString(key)).toBe('applicant');
    expect(toast.mock.lastCall).toEqual([expect.objectContaining({ type: 'warn' })]);

    let answer = (_: { data: object }) => undefined as void;
    auth.postIdentityVerification.mockReturnValueOnce(
      new Promise((resolve) => {
        answer = resolve;
      }),
    );
    await comeBack();
    await comeBack();
    await act(async () => answer({ data: {} }));
    expect(auth.postIdentityVerification.mock.calls).toEqual(
      Array(2).fill([{ applicantId: 'applicant' }]),
    );
    expect(await getStoredString(key)).toBe('');
    expect(toast.mock.lastCall).toEqual([
      { type: 'positive', message: '24시간 내 인증 결과를 알려드릴게요' },
    ]);
  });

  test('is forgotten once the server knows better, and not told as a failure each time', async () => {
    const auth = createServer('verified');
    auth.postIdentityVerification.mockRejectedValue(await createRefusal('already_done_error'));
    const { render, toast } = createTestServices({ auth }, 'JP');
    await setStoredString(key, 'applicant');
    await render(() => useLiquidIdentityVerificationSync());
    expect(await getStoredString(key)).toBe('');
    expect(toast).not.toHaveBeenCalled();
  });

  test('that there was none, nobody is told; how it stands is asked all the same', async () => {
    const auth = createServer('not_verified');
    const { toast, render } = createTestServices({ auth }, 'JP');
    await render(() => useLiquidIdentityVerificationSync());
    const asked = auth.getIdentityVerification.mock.calls.length;
    await comeBack();
    expect(auth.getIdentityVerification).toHaveBeenCalledTimes(asked + 1);
    expect(auth.postIdentityVerification).not.toHaveBeenCalled();
    expect(toast).not.toHaveBeenCalled();
  });
});

test.each<[Country, string, string, boolean]>([
  ['KR', 'liveness_image', 'confirm', true],
  ['KR', 'liveness_image', 'request', false],
  ['KR', 'identity_verification', 'confirm', false],
  ['JP', 'identity_verification', 'confirm', true],
  ['JP', 'liveness_image', 'confirm', false],
])('in %s, "%s" in the state "%s" earns the badge: %s', async (market, category, state, isSo) => {
  const { render } = createTestServices({}, market);
  const { now } = await render(() =>
    useLivenessVerification({ verification: [{ category, state }] }),
  );
  expect(now().isLivenessVerified).toBe(isSo);
});
