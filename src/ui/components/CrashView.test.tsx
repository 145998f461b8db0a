import { QueryClientProvider, QueryObserver, useQuery } from '@tanstack/react-query';
import { cleanup, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { createQueryKey, queryClient } from '@/core/api';
import { initI18n } from '@/core/i18n';

import { CrashView } from './CrashView';
import { ErrorBoundary } from './ErrorBoundary';

type Names = { names: string[] };

const load = jest.fn<Promise<Names>, []>();

function Screen() {
  const { data } = useQuery({ queryKey: createQueryKey('StationProfileView'), queryFn: load });
  return <Text>{data ? data.names.join() : 'loading'}</Text>;
}

beforeAll(() => initI18n('ko'));
afterEach(() => {
  cleanup();
  queryClient.clear();
});

test.each([
  ['only the failed screen has', false],
  ['another screen shows too', true],
])('a screen recovers from odd data that %s', async (_case, isShared) => {
  // React reports what boundaries catch.
  jest.spyOn(console, 'error').mockReturnValue(undefined);
  load.mockResolvedValueOnce({} as Names).mockResolvedValue({ names: ['Mina'] });
  const queryKey = createQueryKey('StationProfileView');
  const elsewhere = new QueryObserver(queryClient, { queryKey, queryFn: load });
  const leaveOther = isShared ? elsewhere.subscribe(() => undefined) : undefined;

  render(
    <QueryClientProvider client={queryClient}>
      <Text>tab bar</Text>
      <ErrorBoundary section="test" fallback={(redraw) => <CrashView onRetry={redraw} />}>
        <Screen />
      </ErrorBoundary>
    </QueryClientProvider>,
  );
  fireEvent.press(await screen.findByText('다시 시도'));
  screen.getByText('tab bar');
  await screen.findByText('Mina');
  leaveOther?.();
});
