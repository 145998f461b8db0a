/** @jest-environment jsdom */
import type { PushMessage, PushMessaging } from './types';

type Device = {
  messaging: PushMessaging;
  receive: (message: PushMessage) => void;
  receiveAway: (message: PushMessage) => void;
};
type Task = (message: PushMessage) => Promise<void>;

let mockPermission: 'granted' | 'denied';
jest.mock('expo-notifications', () => ({
  requestPermissionsAsync: async () => ({ status: mockPermission }),
}));
jest.mock('expo-location', () => ({}));

/** The native half of the messaging package, as its Java and Objective-C behave. */
function openPhone(os: 'android' | 'ios'): Device {
  jest.resetModules();
  const native = jest.requireActual<typeof import('react-native')>('react-native');
  Object.defineProperty(native.Platform, 'OS', { value: os });
  const tell = (event: string, body: object) =>
    native.DeviceEventEmitter.emit(`rnfb_messaging_${event}`, body);
  const ignore = () => undefined;

  let tokens = 0;
  let token: string | undefined;
  const modules: Record<string, object> = {
    NativeRNFBTurboApp: {
      getConstants: () => ({
        NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
        FIREBASE_RAW_JSON: '{}',
      }),
      addListener: ignore,
      removeListeners: ignore,
      eventsNotifyReady: ignore,
      eventsAddListener: ignore,
      eventsRemoveListener: ignore,
    },
    NativeRNFBTurboMessaging: {
      async getToken() {
        if (token === undefined) {
          tokens += 1;
          token = `token-${tokens}`;
          tell('token_refresh', { token });
        }
        return token;
      },
      async deleteToken() {
        token = undefined;
      },
      requestPermission: async () => 1,
      signalBackgroundMessageHandlerSet: ignore,
      completeNotificationProcessing: ignore,
    },
  };
  jest.spyOn(native.TurboModuleRegistry, 'get').mockImplementation((name) => modules[name] ?? null);
  let startTask: (() => Task) | undefined;
  jest.spyOn(native.AppRegistry, 'registerHeadlessTask').mockImplementation((_, provide) => {
    startTask = provide as () => Task;
  });

  const { openPushMessaging } = jest.requireActual<typeof import('./index')>('./index');
  return {
    messaging: openPushMessaging({ isLocal: false }),
    receive: (message) => tell('message_received', message),
    receiveAway: (message) =>
      os === 'android' ? void startTask?.()(message) : tell('message_received_background', message),
  };
}

function openBrowser(): Device {
  localStorage.clear();
  Object.defineProperty(globalThis, 'Notification', {
    value: { requestPermission: async () => mockPermission },
    configurable: true,
  });
  const { openPushMessaging } = jest.requireActual<typeof import('./index.web')>('./index.web');
  const messaging = openPushMessaging({ isLocal: true });
  const receiveWhile = (state: string) => (message: PushMessage) => {
    Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
    globalThis.__push?.(message);
  };
  return { messaging, receive: receiveWhile('visible'), receiveAway: receiveWhile('hidden') };
}

describe.each([
  ['an Android phone', () => openPhone('android')],
  ['an iPhone', () => openPhone('ios')],
  ['a browser', openBrowser],
])('%s', (_, open) => {
  const message = { data: { type: 'receive_like' } };

  test('hands a message to all who listen, or to the one who waits while the app is away', async () => {
    const { messaging, receive, receiveAway } = open();
    const [first, second, away] = [jest.fn(), jest.fn(), jest.fn(async () => undefined)];
    const stop = messaging.onMessage(first);
    messaging.onMessage(second);
    messaging.setBackgroundMessageHandler(away);

    receive(message);
    stop();
    receive(message);
    receiveAway(message);
    await Promise.resolve();
    expect([first, second, away].map(({ mock }) => mock.calls.length)).toEqual([1, 2, 1]);
    expect(away).toHaveBeenCalledWith(message);
  });

  test('has another token after the last was deleted, and tells of it', async () => {
    const { messaging } = open();
    const last = await messaging.getToken();
    expect(await messaging.getToken()).toBe(last);
    const listener = jest.fn();
    messaging.onTokenRefresh(listener);
    await messaging.deleteToken();
    const next = await messaging.getToken();
    expect(next).not.toBe(last);
    expect(listener.mock.calls).toEqual([[next]]);
  });

  test.each(['granted', 'denied'] as const)('says that messages are %s', async (permission) => {
    mockPermission = permission;
    expect(await open().messaging.requestPermission()).toBe(permission);
  });
});
