import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ConfigContext } from '@/core/config/useConfig';
import { initI18n } from '@/core/i18n';
import { SessionContext } from '@/core/session';
import type { Session } from '@/core/session';
import { WebView } from '@/platform/web-view';
import type { WebViewProps } from '@/platform/web-view';

import { BridgeContext } from './BridgeContext';
import { CommonWebView } from './CommonWebView';

const mockPage = {
  postMessage: jest.fn(),
  reload: jest.fn(),
  requestFocus: jest.fn(),
  goBack: jest.fn(),
};
jest.mock('@/platform/web-view', () => {
  const { useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  return {
    WebView: jest.fn(({ ref }: WebViewProps) => {
      useImperativeHandle(ref, () => mockPage);
      return null;
    }),
  };
});
jest.mock('@/core/crash', () => ({ reportBugsnag: jest.fn() }));

type RemovalListener = (event: { preventDefault: () => void; data: object }) => void;
const mockNavigation = {
  dispatch: jest.fn(),
  setOptions: jest.fn(),
  addListener: jest.fn((_: string, __: RemovalListener) => () => undefined),
};
jest.mock('expo-router', () => ({
  useNavigation: () => mockNavigation,
  useFocusEffect: () => undefined,
  router: {},
}));

const config = {
  baseUrl: 'https://api.example',
  webUrl: 'https://web.example',
  webApiUrl: '',
  paymentWebUrl: '',
  buildEnv: 'prod',
  customHeader: { 'device-identification': 'device' },
  appVersion: '1.0.0',
  binaryVersion: '1.0.0',
};
const storeSession = jest.fn(async () => undefined);
const answer = jest.fn(async () => false);

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};

const createTree = (tokens: object, props: Partial<ComponentProps<typeof CommonWebView>>) => (
  <ConfigContext value={config}>
    <SessionContext value={{ state: 'idle', storeSession, ...tokens } as unknown as Session}>
      <BridgeContext value={{ createMessageHandler: () => answer }}>
        <SafeAreaProvider initialMetrics={metrics}>
          <CommonWebView source={{ uri: '/page' }} {...props} />
        </SafeAreaProvider>
      </BridgeContext>
    </SessionContext>
  </ConfigContext>
);

const firstTokens = { accessToken: 'access 1', refreshToken: 'refresh 1' };
const newTokens = { accessToken: 'access 2', refreshToken: 'refresh 2' };

function open(props: Partial<ComponentProps<typeof CommonWebView>> = {}) {
  const { rerender } = render(createTree(firstTokens, props));
  return { renewTokens: () => rerender(createTree(newTokens, props)) };
}

/** What the phone's web view has been told last. */
function shown(): WebViewProps {
  const props = jest.mocked(WebView).mock.lastCall?.[0];
  if (!props) throw new Error('No web view is shown');
  return props;
}

const tokensOf = ({ source }: WebViewProps) => [
  source.headers?.['access-token'],
  source.headers?.['refresh-token'],
];

const post = (message: object, url = 'https://web.example/page') =>
  act(async () => shown().onMessage?.({ nativeEvent: { url, data: JSON.stringify(message) } }));

beforeAll(() => initI18n('ko'));
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('links load anew with headers of their own; renewed tokens reload nothing', () => {
  const { renewTokens } = open();
  const first = shown().source;
  expect(first.uri).toBe('https://web.example/page');
  expect(tokensOf(shown())).toEqual(['access 1', 'refresh 1']);
  renewTokens();
  expect(shown().source).toEqual(first);

  const follow = (url: string) => {
    act(() => expect(shown().onShouldStartLoadWithRequest?.({ url })).toBe(false));
    act(() => jest.advanceTimersByTime(499));
    expect(shown().source.uri).not.toBe(url);
    act(() => jest.advanceTimersByTime(1));
    expect(shown().source.uri).toBe(url);
  };
  follow('https://web.example/next');
  expect(tokensOf(shown())).toEqual(['access 1', 'refresh 2']);
  follow('https://stranger.example/');
  expect(shown().source.headers).toEqual({});
});

test('a page that fails gives way to a retry of the address it was at', () => {
  const { renewTokens } = open();
  renewTokens();
  const fail = () => shown().onError?.({ nativeEvent: { url: '', description: '' } });
  act(fail);
  jest.mocked(WebView).mockClear();
  fireEvent.press(screen.getByText('다시 시도'));
  expect(shown().source.uri).toBe('https://web.example/page');
  expect(tokensOf(shown())).toEqual(['access 1', 'refresh 2']);
});

test('messages go to the session, the owner, the handler and the listeners, in this order', async () => {
  const heard = jest.fn();
  const onMessage = jest.fn(({ nativeEvent }: { nativeEvent: { data: string } }) =>
    nativeEvent.data.includes('mine'),
  );
  open({
    onMessage,
    onInitializeWebBridge: (bridge) => bridge.subscribe('share', undefined, heard),
  });
  act(() => shown().onLoadStart?.({ nativeEvent: { url: 'https://web.example/page' } }));

  await post({ type: 'storeTokens', ...newTokens }, 'https://stranger.example/');
  await post({ key: 'share', data: 1 }, 'https://stranger.example/');
  expect(storeSession).not.toHaveBeenCalled();
  expect(onMessage).not.toHaveBeenCalled();

  await post({ type: 'storeTokens', ...newTokens });
  expect(storeSession).toHaveBeenCalledWith(newTokens);
  expect(onMessage).not.toHaveBeenCalled();
  await post({ key: 'share', data: 'mine' });
  expect(answer).not.toHaveBeenCalled();
  await post({ key: 'share', data: 2 });
  expect(answer).toHaveBeenCalledTimes(1);
  expect(heard.mock.calls).toEqual([[2]]);
});

test('a page that has begun to load learns of renewed tokens', () => {
  const { renewTokens } = open();
  act(() => jest.runAllTimers());
  expect(mockPage.postMessage).not.toHaveBeenCalled();
  act(() => shown().onLoadStart?.({ nativeEvent: { url: 'https://web.example/page' } }));
  renewTokens();
  act(() => jest.runAllTimers());
  expect(mockPage.postMessage.mock.calls).toEqual([
    [JSON.stringify({ key: 'onUpdateSession', data: { state: 'idle', ...newTokens } })],
  ]);
});

test.each([
  [{ type: 'GO_BACK' }, true],
  [{ type: 'POP', payload: { count: 1 } }, true],
  [{ type: 'POP', source: 'swiped-screen' }, false],
  [{ type: 'REPLACE' }, false],
])('%j waits until the web view has gone from the display: %s', (action, isHeld) => {
  open();
  const [[, leave]] = mockNavigation.addListener.mock.calls.filter(
    ([name]) => name === 'beforeRemove',
  ) as [[string, RemovalListener]];
  const preventDefault = jest.fn();
  const isHidden = () => StyleSheet.flatten(shown().style)?.display === 'none';
  act(() => leave({ preventDefault, data: { action } }));
  act(() => leave({ preventDefault, data: { action } }));
  expect(preventDefault).toHaveBeenCalledTimes(isHeld ? 2 : 0);
  expect(isHidden()).toBe(isHeld);
  act(() => jest.advanceTimersByTime(49));
  expect(isHidden()).toBe(false);
  expect(mockNavigation.dispatch).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  expect(mockNavigation.dispatch.mock.calls).toEqual(isHeld ? [[action]] : []);
});
