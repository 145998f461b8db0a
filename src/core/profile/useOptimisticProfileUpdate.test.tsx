import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { createQueryKey, DataSourceContext, type ApiClient } from '@/core/api';
import type { MyProfileRecord } from '@/core/api/records/profile';

import { useOptimisticProfileUpdate } from './useOptimisticProfileUpdate';

const key = createQueryKey('MyProfile');

/** Answers the calls one by one, as the test says. */
async function open(cached: string[] | undefined) {
  const answers: ((isTaken: boolean) => Promise<void>)[] = [];
  const putProfile = jest.fn(
    (_: object) =>
      new Promise((resolve, reject) => {
        answers.push((isTaken) =>
          act(async () => (isTaken ? resolve({ data: {} }) : reject(new Error('refused')))),
        );
      }),
  );
  // So that `act` waits for the news of the cache.
  notifyManager.setScheduler(queueMicrotask);
  const client = new QueryClient({
    defaultOptions: { queries: { gcTime: Infinity }, mutations: { gcTime: Infinity } },
  });
  const dataSource = { apiClient: { profile: { putProfile } } as unknown as ApiClient };
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>
      <DataSourceContext value={dataSource}>{children}</DataSourceContext>
    </QueryClientProvider>
  );
  const toBody = (datingStyle: string[]) => ({
    data: { profile: { nickname: 'Nari', property: { datingStyle } }, user: { id: 1 } },
  });
  if (cached) client.setQueryData(key, toBody(cached));
  const { result } = renderHook(useOptimisticProfileUpdate, { wrapper });
  const onError = jest.fn();
  const update = (datingStyle: string[]) =>
    act(async () =>
      result.current({
        payload: { property: { datingStyle } },
        apply: (profile: MyProfileRecord) => ({
          ...profile,
          property: { ...profile.property, datingStyle },
        }),
        onError,
      }),
    );
  return {
    update,
    onError,
    putProfile,
    answer: (place: number, isTaken: boolean) => answers[place]?.(isTaken),
    shows: (datingStyle: string[] | undefined) =>
      expect(client.getQueryData(key)).toEqual(datingStyle && toBody(datingStyle)),
    startFetch: () => {
      const queryFn = () => new Promise(() => undefined);
      client.fetchQuery({ queryKey: key, queryFn }).catch(() => undefined);
    },
    signOut: () => act(async () => client.clear()),
    isStale: () => client.getQueryState(key)?.isInvalidated,
  };
}

test('a change shows before the server has taken it and stays without another fetch', async () => {
  const { update, answer, shows, isStale, onError } = await open(['talks']);
  await update(['talks', 'walks']);
  shows(['talks', 'walks']);
  await answer(0, true);
  shows(['talks', 'walks']);
  expect(isStale()).toBe(false);
  expect(onError).not.toHaveBeenCalled();
});

test.each([[['talks']], [undefined]])('a refused change leaves %p', async (cached) => {
  const { update, answer, shows, isStale, onError, putProfile } = await open(cached);
  await update(['walks']);
  expect(putProfile).toHaveBeenCalledWith({ property: { datingStyle: ['walks'] } });
  await answer(0, false);
  shows(cached);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(isStale()).not.toBe(true);
});

test('a fetch that made way for a change is made up for', async () => {
  const { update, answer, shows, isStale, startFetch } = await open(['talks']);
  startFetch();
  await update(['walks']);
  await answer(0, true);
  shows(['walks']);
  expect(isStale()).toBe(true);
});

test('a refusal that comes after the sign-out brings nothing of the user back', async () => {
  const { update, answer, shows, signOut } = await open(['talks']);
  await update(['walks']);
  await signOut();
  await answer(0, false);
  shows(undefined);
});

test('the profile is fetched anew when a refusal has taken a later change back too', async () => {
  const { update, answer, isStale } = await open([]);
  await update(['talks']);
  await update(['talks', 'walks']);
  await answer(0, false);
  expect(isStale()).toBe(false);
  await answer(1, true);
  expect(isStale()).toBe(true);
});
