import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { createQueryKey, DataSourceContext, type ApiClient } from '@/core/api';
import { initI18n } from '@/core/i18n';

import { BottomSheetProvider } from './BottomSheetProvider';
import { lateSheetParts } from './lateSheetParts';
import { lateTypedSheets } from './lateTypedSheets';
import { pauseBetweenSheets } from './pauseBetweenSheets';
import * as sheetParts from './sheetParts';
import type { StoreSheets } from './storeSheets';
import { TypedSheets } from './TypedSheets';
import { useBottomSheet, type BottomSheetOperations } from './useBottomSheet';

jest.mock('@/core/crash');

const nothingForSale: StoreSheets = {
  openPurchaseBottomSheet: ({ onClose }) => onClose?.(),
  openSubscriptionBottomSheet: ({ onClose }) => onClose?.(),
};

lateSheetParts.supply(sheetParts);
lateTypedSheets.supply(({ onChange }) => (
  <TypedSheets storeSheets={nothingForSale} onChange={onChange} />
));
beforeAll(() => initI18n('ko'));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};

/** The provider around a page that holds on to the sheets. */
function setUp() {
  const queries = new QueryClient();
  const page: { sheets?: BottomSheetOperations } = {};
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
  if (!page.sheets) throw new Error('The page was not drawn');
  return { sheets: page.sheets, queries };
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

test('the like sheet answers the choice and has gone when its animation ends', async () => {
  const { sheets } = setUp();
  const answer = jest.fn();
  await show(() => sheets.openSendLike.async({ title: 'like' }).then(answer));
  await press('무료 친구 신청');
  await pass(350);
  expect(answer).toHaveBeenCalledWith({ action: 'send-like' });
  expect(isShown('like')).toBe(false);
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

test('the back button closes the sheet, whichever screen has asked for it since the start', async () => {
  type Handler = Parameters<typeof BackHandler.addEventListener>[1];
  const backPress = { type: 'hardwareBackPress', timeStamp: 0 };
  const handlers = new Set<Handler>();
  const watch = jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    handlers.add(handler);
    return { remove: () => handlers.delete(handler) };
  });
  const { sheets } = setUp();
  const leaveScreen = jest.fn(() => true);
  BackHandler.addEventListener('hardwareBackPress', leaveScreen);
  await show(() => sheets.open({ title: 'sheet' }));
  // Phones ask the newest first.
  await act(async () => void [...handlers].reverse().some((handle) => handle(backPress)));
  await pass(350);
  expect(isShown('sheet')).toBe(false);
  expect(leaveScreen).not.toHaveBeenCalled();
  watch.mockRestore();
});

test('a paid action runs once, however often its button is tapped', async () => {
  const { sheets } = setUp();
  const pay = jest.fn(() => new Promise<void>((done) => setTimeout(done, 1000)));
  await show(() =>
    sheets.openConsumePoint.sync({
      title: 'pay',
      point: 30,
      buttonTitle: 'open',
      onPrimaryAction: pay,
    }),
  );
  await press('open, 비스킷 30개');
  await press('open, 비스킷 30개');
  await pass(900);
  expect(isShown('pay')).toBe(true);
  await pass(500);
  expect(isShown('pay')).toBe(false);
  expect(pay).toHaveBeenCalledTimes(1);
});

test('a choice that leads to the next sheet leaves that one open', async () => {
  const { sheets } = setUp();
  const spark = async () => {
    await pauseBetweenSheets();
    sheets.openSendSpecialLike.sync({ title: 'spark' });
  };
  await show(() => sheets.openSendLike.sync({ title: 'like', onPressSpecialLike: spark }));
  await press('스파크 보내기');
  await pass(1000);
  expect([isShown('like'), isShown('spark')]).toEqual([false, true]);
});

test('the area picker starts at the given area, not at an earlier choice that was abandoned', async () => {
  const { sheets, queries } = setUp();
  queries.setQueryData(createQueryKey('MyProfile'), {
    data: { profile: { property: {} } },
    meta: { resource: { location: { 東京: [], 大阪: [], 京都: [] } } },
  });
  const choose = jest.fn();
  const options = { geolocation: '大阪', onPrimaryAction: choose };
  await show(() => sheets.openAreaOfActivitySelect.sync(options));
  const wheel = screen.getByLabelText('활동 지역');
  fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(wheel).toHaveAccessibilityValue({ text: '京都' });
  await show(sheets.close);

  await pass(350);
  await show(() => sheets.openAreaOfActivitySelect.sync(options));
  await press('선택');
  expect(choose).toHaveBeenCalledWith('大阪');
});
