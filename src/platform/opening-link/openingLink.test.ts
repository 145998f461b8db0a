/** @jest-environment jsdom */
import type { OpeningLink } from './types';

type Device = { open: (link: string) => void; startApp: () => OpeningLink };

const load = (file: string) => {
  jest.resetModules();
  return jest.requireActual<{ openingLink: OpeningLink }>(file).openingLink;
};

const browser: Device = {
  open: (link) => history.replaceState(null, '', link),
  startApp: () => load('./index.web'),
};

/** The phone's part of the linking package, which outlives the app's script. */
const mockSystem = { link: null as string | null, listeners: new Set<() => void>() };
const mockModule = {
  getLinkingURL: () => mockSystem.link,
  clearInitialURL: () => {
    mockSystem.link = null;
  },
};
jest.mock('expo-modules-core', () => {
  const core = jest.requireActual<typeof import('expo-modules-core')>('expo-modules-core');
  const requireNativeModule = (name: string): unknown =>
    name === 'ExpoLinking' ? mockModule : core.requireNativeModule(name);
  return { ...core, requireNativeModule };
});
jest.mock('react-native/Libraries/Linking/Linking', () => ({
  __esModule: true,
  default: {
    addEventListener: (_: 'url', listener: () => void) => {
      mockSystem.listeners.add(listener);
      return { remove: () => mockSystem.listeners.delete(listener) };
    },
  },
}));

const phone = {
  open: (link: string) => {
    mockSystem.link = link;
  },
  openWhileUp: (link: string) => {
    mockSystem.link = link;
    mockSystem.listeners.forEach((listener) => listener());
  },
  startApp: () => {
    mockSystem.listeners.clear();
    return load('./index');
  },
};

const link = '/web-view?url=a';

describe.each<[string, Device]>([
  ['browser', browser],
  ['phone', phone],
])('on a %s', (_, { open, startApp }) => {
  test('the link that opened the app is followed once', () => {
    open(link);
    const opening = startApp();
    expect(opening.read()).toBe(link);
    opening.forget();
    expect(opening.read()).toBeUndefined();
    expect(startApp().read()).toBeUndefined();
  });

  test('a link that was not come to yet is kept over a restart', () => {
    open(link);
    startApp().keep();
    expect(startApp().read()).toBe(link);
  });
});

test('a link opens the screen of an app that a push message has loaded before', () => {
  const opening = phone.startApp();
  phone.open(link);
  expect(opening.read()).toBe(link);
});

test('a link that comes while the app is up is left to the router', () => {
  const opening = phone.startApp();
  opening.forget();
  phone.openWhileUp(link);
  expect(opening.read()).toBeUndefined();
});

test('a link opens the screen that Android builds anew for a script that still runs', () => {
  const opening = phone.startApp();
  const takeScreenDown = opening.forget();
  takeScreenDown();
  phone.openWhileUp(link);
  expect(opening.read()).toBe(link);
});
