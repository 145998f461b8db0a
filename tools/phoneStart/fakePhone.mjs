import { createRequire } from 'node:module';

const { version } = createRequire(import.meta.url)('react-native-nitro-modules/package.json');

/** Answers every call with `answer`, and what ends in "Async" with a promise; capital letters are classes. */
function fake(own = {}, answer = () => undefined) {
  const make = (name) => {
    if (/^[A-Z][a-z]/.test(name)) return class extends SharedObject {};
    return name.endsWith('Async') ? async () => null : answer;
  };
  return new Proxy(own, {
    get: (_, name) => {
      if (!(name in own) && typeof name === 'string' && name !== 'then') own[name] = make(name);
      return own[name];
    },
  });
}

class EventEmitter {
  addListener() {
    return { remove() {} };
  }
  removeListener() {}
  removeAllListeners() {}
  emit() {}
  listenerCount() {
    return 0;
  }
}
class SharedObject extends EventEmitter {}

const size = { width: 390, height: 844, scale: 3, fontScale: 1 };
const insets = { top: 47, right: 0, bottom: 34, left: 0 };
const frame = { x: 0, y: 0, width: size.width, height: size.height };

/** What the app waits to hear from a view once it is there. */
const events = {
  RNCSafeAreaProvider: ['topInsetsChange', { insets, frame }],
  LottieAnimationView: ['topAnimationFinish', { isCancelled: false }],
};

/** What the app needs to know of the phone before it draws anything. */
const constants = {
  PlatformConstants: {
    reactNativeVersion: { major: 0, minor: 86, patch: 3 },
    Version: 36,
    osVersion: '27.0',
    interfaceIdiom: 'phone',
  },
  DeviceInfo: {
    Dimensions: {
      window: size,
      screen: size,
      windowPhysicalPixels: size,
      screenPhysicalPixels: size,
    },
  },
  SourceCode: { scriptURL: 'file://main.jsbundle' },
  I18nManager: { isRTL: false, localeIdentifier: 'ko_KR' },
  StatusBarManager: { HEIGHT: insets.top },
  NativeRNFBTurboApp: {
    NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
    FIREBASE_RAW_JSON: '{}',
  },
};

/**
 * The global scope of a phone's JavaScript. Native modules and views are there under the names that
 * `isDefined` knows, and do nothing.
 */
export function fakePhone({ isDefined, appConfig, onFault }) {
  const callable = {};
  const drawn = { root: [] };
  let handleEvent;

  const storage = new Map();
  const store = fake({
    set: (key, value) => storage.set(key, value),
    getString: (key) => storage.get(key),
    contains: (key) => storage.has(key),
    getAllKeys: () => [...storage.keys()],
  });

  const own = {
    ExceptionsManager: {
      reportException: ({ message, stack = [] }) =>
        // Only notes of libraries that look for what isn't there.
        message.startsWith('console.error: ') || onFault(message, stack),
    },
    NativeMicrotasksCxx: { queueMicrotask },
    // Firebase calls only what it has found by name.
    NativeRNFBTurboMessaging: { signalBackgroundMessageHandlerSet: () => undefined },
    RNCNetInfo: {
      getCurrentState: async () => ({ type: 'none', isConnected: false, details: null }),
    },
    ExponentConstants: { manifest: JSON.stringify(appConfig), executionEnvironment: 'bare' },
    ExpoUpdates: { manifest: undefined, manifestString: undefined },
    ExpoLocalization: {
      getLocales: () => [{ languageTag: 'ko-KR', languageCode: 'ko', regionCode: 'KR' }],
      getCalendars: () => [{}],
    },
  };
  const modules = {};
  const moduleOf = (name) => {
    if (typeof name !== 'string' || !isDefined(name)) return undefined;
    const getConstants = () => constants[name] ?? {};
    return (modules[name] ??= fake(Object.assign(new EventEmitter(), { getConstants }, own[name])));
  };
  const allModules = new Proxy({}, { get: (_, name) => moduleOf(name) });

  const createNode = (tag, view, rootTag, props, handle) => {
    if (view in events) setTimeout(() => handleEvent(handle, ...events[view]));
    return { view, props, children: [] };
  };
  const clone = (node, props, children = node.children) => ({
    ...node,
    props: { ...node.props, ...props },
    children: [...children],
  });

  const scope = {
    console,
    performance,
    queueMicrotask,
    TextEncoder,
    setTimeout,
    clearTimeout,
    setInterval,
    clearInterval,
    requestAnimationFrame: (draw) => setTimeout(() => draw(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook: () => undefined,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, get) => (callable[name] = get),
    __nativeComponentRegistry__hasComponent: isDefined,
    __turboModuleProxy: moduleOf,
    nativeModuleProxy: allModules,
    __workletsModuleProxy: fake({}, () => ({})),
    __reanimatedModuleProxy: fake(),
    NitroModulesProxy: fake({
      version,
      createHybridObject: () => fake({ createMMKV: () => store }),
    }),
    expo: {
      modules: allModules,
      EventEmitter,
      SharedObject,
      NativeModule: EventEmitter,
      SharedRef: SharedObject,
      getViewConfig: () => null,
    },
    nativeFabricUIManager: fake({
      createNode,
      cloneNode: (node) => clone(node),
      cloneNodeWithNewChildren: (node, children = []) => clone(node, {}, children),
      cloneNodeWithNewProps: clone,
      cloneNodeWithNewChildrenAndProps: (node, props) => clone(node, props, []),
      createChildSet: () => [],
      appendChild: (parent, child) => parent.children.push(child),
      appendChildToSet: (set, child) => set.push(child),
      completeRoot: (rootTag, set) => (drawn.root = set),
      registerEventHandler: (handler) => (handleEvent = handler),
      unstable_getCurrentEventPriority: () => 16,
      unstable_DefaultEventPriority: 16,
    }),
  };
  scope.global = scope;
  return {
    scope,
    drawn,
    start: () => callable.AppRegistry().runApplication('main', { rootTag: 1 }),
  };
}
