import {
  notifyManager,
  QueryClient,
  QueryClientProvider,
  useMutation,
} from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { failureWords } from '@/core/api';
import { initI18n } from '@/core/i18n';
import { TagNotificationContext } from '@/ui/overlays';

import { useFailureToast } from './useFailureToast';

beforeAll(() => {
  notifyManager.setScheduler(queueMicrotask);
  return initI18n('ko');
});

test.each([
  ['once when nobody else does', undefined, 1],
  ['nothing when its caller tells', failureWords.byCaller, 0],
  ['nothing of what runs unasked', failureWords.none, 0],
])('a failed write tells %s', async (_case, meta, toasts) => {
  const client = new QueryClient({ defaultOptions: { mutations: { gcTime: Infinity } } });
  const open = jest.fn();
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>
      <TagNotificationContext value={{ open }}>{children}</TagNotificationContext>
    </QueryClientProvider>
  );
  const mutationFn = () => Promise.reject(new Error('offline'));
  const { result } = renderHook(
    () => {
      useFailureToast();
      return useMutation({ mutationFn, meta });
    },
    { wrapper },
  );
  await act(() => result.current.mutateAsync().catch(() => undefined));
  expect(open).toHaveBeenCalledTimes(toasts);
});
