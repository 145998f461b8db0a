import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { createQueryKey, DataSourceContext, type ApiClient } from '@/core/api';
import { BottomSheetProvider, useBottomSheet } from '@/ui/sheets';
import { openSheetsInTests, phone } from '@/ui/sheets/__tests__/testSheets';

import { askForArea } from './askForArea';

jest.mock('@/core/crash');

openSheetsInTests();

test('the area picker starts at the given area, not at an earlier choice that was abandoned', async () => {
  const queries = new QueryClient();
  queries.setQueryData(createQueryKey('MyProfile'), {
    data: { profile: { property: {} } },
    meta: { resource: { location: { 東京: [], 大阪: [], 京都: [] } } },
  });
  const page: { sheets?: ReturnType<typeof useBottomSheet> } = {};
  const Page = () => {
    const sheets = useBottomSheet();
    Object.assign(page, { sheets });
    return null;
  };
  render(
    <QueryClientProvider client={queries}>
      <DataSourceContext value={{ apiClient: {} as ApiClient }}>
        <SafeAreaProvider initialMetrics={phone}>
          <BottomSheetProvider>
            <Page />
          </BottomSheetProvider>
        </SafeAreaProvider>
      </DataSourceContext>
    </QueryClientProvider>,
  );
  const { sheets } = page;
  if (!sheets) throw new Error('The page was not drawn');
  const pass = (step: () => unknown) =>
    act(async () => {
      step();
      await jest.advanceTimersByTimeAsync(1000);
    });
  const answer = jest.fn();
  const ask = () => askForArea(sheets, { geolocation: '大阪' }).then(answer);

  await pass(ask);
  const wheel = screen.getByLabelText('활동 지역');
  fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(wheel).toHaveAccessibilityValue({ text: '京都' });
  await pass(sheets.close);

  await pass(ask);
  await pass(() => fireEvent.press(screen.getByLabelText('선택')));
  expect(answer.mock.calls).toEqual([
    [{ action: 'close' }],
    [{ action: 'primary', value: '大阪' }],
  ]);
});
