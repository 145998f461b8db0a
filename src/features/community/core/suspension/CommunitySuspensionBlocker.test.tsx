import { act, render } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import { useEffect } from 'react';

import { initI18n } from '@/core/i18n';
import { getAppState, watchAppState } from '@/platform/app-state';
import { createTestServices } from '@/ui/hooks/__tests__/createTestServices';
import { createSheetHost } from '@/ui/sheets/sheetHost';
import type { BottomSheetOperations } from '@/ui/sheets/sheetController';
import { BottomSheetContext } from '@/ui/sheets/useBottomSheet';

import { CommunitySuspensionBlocker } from './CommunitySuspensionBlocker';

jest.mock('@/platform/app-state');
jest.mock('expo-router', () => ({
  useFocusEffect: (effect: () => void) => mockUseEffect(effect, [effect]),
}));
const mockUseEffect = useEffect;
jest.mock('@/core/navigation/safeRouter', () => ({ safeRouter: {} }));
jest.mock('@/ui/hooks/useChannelTalkChat', () => ({ useChannelTalkChat: () => ({}) }));
jest.mock('@/core/session/useSession', () => ({
  ...jest.requireActual<object>('@/core/session/useSession'),
  useSession: () => ({ hasCommunityProfile: true }),
}));

const barred = new AxiosError('refused', undefined, undefined, undefined, {
  data: {
    content: {
      type: 'feature_suspended_error',
      description: JSON.stringify({ feature: 'community', reasonType: 'PERMANENT' }),
    },
  },
} as AxiosResponse);

beforeAll(() => initI18n('ko'));

test('the news of a suspension leaves the sheets of other screens alone', async () => {
  jest.mocked(getAppState).mockReturnValue('active');
  const getMyPostList = jest.fn<Promise<object>, []>().mockRejectedValue(barred);
  const server = { community: { getMyPostList }, onFeatureSuspended: jest.fn() };
  const { client, wrapper: Services } = createTestServices(server);
  client.setDefaultOptions({ queries: { retry: false, networkMode: 'always' } });
  const host = createSheetHost();
  const sheets = { ...host, forceClose: host.closed } as unknown as BottomSheetOperations;
  const { unmount } = render(
    <Services>
      <BottomSheetContext value={sheets}>
        <CommunitySuspensionBlocker />
      </BottomSheetContext>
    </Services>,
  );
  await act(async () => undefined);
  const title = () => host.current()?.option.title;
  expect(title()).toBe('커뮤니티 이용이 정지되었습니다');

  const comeBack = () =>
    act(async () => {
      jest.mocked(watchAppState).mock.calls.forEach(([tell]) => {
        tell('background');
        tell('active');
      });
    });
  host.closed();
  host.open({ title: 'another' });
  await comeBack();
  expect(title()).toBe('another');
  getMyPostList.mockResolvedValue({ data: { items: [] } });
  await comeBack();
  expect(title()).toBe('another');
  expect(getMyPostList.mock.calls.length).toBeGreaterThanOrEqual(3);
  unmount();
  client.clear();
});
