import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type ReactElement } from 'react';
import { BackHandler, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { DataSourceContext, type ApiClient } from '@/core/api';
import { useBackHandler } from '@/ui/hooks/useBackHandler';

import { BottomSheetProvider } from './BottomSheetProvider';
import { openSheetsInTests, phone } from './__tests__/testSheets';
import { pauseBetweenSheets } from './pauseBetweenSheets';
import type { BottomSheetOperations } from './sheetController';
import { useBottomSheet } from './useBottomSheet';

jest.mock('@/core/crash');

openSheetsInTests();

/** The provider around a page that holds on to the sheets. */
function setUp() {
  const page: { sheets?: BottomSheetOperations; addScreen?: (screen: ReactElement) => void } = {};
  const Page = () => {
    const sheets = useBottomSheet();
    const [screens, setScreens] = useState<ReactElement[]>([]);
    const addScreen = (added: ReactElement) => setScreens((others) => [...others, added]);
    Object.assign(page, { sheets, addScreen });
    return screens;
  };
  render(
    <QueryClientProvider client={new QueryClient()}>
      <DataSourceContext value={{ apiClient: {} as ApiClient }}>
        <SafeAreaProvider initialMetrics={phone}>
          <BottomSheetProvider>
            <Page />
          </BottomSheetProvider>
        </SafeAreaProvider>
      </DataSourceContext>
    </QueryClientProvider>,
  );
  const { sheets, addScreen } = page;
  if (!sheets || !addScreen) throw new Error('The page was not drawn');
  return { sheets, addScreen };
}

/** Opens a sheet and lets it come to rest. */
const show = (open: () => unknown) =>
  act(async () => {
    open();
    await jest.advanceTimersByTimeAsync(1000);
  });
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = async (label: string) => {
  fireEvent.press(screen.getByLabelText(label));
  await pass(0);
};
const isShown = (text: string) => screen.queryByText(text) !== null;

/** A sheet whose own button answers. */
const askFor = (sheets: BottomSheetOperations, title: string) =>
  sheets.ask<{ action: 'yes' }>((choose, close) => ({
    title,
    ButtonComponent: (
      <Text
        aria-label="yes"
        onPress={() => {
          choose({ action: 'yes' });
          close();
        }}
      />
    ),
  }));

test('a sheet answers the choice and has gone when its animation ends', async () => {
  const { sheets } = setUp();
  const answer = jest.fn();
  await show(() => askFor(sheets, 'first').then(answer));
  await press('yes');
  await pass(350);
  expect(answer).toHaveBeenCalledWith({ action: 'yes' });
  expect(isShown('first')).toBe(false);
});

test('a sheet that fails can be opened once more, and closes as it would have', async () => {
  jest.spyOn(console, 'error').mockReturnValue(undefined);
  const { sheets } = setUp();
  const record: { names?: string[] } = {};
  const Names = () => <Text>{(record.names as string[]).join()}</Text>;
  const onClose = jest.fn();
  await show(() => sheets.open({ Body2Component: <Names />, onClose }));
  await press('다시 시도');
  record.names = ['Mina'];
  await press('다시 시도');
  expect(isShown('Mina')).toBe(true);
  await show(() => sheets.close());
  await pass(350);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('the back button closes the sheet, whichever screen has asked for it before or since', async () => {
  type Handler = Parameters<typeof BackHandler.addEventListener>[1];
  const backPress = { type: 'hardwareBackPress', timeStamp: 0 };
  const handlers = new Set<Handler>();
  const watch = jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    handlers.add(handler);
    return { remove: () => handlers.delete(handler) };
  });
  const leaveScreen = jest.fn(() => true);
  const Screen = () => {
    useBackHandler(leaveScreen);
    return null;
  };
  const { sheets, addScreen } = setUp();
  act(() => addScreen(<Screen key="before" />));
  await show(() => sheets.open({ title: 'sheet' }));
  act(() => addScreen(<Screen key="since" />));
  // Phones ask the newest first.
  await act(async () => void [...handlers].reverse().some((handle) => handle(backPress)));
  await pass(350);
  expect(isShown('sheet')).toBe(false);
  expect(leaveScreen).not.toHaveBeenCalled();
  watch.mockRestore();
});

test('a choice that leads to the next sheet leaves that one open', async () => {
  const { sheets } = setUp();
  await show(async () => {
    await askFor(sheets, 'first');
    await pauseBetweenSheets();
    void askFor(sheets, 'next');
  });
  await press('yes');
  await pass(1000);
  expect([isShown('first'), isShown('next')]).toEqual([false, true]);
});
