import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { createQueryKey } from '@/core/api';

import { useStationRefreshOnFocus } from './useStationRefreshOnFocus';

let focus = () => undefined as void;
jest.mock('expo-router', () => ({
  useFocusEffect: (onFocus: () => void) => {
    focus = onFocus;
  },
}));

test('the lists on the screen load anew at every return, not at the first sight', async () => {
  const cache = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  cache.setQueryData(createQueryKey('StationSendRating'), 'left elsewhere');
  const load = jest.fn(async () => 'list');
  renderHook(
    () => {
      useQuery({ queryKey: createQueryKey('StationSendLike'), queryFn: load });
      useStationRefreshOnFocus(['StationSendRating', 'StationSendLike']);
    },
    {
      wrapper: ({ children }) => (
        <QueryClientProvider client={cache}>{children}</QueryClientProvider>
      ),
    },
  );
  await waitFor(() => expect(load).toHaveBeenCalledTimes(1));
  for (const times of [1, 2, 3]) {
    await act(async () => focus());
    expect(load).toHaveBeenCalledTimes(times);
  }
});
