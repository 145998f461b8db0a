import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';

import { initI18n } from '@/core/i18n';
import { safeRouter } from '@/core/navigation/safeRouter';
import { useLiquidIdentityVerification } from '@/features/account/verification';

import { useIdentityGate } from './useIdentityGate';

type State = 'verified' | 'not_verified' | undefined;

jest.mock('@/features/account/verification', () => ({
  useLiquidIdentityVerification: jest.fn(),
  useLiquidIdentityVerificationCheck: () => ({ checkIdentityVerification: async () => false }),
}));

let cached: State;
let answer: (state: State) => void;

function useTestState(): ReturnType<typeof useLiquidIdentityVerification> {
  const [state, setState] = useState(cached);
  return {
    identityVerificationState: state,
    isIdentityVerified: state === 'verified',
    refetchIdentityVerification: () =>
      new Promise((resolve) => {
        answer = (found) => {
          setState(found);
          resolve(found);
        };
      }),
  };
}
jest.mocked(useLiquidIdentityVerification).mockImplementation(useTestState);

const back = jest.spyOn(safeRouter, 'backOrHome').mockImplementation(() => undefined);
beforeAll(() => initI18n('ja'));
beforeEach(() => back.mockClear());

test('who is known to have proved nothing is sent back at once', () => {
  cached = 'not_verified';
  expect(renderHook(useIdentityGate).result.current).toBe('closed');
  expect(back).toHaveBeenCalledTimes(1);
});

test.each<[State, ReturnType<typeof useIdentityGate>, number]>([
  ['verified', 'open', 0],
  ['not_verified', 'closed', 1],
  // The server can't be reached.
  [undefined, 'waiting', 1],
])('right after the start the answer counts: %s', async (found, gate, timesBack) => {
  cached = undefined;
  const { result } = renderHook(useIdentityGate);
  expect(result.current).toBe('waiting');
  expect(back).not.toHaveBeenCalled();
  await act(async () => answer(found));
  expect(result.current).toBe(gate);
  expect(back).toHaveBeenCalledTimes(timesBack);
});
