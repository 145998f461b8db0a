import { act } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';

import { createQueryKey } from '@/core/api';
import { createTestServices } from '@/ui/hooks/__tests__/createTestServices';

import { useCommunityUserInit } from './useCommunityUserInit';

jest.mock('@/core/session/useSession', () => ({
  ...jest.requireActual<object>('@/core/session/useSession'),
  useSession: () => ({ hasCommunityProfile: false }),
}));

const alreadyDone = new AxiosError('refused', undefined, undefined, undefined, {
  data: { content: { type: 'already_done_error' } },
} as AxiosResponse);

test('a profile that could not be made can be tried again, also when it was made after all', async () => {
  const createUser = jest.fn<Promise<object>, []>().mockRejectedValueOnce(new Error('offline'));
  const { client, render } = createTestServices({ community: { createUser } });
  const gateway = createQueryKey('AuthGateway');
  client.setQueryData(gateway, {});
  const { now } = await render(() => useCommunityUserInit({ enabled: true }));
  expect(now()).toMatchObject({ hasFailed: true, isRetrying: false });

  createUser.mockRejectedValueOnce(alreadyDone);
  await act(async () => now().retry());
  expect(createUser).toHaveBeenCalledTimes(2);
  expect(now()).toMatchObject({ hasFailed: true, isRetrying: true });
  expect(client.getQueryState(gateway)?.isInvalidated).toBe(true);
  client.clear();
});
