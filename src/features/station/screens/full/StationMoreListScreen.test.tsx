import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { initI18n } from '@/core/i18n';

import { StationMoreListScreen } from './StationMoreListScreen';

beforeAll(() => initI18n('ko'));

test('a list whose rows are gone loads on, and offers another try when that fails', async () => {
  const fetchNextPage = jest.fn(async () => undefined);
  const refresh = jest.fn(async () => undefined);
  const list = (isError: boolean) => (
    <StationMoreListScreen
      items={[]}
      isInitialized
      hasNext
      isError={isError}
      isFetchingNextPage={false}
      renderItem={() => <></>}
      emptyDescription="nobody"
      fetchNextPage={fetchNextPage}
      refresh={refresh}
    />
  );
  const { rerender } = render(list(false));
  expect(fetchNextPage).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('다시 시도')).toBeNull();

  rerender(list(true));
  fireEvent.press(screen.getByText('다시 시도'));
  await waitFor(() => expect(refresh).toHaveBeenCalledTimes(1));
  expect(screen.queryByText('nobody')).toBeNull();
});
